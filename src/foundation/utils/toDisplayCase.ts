/** For headings: "AIRPORT_TRANSFER" and "airport transfer" both read "Airport Transfer". */
export function toDisplayCase(text: string): string {
  const isShouted = text === text.toUpperCase();
  return (isShouted ? text.toLowerCase() : text)
    .replace(/_+/g, ' ')
    .trim()
    .replace(/(^|[\s(/-])([^\s(/-])/g, (_, before: string, letter: string) => before + letter.toUpperCase());
}
