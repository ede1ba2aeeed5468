/** The same colour with another opacity. It must be written as "rgba(…)". */
export function setRgbaAlpha(color: string, alpha: number): string {
  return color.replace(/[\d.]+\)$/, `${alpha})`);
}
