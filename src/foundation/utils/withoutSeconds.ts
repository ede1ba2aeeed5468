/** "09:35:00" becomes "09:35". */
export const withoutSeconds = (time?: string) =>
  String(time ?? '')
    .split(':', 2)
    .join(':');
