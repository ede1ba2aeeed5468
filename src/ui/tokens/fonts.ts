/*
 * Builds text styles from two font families, each passed through fontStack once at load.
 * CONSTANT_fontCustom joins a family, a size and a line height, and the numbered helpers call it
 * with fixed values.
 */
import { fontStack } from '#/platform/display/fontStack';

export const CONSTANT_primaryRegular = fontStack('SourceSansPro-Regular');
/**
 * Light is the regular family under another name, so choosing it does not thin the text.
 */
export const CONSTANT_primaryLight = CONSTANT_primaryRegular;
export const CONSTANT_primarySemiBold = fontStack('SourceSansPro-SemiBold');

export const CONSTANT_fontPrimaryRegular = CONSTANT_primaryRegular;
export const CONSTANT_fontPrimaryLight = CONSTANT_primaryLight;
export const CONSTANT_fontPrimarySemiBold = CONSTANT_primarySemiBold;

/** Without a line height the text is as high as its size. */
export const CONSTANT_fontCustom = (fontFamily: string, fontSize: number, lineHeight?: number | null) => ({
  fontFamily,
  fontSize,
  lineHeight: lineHeight || fontSize,
});

/**
 * The number in the name is the size; the line height is fixed here, so 10 sits in a line of 16.
 */
export const CONSTANT_font10 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 10, 16);
export const CONSTANT_font11 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 11, 16);
export const CONSTANT_font13 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 13, 16);
export const CONSTANT_font17 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 17, 24);
export const CONSTANT_font20 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 20, 24);
export const CONSTANT_font24 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 24, 24);
export const CONSTANT_font30 = (fontFamily: string) => CONSTANT_fontCustom(fontFamily, 30, 32);

/**
 * Negative spacing draws letters closer together; a higher number means tighter.
 */
export const CONSTANT_kern1 = { letterSpacing: -0.2 };
export const CONSTANT_kern2 = { letterSpacing: -0.5 };
export const CONSTANT_kern3 = { letterSpacing: -1 };

/**
 * The font entries are functions awaiting a family: font17(primaryRegular) gives size 17, line
 * height 24.
 */
export const fontConstants = {
  primaryRegular: CONSTANT_primaryRegular,
  primaryLight: CONSTANT_primaryLight,
  primarySemiBold: CONSTANT_primarySemiBold,

  fontCustom: CONSTANT_fontCustom,
  font10: CONSTANT_font10,
  font11: CONSTANT_font11,
  font13: CONSTANT_font13,
  font17: CONSTANT_font17,
  font20: CONSTANT_font20,
  font24: CONSTANT_font24,
  font30: CONSTANT_font30,

  kern1: CONSTANT_kern1,
  kern2: CONSTANT_kern2,
  kern3: CONSTANT_kern3,
};
