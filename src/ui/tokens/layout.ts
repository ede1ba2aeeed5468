/*
 * Fixes the sizes, HTML styles and shadows that screens share, most of them both as single exports
 * and gathered in `layoutConstants`, which adds the date formats. Every value is worked out once,
 * when the module loads, from the platform, the screen's height and the clock. Nothing here
 * follows a later change of these, so a component that must react to one has to measure for
 * itself.
 */
import { Platform } from 'react-native';

import { CONSTANT_black2, CONSTANT_firstColor, CONSTANT_shade3 } from './colors';
import {
  CONSTANT_commonDateFormat,
  CONSTANT_commonDateFormatReverse,
  CONSTANT_costingDateFormat,
  CONSTANT_shortCommonDateFormat,
  CONSTANT_shortTimeFormat,
  CONSTANT_visaDateFormat,
  CONSTANT_voucherDateFormat,
} from './dateFormats';
import { CONSTANT_font17, CONSTANT_primaryLight, CONSTANT_primarySemiBold } from './fonts';
import { isIphoneX } from './isIphoneX';

const isIos = Platform.OS === 'ios';

/**
 * An iPad, an Android phone and an iPhone below 812 points all get 56.
 */
export const CONSTANT_tabBarBottomHeight = isIphoneX ? 86 : 56;
export const CONSTANT_headerHeight = isIos ? 86 : 56;
export const CONSTANT_bottomBarHeight = 60;
export const CONSTANT_statusBarHeight = 20;
export const CONSTANT_xNotchHeight = 30;
export const CONSTANT_xSensorAreaHeight = 30;
export const CONSTANT_journalImagePicker = { selectedImageHeight: 168, selectedImageWidth: 270 };

/**
 * Taken in the device's time zone; an app left running over New Year keeps the old year until it
 * is loaded again.
 */
export const CONSTANT_currentYear = new Date().getFullYear();

/**
 * `color` comes after the spread, so it wins over a colour the font style might bring.
 */
const htmlText = { ...CONSTANT_font17(CONSTANT_primaryLight), color: CONSTANT_black2 };
/** How the back end's HTML looks, tag by tag. */
export const CONSTANT_htmlStyleSheet = {
  div: htmlText,
  p: { ...htmlText, minHeight: 32 },
  li: htmlText,
  a: { color: CONSTANT_firstColor, fontFamily: CONSTANT_primarySemiBold },
};

/**
 * iOS draws the offset, opacity and radius, while Android takes the depth from `elevation`: change
 * both together.
 */
export const CONSTANT_elevationTwo = {
  shadowColor: CONSTANT_shade3,
  shadowOffset: { width: 1, height: 1 },
  shadowOpacity: 1,
  shadowRadius: 1,
  elevation: 2,
} as const;
export const CONSTANT_elevationFive = {
  shadowColor: CONSTANT_shade3,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.5,
  shadowRadius: 5,
  elevation: 5,
} as const;
export const CONSTANT_elevationThirteen = {
  shadowColor: CONSTANT_shade3,
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.5,
  shadowRadius: 10,
  elevation: 13,
} as const;

/**
 * These keys are spread into `mergedConstants`, so each must differ from the keys of the other
 * tables there.
 */
export const layoutConstants = {
  tabBarBottomHeight: CONSTANT_tabBarBottomHeight,
  /** The simple header's height; `CONSTANT_headerHeight` is that of the header bar. */
  headerHeight: isIos ? 56 : 36,
  xNotchHeight: CONSTANT_xNotchHeight,
  xSensorAreaHeight: CONSTANT_xSensorAreaHeight,
  journalImagePicker: CONSTANT_journalImagePicker,
  currentYear: CONSTANT_currentYear,

  commonDateFormat: CONSTANT_commonDateFormat,
  visaDateFormat: CONSTANT_visaDateFormat,
  shortCommonDateFormat: CONSTANT_shortCommonDateFormat,
  commonDateFormatReverse: CONSTANT_commonDateFormatReverse,
  shortTimeFormat: CONSTANT_shortTimeFormat,
  voucherDateFormat: CONSTANT_voucherDateFormat,
  costingDateFormat: CONSTANT_costingDateFormat,

  htmlStyleSheet: CONSTANT_htmlStyleSheet,
  elevationTwo: CONSTANT_elevationTwo,
  elevationFive: CONSTANT_elevationFive,
  elevationThirteen: CONSTANT_elevationThirteen,
};
