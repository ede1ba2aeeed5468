/** The name under which a document is sent: letters and digits only, so the dot before its extension goes too. */
export const toUploadName = (name: string) => name.replace(/[^A-Za-z0-9]/g, '');
