/** Whether a text of the back end holds a tag. Other texts are drawn as they are. */
export function isHtml(text: string): boolean {
  return /<[a-z][^]*>/i.test(text);
}
