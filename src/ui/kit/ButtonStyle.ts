import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ButtonsTextStyleGuide } from '../styleGuide';
import { colors, fonts } from '../theme';

/** What all types share. */
export const DefaultStyles = StyleSheet.create({
  button: { borderRadius: 12, justifyContent: 'center', padding: 12 },
  content: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  text: {
    ...ButtonsTextStyleGuide,
    flexShrink: 1,
    fontFamily: fonts.corviaSansSemiBold,
    textAlign: 'center',
  },
});

interface ButtonLook {
  button: ViewStyle;
  text: TextStyle;
}

const filled = (color: string): ViewStyle => ({
  backgroundColor: color,
  borderColor: color,
  borderWidth: 1,
});
const outlined = (color: string): ViewStyle => ({ borderColor: color, borderWidth: 1 });

export const ButtonStyle = {
  green: { button: filled(colors.green), text: { color: colors.white } },
  lightGreen: { button: filled(colors.lightGreen), text: { color: colors.cardGreen } },
  orangeOpacity: {
    button: { backgroundColor: colors.zelora.orangeWith20Opacity },
    text: { color: colors.zelora.orange },
  },
  purple: { button: { backgroundColor: colors.purple }, text: { color: colors.white } },
  white: {
    button: { ...outlined(colors.green), backgroundColor: colors.white },
    text: { color: colors.green },
  },
  darkWhite: { button: { backgroundColor: colors.darkWhite }, text: { color: colors.black } },
  red: { button: { backgroundColor: colors.red }, text: { color: colors.white } },
  cancel: { button: filled(colors.lightGray), text: { color: colors.gray } },
  gray: { button: filled(colors.lightGray), text: { color: colors.blackLight } },
  transparent: { button: { padding: 0 }, text: {} },
  transparentTextGreen: { button: {}, text: { color: colors.green } },
  transparentTextRed: { button: {}, text: { color: colors.red } },
  transparentTextGray: { button: {}, text: { color: colors.gray } },
  transparentGreen: { button: outlined(colors.green), text: { color: colors.green } },
  transparentRed: {
    button: outlined(colors.red),
    text: { color: colors.red, fontSize: 15, lineHeight: 17 },
  },
  transparentPurple: { button: outlined(colors.purple), text: { color: colors.purple } },
  transparentLimeGreenSmall: {
    button: { borderRadius: 8, paddingVertical: 6 },
    text: { color: colors.limeGreen, fontSize: 13 },
  },
  limeGreenSmall: {
    button: { backgroundColor: colors.limeGreen, borderRadius: 8, paddingVertical: 6 },
    text: { color: colors.green, fontSize: 13 },
  },
  greenSmall: {
    button: { backgroundColor: colors.green, borderRadius: 6, paddingVertical: 6 },
    text: { color: colors.white, fontSize: 12 },
  },
  lightGreenSmall: {
    button: { backgroundColor: colors.lightGreen, borderRadius: 8, paddingHorizontal: 18 },
    text: { color: colors.cardGreen, fontFamily: fonts.corviaSansBold, fontSize: 12 },
  },
  lightGreenExtraSmall: {
    button: { backgroundColor: colors.lightGreen, paddingHorizontal: 18, paddingVertical: 6 },
    text: { color: colors.cardGreen, fontFamily: fonts.corviaSansBold, fontSize: 12 },
  },
  searchButton: {
    button: { ...outlined(colors.lightGray2), maxHeight: 42 },
    text: { color: colors.mediumGray2 },
  },
  redButton: { button: filled(colors.redButton), text: { color: colors.white } },
  lightBlueSmall: {
    button: { backgroundColor: colors.lightBlue, borderRadius: 6, paddingVertical: 6 },
    text: { color: colors.darkBlue, fontSize: 12 },
  },
} satisfies Record<string, ButtonLook>;

export type ButtonType = keyof typeof ButtonStyle;
