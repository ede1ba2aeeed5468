/**
 * Puts a blank in place of each tag, so that "Hello" and "World" from neighbouring paragraphs
 * don't run together, then merges the surplus blanks.
 */
export function htmlToPlainText(html: string | null | undefined): string {
  return (html ?? '')
    .replace(/<[^>]+>/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .trim();
}
