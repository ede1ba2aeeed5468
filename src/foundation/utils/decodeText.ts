/** Takes back a percent-encoding. A text with a "%" that starts no escape stays as it is. */
export function decodeText(text: string | null | undefined): string {
  try {
    return decodeURIComponent(text ?? '');
  } catch {
    return text ?? '';
  }
}
