/**
 * Tells callers that formatted text can be written in the browser.
 */
export const isRichTextSupported: boolean = true;
