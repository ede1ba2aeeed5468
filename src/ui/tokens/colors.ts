/** The app's colours by family and number. */
const palette = {
  primary001: '#E5F9F3',
  primary002: '#00C684',
  primary003: '#009E6A',
  primary004: '#00774F',
  primary005: '#00B277',
  primary006: '#B2EEDA',
  primary007: '#094E37',
  primary010: '#006342',
  primary011: '#003221',
  primary012: '#B7D1C9',
  primary013: '#008B5C',
  primary014: '#80E3C2',
  primary015: '#003120',
  primary016: '#055238',
  primary017: '#053E2B',
  primary018: '#52A962',
  primary019: '#C6F497',
  primary020: '#EBF5F2',
  primary021: '#DCF9DF',
  primary022: '#2EC591',
  primary023: '#0EA959',
  primary024: '#00F576',
  primary025: '#319674',

  accent001: '#F7F8FB',
  accent002: '#D3C7FF',
  accent003: '#5A3ACF',
  accent004: '#3E2598',
  accent005: '#EDE8FF',
  accent006: '#00273D',

  neutral001: '#ffffff',
  neutral002: '#F7F7F7',
  neutral003: '#D4D4D4',
  neutral004: '#AAAAAA',
  neutral005: '#777777',
  neutral006: '#555555',
  neutral007: '#333333',
  neutral008: '#000000',
  neutral009: '#F2F2F2',
  neutral010: '#F5F5F5',
  neutral011: '#F6F6F6',
  neutral012: '#F0F0F0',
  neutral013: '#FBFBFB',
  neutral014: '#919191',
  neutral015: '#3C3C3C',
  neutral017: '#444444',
  neutral018: '#334155',
  neutral019: '#667180',
  neutral020: '#1A212B',
  neutral021: '#0D1015',
  neutral022: '#5D5D5D',
  neutral023: '#666666',
  neutral024: '#F7F4F4',
  neutral025: '#1A1A1A',

  yellow001: '#FFF7E0',
  yellow002: '#FFC933',
  yellow003: '#E5B52E',
  yellow004: '#806519',
  yellow005: '#E7BC20',
  yellow006: '#FBCD76',
  yellow007: '#FCF3E9',
  yellow008: '#F9E9D7',
  yellow009: '#402C07',
  yellow010: '#E9D0B4',
  yellow011: '#E3C4A0',
  yellow012: '#FDF5EA',
  yellow013: '#85541E',
  yellow014: '#FDF7EA',
  yellow015: '#FCDE7D',
  yellow016: '#FACE3C',
  yellow017: '#FDC300',
  yellow018: '#FFCF75',
  yellow19: '#E09200',
  yellow20: '#F6EFD7',
  yellow21: '#816507',
  yellow22: '#F7DFC5',
  yellow23: '#FAEBDB',
  yellow24: '#F9E7D2',
  yellow25: '#945819',
  yellow26: '#FEF8E0',

  grey001: '#E5E5E5',
  grey003: '#E7E3E3',
  grey004: '#D1D1D1',
  grey005: '#6B6B6B',
  grey006: '#999999',
  grey007: '#888888',
  grey008: '#D7E3DF',
  grey009: '#D0D0D0',
  grey010: '#E6E6E6',
  grey011: '#2C2F42',
  grey012: '#99A0AA',
  grey013: '#EBECEE',
  grey014: '#C3C3C3',
  grey015: '#E3E3ED',
  grey016: '#F3F3F7',
  grey017: '#333848',
  grey018: '#C7CDE0',
  grey019: '#576489',
  grey020: '#21242C',
  grey021: '#464E67',
  grey022: '#6D7BA6',
  grey023: '#E8EAF3',
  grey024: '#D3DAF1',
  grey025: '#D6D8E0',
  grey026: '#EFEFEF',
  grey027: '#C8C8C8',
  grey028: '#646464',
  grey029: '#8894B9',
  grey030: '#F2F3F8',
  grey031: '#E8EAF8',
  grey032: '#F3F4FB',
  grey033: '#A7B0CE',
  grey034: '#17181C',
  grey035: '#A7B0CE',
  grey036: '#8D8D8D',

  red001: '#FDECEF',
  red002: '#EF435D',
  red003: '#D73C54',
  red004: '#BF364A',
  red008: '#A72F41',
  red009: '#FAC7CE',
  red010: '#78212E',
  red011: '#C5352E',
  red012: '#DD3C3C',
  red013: '#FEE9EF',
  red014: '#B61847',
  red015: '#F3205F',
  red016: '#FDF6F6',
  red017: '#C60B43',
  red018: '#772C2C',

  pink000: '#FEE2F2',
  pink001: '#8D105C',

  green000: '#063727',
  green001: '#4ACB66',
  green002: '#F1F8F6',
  green006: '#00B277',
  green008: '#38574E',
  green009: '#EDF8F3',
  green010: '#09B367',
  green011: '#E0F1EA',
  green012: '#73C69F',
  green013: '#2DB676',
  green014: '#CCF2E7',
  green015: '#E6F7F0',
  green016: '#07864D',
  green017: '#8CAFA3',
  green018: '#CEE7DF',
  green019: '#0D7759',
  green020: '#0CA16B',
  green021: '#E6F7E8',
  green022: '#C7EFD0',
  green023: '#0F8A67',
  green024: '#038C55',
  green025: '#054D3A',
  green026: '#0CA154',
  green027: '#39D080',
  green028: '#F6FDF9',
  green029: '#74DC9C',
  green030: '#CBF1DD',
  green031: '#036D4A',
  green032: '#84CA9F',
  green033: '#004D33',

  chatBubbleBg: '#EBEBEB',
  botIntroBg: '#E2FEFE',
  screenBgColor: '#F5F5F5',
  screenBgColor2: '#F6F6F6',

  purple000: '#1A003E',
  purple001: '#1E1539',
  purple002: '#11386D',
  purple003: '#1F3D71',
  purple004: '#20004D',
  purple005: '#30448F',
  purple006: '#5C3197',
  purple007: '#A3C6DA',
  purple008: '#1D0F72',
  purple009: '#19052C',
  purple010: '#2A0849',
  purple011: '#380F60',
  purple012: '#450880',
  purple014: '#61219F',
  purple015: '#130026',
  purple016: '#D094FF',
  purple017: '#240A3E',
  purple018: '#3A4BB9',
  purple019: '#CDD1EF',
  purple020: '#7867E4',

  brown001: '#7A1030',
  brown002: '#875012',

  blue001: '#8CC3C8',
  blue002: '#C4EEE8',
  blue003: '#799796',
  blue004: '#E2FEE7',
  blue005: '#C0F0FF',
  blue006: '#303F9D',
  blue007: '#30409E',
  blue008: '#121C56',
  blue009: '#212B66',
  blue010: '#3C4EB7',
  blue011: '#E9FBFF',
  blue012: '#148099',

  // Games
  game001: '#10A8D5',
  game002: '#56BDAA',
  game003: '#F3AC21',
  game004: '#F33E54',
  game005: '#FA6C1C',
  game006: '#9184D7',
  game007: '#20867A',
  game008: '#83CB4A',
  game009: '#88109B',
  game010: '#520F95',
  game011: '#9DF57E',
  game012: '#B4EA41',

  navy001: '#11212F',
  navy002: '#104778',
} as const;

/**
 * Gives palette entries a name by role, so that a component can ask for textMuted instead of
 * neutral005. Several roles may share one entry: surface and textInverse both read neutral001,
 * '#ffffff', and changing that entry changes both, while pointing one role at another entry leaves
 * the other alone. A role must not reuse a palette key, because theme spreads these names after
 * the palette and the later value would replace the palette's own.
 */
const colorsByUse = {
  surface: palette.neutral001,
  surfaceMuted: palette.neutral002,
  divider: palette.neutral012,
  outline: palette.neutral003,

  textPrimary: palette.neutral007,
  textSecondary: palette.neutral006,
  textMuted: palette.neutral005,
  textDisabled: palette.neutral004,
  textInverse: palette.neutral001,

  brand: palette.primary002,
  brandTint: palette.primary001,
  danger: palette.red002,
} as const;

/** Primitives and kit components take the keys of `colors` as colour names. */
export const theme = { colors: { ...palette, ...colorsByUse } } as const;

/**
 * The union of the palette keys and the role names, derived from the object itself. A key added to
 * either object is accepted as a colour name at once, and removing or renaming one makes typed
 * uses of it fail to compile. The older CONSTANT_ colours below are not part of this union.
 */
export type ColorName = keyof typeof theme.colors;

// Older colours, by number
export const CONSTANT_firstColor = 'rgba(0,198,132,1)';
/**
 * A tint of its own and not firstColor at a low opacity: it is opaque, so whatever lies behind it
 * does not show through.
 */
export const CONSTANT_firstColorBackground = 'rgba(239, 249, 242,1)';
/**
 * The same colour as palette.yellow002: 255, 201 and 51 are FF, C9 and 33 in hex, hence '#FFC933'.
 * The two are written out separately, so a change to one does not reach the other.
 */
export const CONSTANT_secondColor = 'rgba(255, 201, 51, 1)';
export const CONSTANT_thirdColor = 'rgba(255,40,114,1)';
/**
 * Differs from sixthColor by a single step of red, 121 against 120. The eye can hardly tell them
 * apart, but the strings are different, so a comparison or a lookup by value treats them as two
 * colours.
 */
export const CONSTANT_fourthColor = 'rgba(121,5,114, 1)';
export const CONSTANT_fifthColor = 'rgba(169,233,180,1)';
export const CONSTANT_sixthColor = 'rgba(120,5,114,1)';
export const CONSTANT_seventhColor = 'rgba(24,149,179,1)';
export const CONSTANT_eighthColor = 'rgba(74,144,226,1)';
export const CONSTANT_ninthColor = 'rgba(91,110,234,1)';
export const CONSTANT_tenthColor = 'rgba(239, 174, 97, 1)';
export const CONSTANT_eleventhColor = 'rgba(153, 121, 31, 1)';
export const CONSTANT_twelfthColor = 'rgba(255, 239, 194, 1)';
/**
 * Equals palette.primary014, '#80E3C2', since 128, 227 and 194 are 80, E3 and C2 in hex.
 */
export const CONSTANT_thirteenthColor = 'rgba(128, 227, 194, 1)';
export const CONSTANT_fourteenthColor = 'rgba(224, 237, 255, 1)';
export const CONSTANT_fifteenthColor = 'rgba(38, 119, 240, 1)';
export const CONSTANT_sixteenthColor = 'rgba(119, 68, 228, 1)';
export const CONSTANT_seventeenthColor = 'rgba(236, 71, 71, 1)';
/**
 * Equals palette.primary001, '#E5F9F3', which the theme also offers as brandTint.
 */
export const CONSTANT_eighteenthColor = 'rgba(229, 249, 243, 1)';
export const CONSTANT_nineteenthColor = 'rgba(34, 156, 116, 1)';
/**
 * Equals palette.primary013, '#008B5C'.
 */
export const CONSTANT_twentiethColor = 'rgba(0, 139, 92, 1)';
export const CONSTANT_twentyFirstColor = 'rgba(11, 109, 77, 1)';
export const CONSTANT_twentySecondColor = 'rgba(60, 143, 115, 1)';
/**
 * The same colour as firstColor, but written with spaces after the commas. The two strings are
 * therefore not equal under ===, although they paint alike.
 */
export const CONSTANT_twentyThirdColor = 'rgba(0, 198, 132, 1)';
export const CONSTANT_twentyFourthColor = 'rgba(40, 121, 94, 1)';
export const CONSTANT_twentyFifthColor = 'rgba(41, 168, 149, 1)';
export const CONSTANT_twentySixthColor = 'rgba(242, 153, 130, 1)';
/**
 * Equals palette.red001, '#FDECEF'.
 */
export const CONSTANT_twentySeventhColor = 'rgba(253, 236, 239, 1)';
/**
 * Not to be mixed up with twentyFirstColor: this one is a pale green, 195, 232, 220, and that one
 * a dark green, 11, 109, 77.
 */
export const CONSTANT_twentyOneColor = 'rgba(195, 232, 220, 1)';
/**
 * Likewise separate from twentySecondColor. This one equals palette.primary004, '#00774F', while
 * the other is the lighter 60, 143, 115.
 */
export const CONSTANT_twentyTwoColor = 'rgba(0, 119, 79, 1)';
export const CONSTANT_themeDarkBlue = 'rgba(80, 138, 232, 1)';

// Greys
export const CONSTANT_black1 = 'rgba(44, 47, 66, 1)';
export const CONSTANT_black2 = 'rgba(83, 87, 109, 1)';
/**
 * Equals palette.neutral006, '#555555', the grey that the theme calls textSecondary.
 */
export const CONSTANT_shade0dot5 = 'rgba(85, 85, 85, 1)';
export const CONSTANT_shade0dot75 = 'rgba(85, 119, 119, 1)';
/**
 * From here to shade6 the three channels are equal and rise with the number in the name, from 119
 * to 250, so a higher shade is a lighter grey. A "dot5" name lies between its neighbours:
 * shade1dot5 is 140, between 119 and 170. A new shade should keep that order. This one equals
 * palette.neutral005.
 */
export const CONSTANT_shade1 = 'rgba(119, 119, 119, 1)';
export const CONSTANT_shade1dot5 = 'rgba(140, 140, 140, 1)';
/**
 * Equals palette.neutral004, '#AAAAAA', the theme's textDisabled.
 */
export const CONSTANT_shade2 = 'rgba(170, 170, 170, 1)';
export const CONSTANT_shade3 = 'rgba(204, 204, 204, 1)';
/**
 * Equals palette.neutral003, '#D4D4D4', the theme's outline.
 */
export const CONSTANT_shade3dot5 = 'rgba(212, 212, 212, 1)';
export const CONSTANT_shade4 = 'rgba(221, 221, 221, 1)';
/**
 * Equals palette.grey026, '#EFEFEF'.
 */
export const CONSTANT_shade5 = 'rgba(239, 239, 239, 1)';
/**
 * Equals palette.neutral009, '#F2F2F2'.
 */
export const CONSTANT_shade5dot5 = 'rgba(242, 242, 242, 1)';
export const CONSTANT_shade6 = 'rgba(250, 250, 250, 1)';

// Gradient stops
export const CONSTANT_darkGradient = 'rgba(0,0,0,1)';
export const CONSTANT_firstGradient = 'rgba(66,5,62,1)';
export const CONSTANT_secondGradient = 'rgba(222,99,160,1)';
export const CONSTANT_thirdGradient = 'rgba(137,129,195,1)';
export const CONSTANT_fourthGradient = 'rgba(246,168,102,1)';
export const CONSTANT_fifthGradient = 'rgba(69,210,178,1)';
export const CONSTANT_sixthGradient = 'rgba(110,188,118,1)';
export const CONSTANT_seventhGradient = 'rgba(77,159,197,1)';

// Other colours
export const CONSTANT_temperatureChartColor = 'rgba(28,173,69,1)';
export const CONSTANT_closedNowColor = 'rgba(255,87,109,1)';
/**
 * Two stops in the order a gradient takes them: fully transparent first, opaque brown second.
 * Swapping them turns the fade round. Because of "as const" this is a readonly pair, so code that
 * wants a mutable string[] has to copy it first.
 */
export const CONSTANT_wishListGradient = ['rgba(107, 54, 26, 0)', 'rgb(122, 64, 33)'] as const;
export const CONSTANT_timelineColors = {
  positive: 'rgb(212, 248, 236)',
  negative: 'rgb(255, 232, 232)',
} as const;
export const CONSTANT_white = 'rgb(255, 255, 255)';
/**
 * Slightly grey, not pure white: 247 is F7 in hex, which makes it equal to palette.neutral002,
 * '#F7F7F7', the theme's surfaceMuted.
 */
export const CONSTANT_white1 = 'rgb(247, 247, 247)';
export const CONSTANT_transparent = 'transparent';
/**
 * The CSS name of the colour that CONSTANT_white spells as rgb(255, 255, 255). They look the same
 * but are different strings, and a named colour cannot be taken apart by code that expects rgb
 * channels.
 */
export const CONSTANT_appBackgroundColor = 'white';
export const CONSTANT_drawerBackgroundColor = 'rgba(46, 124, 239, 1)';
/**
 * Holds the very same string as firstColor but is written out again, so the chat colour can be
 * changed without touching the other, and a change of the other does not carry over to chat.
 */
export const CONSTANT_chatMainColor = 'rgba(0,198,132,1)';
export const CONSTANT_chatLightColor = 'rgba(249,249,249,1)';
export const CONSTANT_facebookThemeColor = 'rgb(59,89,152)';
export const CONSTANT_twitterThemeColor = 'rgb(8, 160, 233)';

// Colours with an opacity from 0 to 1
export const CONSTANT_firstColorAlpha = (opacity: number) => `rgba(0, 198, 132, ${opacity})` as const;
/**
 * Puts the number into the string as it is, with no clamping or rounding: 0.5 gives 'rgba(255,
 * 201, 51, 0.5)', and a percentage such as 50 would go in as 50. With 1 the result is exactly
 * CONSTANT_secondColor. The channels are repeated here and not taken from that constant, so a
 * change of the colour has to be made in both places.
 */
export const CONSTANT_secondColorAlpha = (opacity: number) => `rgba(255, 201, 51, ${opacity})` as const;
export const CONSTANT_thirdColorAlpha = (opacity: number) => `rgba(255,40,114,${opacity})` as const;
/**
 * With 1 this paints the same as fourthColor, but the constant has a space before its last number,
 * so the two strings are not equal.
 */
export const CONSTANT_fourthColorAlpha = (opacity: number) => `rgba(121,5,114,${opacity})` as const;
export const CONSTANT_fifthColorAlpha = (opacity: number) => `rgba(169,233,180,${opacity})` as const;
export const CONSTANT_sixthColorAlpha = (opacity: number) => `rgba(120,5,114,${opacity})` as const;
export const CONSTANT_seventhColorAlpha = (opacity: number) => `rgba(35,123,226,${opacity})` as const;
export const CONSTANT_eighthColorAlpha = (opacity: number) => `rgba(74,144,226,${opacity})` as const;
export const CONSTANT_ninthColorAlpha = (opacity: number) => `rgba(91,110,234,${opacity})` as const;
export const CONSTANT_themeDarkBlueAlpha = (opacity: number) => `rgba(80, 138, 232, ${opacity})` as const;
/**
 * Black at the given opacity: 0.4 gives 'rgba(0,0,0,0.4)'. As an end stop, 0 gives a fully
 * transparent black.
 */
export const CONSTANT_darkGradientAlpha = (opacity: number) => `rgba(0,0,0,${opacity})` as const;
export const CONSTANT_firstGradientAlpha = (opacity: number) => `rgba(66,5,62,${opacity})` as const;
export const CONSTANT_secondGradientAlpha = (opacity: number) => `rgba(222,99,160,${opacity})` as const;
export const CONSTANT_thirdGradientAlpha = (opacity: number) => `rgba(137,129,195,${opacity})` as const;
export const CONSTANT_fourthGradientAlpha = (opacity: number) => `rgba(246,168,102,${opacity})` as const;
export const CONSTANT_fifthGradientAlpha = (opacity: number) => `rgba(69,210,178,${opacity})` as const;
export const CONSTANT_sixthGradientAlpha = (opacity: number) => `rgba(110,188,118,${opacity})` as const;
export const CONSTANT_seventhGradientAlpha = (opacity: number) => `rgba(77,159,197,${opacity})` as const;
export const CONSTANT_whiteAlpha = (opacity: number) => `rgba(255, 255, 255, ${opacity})` as const;
/**
 * Returns the same string as darkGradientAlpha for the same opacity. The separate name lets the
 * shade of overlays change without altering gradients.
 */
export const CONSTANT_darkOverlayAlpha = (opacity: number) => `rgba(0,0,0,${opacity})` as const;

/**
 * Collects many of the constants above under their names without the CONSTANT_ prefix. The values
 * are mixed: plain colours are strings, while the entries ending in Alpha are functions that must
 * be called, as in legacyPalette.firstColorAlpha(0.5). A new constant does not appear here by
 * itself; CONSTANT_white and CONSTANT_whiteAlpha, for example, have no key. The object is filled
 * while the module loads, so it has to stay below the constants it reads. Its keys are separate
 * from theme.colors and are not valid as ColorName.
 */
export const legacyPalette = {
  firstColor: CONSTANT_firstColor,
  firstColorBackground: CONSTANT_firstColorBackground,
  secondColor: CONSTANT_secondColor,
  thirdColor: CONSTANT_thirdColor,
  fourthColor: CONSTANT_fourthColor,
  fifthColor: CONSTANT_fifthColor,
  sixthColor: CONSTANT_sixthColor,
  seventhColor: CONSTANT_seventhColor,
  eighthColor: CONSTANT_eighthColor,
  ninthColor: CONSTANT_ninthColor,
  tenthColor: CONSTANT_tenthColor,
  eleventhColor: CONSTANT_eleventhColor,
  twelfthColor: CONSTANT_twelfthColor,
  thirteenthColor: CONSTANT_thirteenthColor,
  fourteenthColor: CONSTANT_fourteenthColor,
  fifteenthColor: CONSTANT_fifteenthColor,
  sixteenthColor: CONSTANT_sixteenthColor,
  seventeenthColor: CONSTANT_seventeenthColor,
  themeDarkBlue: CONSTANT_themeDarkBlue,

  black1: CONSTANT_black1,
  black2: CONSTANT_black2,
  shade1: CONSTANT_shade1,
  shade1dot5: CONSTANT_shade1dot5,
  shade2: CONSTANT_shade2,
  shade3: CONSTANT_shade3,
  shade4: CONSTANT_shade4,
  shade5: CONSTANT_shade5,
  shade6: CONSTANT_shade6,

  darkGradient: CONSTANT_darkGradient,
  firstGradient: CONSTANT_firstGradient,
  secondGradient: CONSTANT_secondGradient,
  thirdGradient: CONSTANT_thirdGradient,
  fourthGradient: CONSTANT_fourthGradient,
  fifthGradient: CONSTANT_fifthGradient,
  sixthGradient: CONSTANT_sixthGradient,
  seventhGradient: CONSTANT_seventhGradient,

  white1: CONSTANT_white1,
  appBackgroundColor: CONSTANT_appBackgroundColor,
  drawerBackgroundColor: CONSTANT_drawerBackgroundColor,
  chatMainColor: CONSTANT_chatMainColor,
  chatLightColor: CONSTANT_chatLightColor,
  facebookThemeColor: CONSTANT_facebookThemeColor,
  twitterThemeColor: CONSTANT_twitterThemeColor,

  firstColorAlpha: CONSTANT_firstColorAlpha,
  secondColorAlpha: CONSTANT_secondColorAlpha,
  thirdColorAlpha: CONSTANT_thirdColorAlpha,
  fourthColorAlpha: CONSTANT_fourthColorAlpha,
  fifthColorAlpha: CONSTANT_fifthColorAlpha,
  sixthColorAlpha: CONSTANT_sixthColorAlpha,
  seventhColorAlpha: CONSTANT_seventhColorAlpha,
  eighthColorAlpha: CONSTANT_eighthColorAlpha,
  ninthColorAlpha: CONSTANT_ninthColorAlpha,
  themeDarkBlueAlpha: CONSTANT_themeDarkBlueAlpha,
  darkGradientAlpha: CONSTANT_darkGradientAlpha,
  firstGradientAlpha: CONSTANT_firstGradientAlpha,
  secondGradientAlpha: CONSTANT_secondGradientAlpha,
  thirdGradientAlpha: CONSTANT_thirdGradientAlpha,
  fourthGradientAlpha: CONSTANT_fourthGradientAlpha,
  fifthGradientAlpha: CONSTANT_fifthGradientAlpha,
  sixthGradientAlpha: CONSTANT_sixthGradientAlpha,
  seventhGradientAlpha: CONSTANT_seventhGradientAlpha,
} as const;
