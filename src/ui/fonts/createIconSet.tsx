import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import type { GlyphMap } from './GlyphMap';
import { useIconFont } from './useIconFont';

export interface IconProps {
  /** A glyph name of the font. Any other draws nothing. */
  name?: string;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** What the icon says to a screen reader. Without it the icon is decoration. */
  label?: string;
}

const EM_SPACE = '\u2003';

/** Builds the component that draws the glyphs of a font by name. */
export function createIconSet({ family, codes }: GlyphMap) {
  return function Icon({ name = '', size, color, style, label }: IconProps) {
    const isLoaded = useIconFont(family);
    const code = codes[name];
    if (typeof code !== 'number') return null;

    return (
      <Text
        allowFontScaling={false}
        aria-hidden={!label}
        aria-label={label}
        role={label ? 'img' : undefined}
        selectable={false}
        style={[
          styles.icon,
          { fontSize: size, lineHeight: size, color },
          isLoaded && { fontFamily: family },
          style,
        ]}
      >
        {isLoaded ? String.fromCodePoint(code) : EM_SPACE}
      </Text>
    );
  };
}

const styles = StyleSheet.create({
  icon: { fontStyle: 'normal', fontWeight: 'normal', includeFontPadding: false, textAlign: 'center' },
});
