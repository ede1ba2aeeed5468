export type IconFontFamily = 'ostrel' | 'hotel-amenities' | 'kit-icons';

/** Where an icon font holds its glyphs: code points by name. */
export interface GlyphMap {
  family: IconFontFamily;
  codes: Readonly<Record<string, number>>;
}
