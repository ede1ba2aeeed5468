import { processColor, type ViewStyle } from 'react-native';

/** The same shadow in the one form that every phone and browser draws. Android ignores the others. */
export function toBoxShadow({
  shadowColor = 'black',
  shadowOffset,
  shadowOpacity = 1,
  shadowRadius = 0,
}: ViewStyle): string | undefined {
  const argb = Number(processColor(shadowColor));
  const [alpha = 0, ...rgb] = [24, 16, 8, 0].map((bits) => (argb >>> bits) & 0xff);
  const opacity = (alpha / 255) * Number(shadowOpacity);
  if (opacity === 0) return undefined;
  const { width, height } = shadowOffset ?? { width: 0, height: 0 };
  return `${width}px ${height}px ${shadowRadius}px rgba(${rgb}, ${opacity.toFixed(3)})`;
}
