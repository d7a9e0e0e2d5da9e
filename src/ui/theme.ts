/*
 * The app's look, but for the newer colours of `colorsV2`. Constants only: there are no themes to
 * switch between. Some are used by nothing: they stand here because the design has them.
 */

export const colors = {
  // Limes and greens
  limeGreen: '#bfda00',
  darkLimeGreen: '#98b833',
  lightLimeGreen: '#B3DA14',
  lightLimeGreen2: '#BFD600',
  lightLimeGreen3: '#EBF0C0',
  lightLimeGreen4: '#E5F5EF',
  lightLimeGreen5: '#CDE3BB',
  green: '#00985c',
  green2: '#21985C',
  green3: '#008F49',
  green4: '#34CE8E',
  green5: '#16B778',
  green6: '#1B8A5F',
  greenLight: '#36AA6E',
  greenLight2: '#9BCCB9',
  darkGreen: '#007547',
  darkGreen2: '#146646',
  cardGreen: '#00975A',
  lightGreen: '#E6F0EC',
  lightGreen2: '#B2D449',
  lightGreen3: '#0E9B87',
  lightGreen4: '#E0EDB7',

  // Blues
  blue: '#006969',
  darkBlue: '#045050',
  lightBlue: '#A4D8DE',
  aquaBlue: '#008BCA',

  // Pinks and purples
  pink: '#EB0F63',
  purple: '#a1248c',
  purple2: '#9D1C8B',
  lightPurple: '#A02FA8',
  mediumPurple: '#630D65',
  purpleLight: '#9B2387',
  darkPurple: '#40004f',
  darkPurple2: '#442464',

  // Yellows and oranges
  yellow: '#FFC20F',
  lightYellow: '#FFF5D6',
  darkYellow: '#8F6F17',
  darkYellow2: '#FFC014',
  darkYellow3: '#ED9913',
  orange: '#F5781F',
  orange2: '#EC7923',
  orange3: '#FF7A00',
  orange4: '#F4792033',
  orange5: '#A05621',

  // Reds
  lightRedWhite: '#F0D3DE',
  redButton: '#D60056',
  lightRed: '#F3555A',
  lightRed2: '#F9E6E8',
  lightRed3: '#F0D3DE',
  red: '#EA4243',
  red2: '#FF1717',
  darkRed: '#d81717',
  documentRed: '#DE0007',
  fireRed: '#F65427',
  darkRed2: '#8F0B40',

  // Black and white
  black: '#000000',
  blackOpacity20: '#00000033',
  blackOpacity40: '#00000066',
  blackOpacity60: '#00000099',
  blackOpacity80: '#000000CC',
  blackLight: '#C9C9C9',
  white: '#ffffff',
  darkWhite: '#F8F9FD',

  // Greys
  lightGray: '#F2F2F2',
  lightGray2: '#EEEEEE',
  lightGray3: '#EBEEF5',
  lightGray4: '#F9FAFC',
  lightGray5: '#989899',
  lightGray6: '#D7DAE0',
  lightGray7: '#F5F6FA',
  lightGray8: '#F2F4F9',
  lightGray9: '#EAEBEF',
  lightGray10: '#E0E1E3',
  lightGray11: '#DCDFEB',
  menuBorderGray: '#E2E2E2',
  gray: '#848484',
  mediumGray: '#A0A0A0',
  mediumGray2: '#576578',
  mediumGray3: '#B0B5B8',
  grayLight: '#707070',
  grayLight2: '#d6d6d6',
  grayLight3: '#323B38',
  grayLight4: '#B0B5B8',
  grayLight5: '#D1D1D1',
  darkGray: '#333333',
  darkestGray: '#323B38',
  pureGray: '#D7DAE0',
  darkGray3: '#4C5753',

  // Surfaces and borders
  transparent: 'transparent',
  borderGray: '#F3F3F3',
  borderLightGray: '#D9E0EA',
  borderGrayDark: '#CCCCCC',
  modalBackground: '#112236',
  modalBackgroundRGBA: 'rgba(17, 34, 54, 0.5)',
  shadow: '#EBEBF3',

  // The sibling app
  vibo: '#3EB5AD',

  /** Front of the member card, by kind of card. */
  card: {
    beneficiario: { primary: '#00995D', secondary: '#B1D34B' },
    beneficiarioLowcost: { primary: '#9e2a97', secondary: '#CEDC00' },
    cooperado: { primary: '#FFFFFF', secondary: '#75787B' },
  },

  veltrina: { primary: '#035E53' },

  /** Care programmes and gamification. */
  zelora: {
    grayLight: '#677070',
    darkLime: '#DBE0AB',
    orange: '#F47920',
    orangeWith20Opacity: '#F4792033',
    secondaryLightGreen: 'rgba(205, 227, 187, 1)',
    secondaryBrown: 'rgba(210, 164, 148, 1)',
    black: 'rgba(0, 0, 0, 1)',
    secondaryYellow: 'rgba(255, 229, 150, 1)',
    salmon: '#F1CDCD99',
    lightBrown: '#B47D69',
    amethyst: '#9F28FF',
    diamond: '#0365F8',
    emerald: '#00995D',
    toast: '#F6EDEA',
  },

  /** Background and text of a toast, by its type. */
  toast: {
    success: { bg: '#B1D34B66', text: '#004E4CCC' },
    error: { bg: '#F0D3DE', text: '#8F0B40' },
    warning: { bg: '#FFF5D6', text: '#8F6F17' },
    info: { bg: '#EBEEF5', text: '#677070' },
    infogreen: { bg: '#EBF0C0', text: '#A7B81D' },
    infored: { bg: '#F0D3DE', text: '#8F0B40' },
    infopurple: { bg: '#EED3F0', text: '#3B0947' },
    infoyellow: { bg: '#FFF5D6', text: '#8F6F17' },
  },
} as const;

/** The brand's weights are families of their own: texts choose a family, never a font weight. */
export const fonts = {
  corviaSans: 'CorviaSans-2020-Regular',
  corviaSansSemiBold: 'CorviaSans-2020-SemiBold',
  corviaSansBold: 'CorviaSans-2020-Bold',
  corviaSlabBold: 'CorviaSlab-2020-Bold',
} as const;

export const shadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.07,
  shadowRadius: 4.65,
  elevation: 3,
} as const;

export const smallShadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.09,
  shadowRadius: 4.65,
  elevation: 3,
} as const;

/** `padding.padding` is the unit of all spacing: layouts take it in the steps of `space`. */
export const padding = { padding: 16 } as const;

/** Steps for margins, paddings and gaps. `m` is the margin of a page. */
export const space = {
  xxs: padding.padding / 8,
  xs: padding.padding / 4,
  s: padding.padding / 2,
  m: padding.padding,
  l: padding.padding * 1.5,
  xl: padding.padding * 2,
} as const;

/** Horizontal padding of bottom sheets. */
export const paddingModal = { paddingHorizontal: 25 } as const;

export const borderWithRadius = { borderRadius: 6, borderWidth: 1 } as const;

/** The frame of what the member's health record shows: a measurement, an occurrence, a chart. */
export const careCard = {
  backgroundColor: colors.darkWhite,
  borderColor: colors.lightGray9,
  borderRadius: 8,
  borderWidth: 1,
} as const;

/** Caption above a value. */
export const labelStyle = {
  fontFamily: fonts.corviaSans,
  fontSize: 14,
  color: colors.mediumGray,
  marginBottom: 5,
} as const;

/** In browsers a text needs the second to break a long word, as phones do. */
export const flex = { flex: 1, minWidth: 0 } as const;

export const errorMessageStyle = { color: colors.red } as const;

export const row = { flexDirection: 'row', alignItems: 'center' } as const;

/** The most by which the phone's text size may enlarge the app's texts. */
export const FONT_SIZE_MULTIPLIER = 1.5;
