/** `least` wins where the limits cross. */
export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));
