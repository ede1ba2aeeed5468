/** The texts of the toasts that this test file has seen, the newest last. */
export const shownToasts: string[] = [];

export function showToast(text: string): void {
  shownToasts.push(text);
}
