export type IconFontFamily = 'ostrel' | 'hotel-amenities';

/** Where an icon font holds its glyphs: code points by name. */
export interface GlyphMap {
  family: IconFontFamily;
  codes: Readonly<Record<string, number>>;
}
