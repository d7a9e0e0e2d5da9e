import { Dimensions, PixelRatio, type TextStyle, type ViewStyle } from 'react-native';
import { colors, fonts, space } from './theme';

/*
 * Read once: texts keep the measures they were built with when the phone turns.
 */
const { width } = Dimensions.get('window');
const fontScale = PixelRatio.getFontScale();

export const isLowerScreen = width < 340;

// Some of these styles are used by nothing: they stand here because the guide has them.

// Text

export const TextStyleGuide = {
  fontSize: 15,
  lineHeight: 20,
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

export const TitleStyleGuide = {
  fontSize: 16,
  lineHeight: 22,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.black,
} satisfies TextStyle;

export const BigTextStyleGuide = {
  fontSize: 16,
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

export const SmallTextStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

export const SpotlightTextStyleGuide = {
  fontSize: 15,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.black,
} satisfies TextStyle;

export const HeaderTextStyleGuide = {
  fontSize: 15,
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

export const TitleCardListStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSansBold,
  color: colors.black,
} satisfies TextStyle;

export const DateCardListStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.black,
} satisfies TextStyle;

export const UserNameTextStyleGuide = {
  fontSize: 14,
  lineHeight: 20,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.darkPurple,
} satisfies TextStyle;

export const NameTextStyleGuide = {
  fontSize: 18,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.white,
} satisfies TextStyle;

export const ValueTextStyleGuide = {
  fontSize: 18,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.darkPurple,
} satisfies TextStyle;

export const PlanTextStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSans,
  color: colors.limeGreen,
  width: '90%',
} satisfies TextStyle;

export const DownloadTextStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSans,
  color: colors.green,
} satisfies TextStyle;

export const ModalVoltarTextStyleGuide = {
  fontSize: 16,
  fontFamily: fonts.corviaSansSemiBold,
  color: colors.green,
  textTransform: 'uppercase',
} satisfies TextStyle;

export const LinkTextStyleGuide = {
  fontSize: 15,
  fontFamily: fonts.corviaSans,
  color: colors.limeGreen,
  textDecorationLine: 'underline',
} satisfies TextStyle;

export const MenuTextStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSans,
  color: colors.black,
  textAlign: 'center',
} satisfies TextStyle;

export const DetailsTitleStyleGuide = {
  fontSize: 14,
  fontFamily: fonts.corviaSans,
  color: colors.mediumGray,
} satisfies TextStyle;

export const NumberStyleGuide = {
  fontSize: 12,
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

/** Base of button labels, whose colour belongs to the button's type. */
export const ButtonsTextStyleGuide = {
  fontSize: 16,
  fontFamily: fonts.corviaSans,
} satisfies TextStyle;

export const TextTransform = { textTransform: 'capitalize' } satisfies TextStyle;
export const TextUppercase = { textTransform: 'uppercase' } satisfies TextStyle;
export const TextLeft = { textAlign: 'left' } satisfies TextStyle;
export const TextCenter = { textAlign: 'center' } satisfies TextStyle;
export const TextMarginRight = { marginRight: 7 } satisfies TextStyle;

// Member card: its picture has a fixed place for each text, so on narrow screens the texts are
// smaller and take no part in the phone's text size.

export function cardSize(normal: number, narrow: number): number {
  return isLowerScreen ? narrow / fontScale : normal;
}

export const CardNumberStyleGuide = {
  fontSize: cardSize(22, 18),
  lineHeight: cardSize(22, 18),
  fontFamily: fonts.corviaSansBold,
  color: colors.black,
  marginTop: 3,
} satisfies TextStyle;

export const CardTitleStyleGuide = {
  fontSize: cardSize(10, 9),
  lineHeight: cardSize(12, 11),
  fontFamily: fonts.corviaSansBold,
  color: colors.white,
  alignSelf: 'center',
} satisfies TextStyle;

export const CardItensTitleStyleGuide = {
  fontSize: cardSize(14, 12),
  lineHeight: cardSize(16, 15),
  fontFamily: fonts.corviaSansBold,
  color: colors.black,
  textTransform: 'uppercase',
} satisfies TextStyle;

export const CardItensLabelStyleGuide = {
  fontSize: cardSize(11, 9),
  lineHeight: cardSize(13, 11),
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

export const CardItensLabelBoldStyleGuide = {
  ...CardItensLabelStyleGuide,
  fontFamily: fonts.corviaSansBold,
} satisfies TextStyle;

export const CardBackItensTitleStyleGuide = {
  fontSize: cardSize(12, 10),
  lineHeight: cardSize(13, 11),
  fontFamily: fonts.corviaSansBold,
  color: colors.black,
  textTransform: 'uppercase',
} satisfies TextStyle;

export const CardBackItensLabelStyleGuide = {
  fontSize: cardSize(10, 9),
  lineHeight: cardSize(12, 11),
  fontFamily: fonts.corviaSans,
  color: colors.black,
} satisfies TextStyle;

// Layout

/** Root view of a screen. */
export const Page = { flex: 1, backgroundColor: colors.white } satisfies ViewStyle;

export const SafePageHeaderArea = {
  flex: 1,
  backgroundColor: colors.darkWhite,
} satisfies ViewStyle;

export const PageContent = { paddingHorizontal: 30 } satisfies ViewStyle;

export const BlankPageContent = {
  backgroundColor: colors.white,
  paddingHorizontal: 30,
} satisfies ViewStyle;

export const FullScreenModalBorderRadius = { borderRadius: 4 } satisfies ViewStyle;

export const BottomModalBorderRadius = {
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  backgroundColor: colors.white,
} satisfies ViewStyle;

export const safeAreaViewGreen = { backgroundColor: colors.green } satisfies ViewStyle;
export const safeAreaViewLightGray = { backgroundColor: colors.lightGray } satisfies ViewStyle;
export const safeAreaViewWhite = { backgroundColor: colors.white } satisfies ViewStyle;
export const safeAreaViewDarkWhite = { backgroundColor: colors.darkWhite } satisfies ViewStyle;

/** The space around each widget of the home screen. */
export const WidgetHomeContainer = { marginVertical: space.m } satisfies ViewStyle;

/** Box and button row of the confirmation dialog: of the window's width, 0.85 to 0.9. */
export const confirmContainer = {
  // Of the 0.9 that dialogs have, also after the phone was folded.
  minWidth: '94.5%',
  maxWidth: '100%',
  backgroundColor: colors.white,
  padding: space.l,
  borderRadius: 16,
  alignSelf: 'center',
} satisfies ViewStyle;

export const confirmFooterContainer = {
  flexDirection: 'row',
  width: '100%',
  marginTop: space.xl,
} satisfies ViewStyle;

/** Lets a press a little beside a small target still count. */
export const hitSlop = { top: 8, left: 8, right: 8, bottom: 8 } as const;
