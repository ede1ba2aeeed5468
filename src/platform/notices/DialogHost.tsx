/** A phone draws dialogs itself. */
export function DialogHost() {
  return null;
}
