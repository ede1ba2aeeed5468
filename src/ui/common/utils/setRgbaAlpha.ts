import type { Color } from '#/ui/primitives/StyleProps';

/** The same colour with another opacity. It must be written as "rgba(…)". */
export function setRgbaAlpha(color: string, alpha: number): Color {
  return color.replace(/[\d.]+\)$/, `${alpha})`) as Color;
}
