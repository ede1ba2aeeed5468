const MARK = Array.from('/Encrypt', (letter) => letter.charCodeAt(0));
const [SLASH = 0] = MARK;

/** An encrypted PDF says so in plain text. Many can be read without a password all the same. */
export function isEncrypted(pdf: Uint8Array): boolean {
  for (let at = pdf.indexOf(SLASH); at >= 0; at = pdf.indexOf(SLASH, at + 1)) {
    if (MARK.every((code, index) => pdf[at + index] === code)) return true;
  }
  return false;
}
