/** "09:35:00" becomes "09:35". */
export const withoutSeconds = (time = '') => time.split(':', 2).join(':');
