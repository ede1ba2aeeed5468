/** Whether formatted text can be written in a web view. Android gets a plain field. */
export const isRichTextSupported: boolean = false;
