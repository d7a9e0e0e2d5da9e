import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { colors, fonts, space } from '../theme';

interface Look {
  background: string;
  text: string;
}

const looks: Record<string, Look> = {
  green: { background: colors.green, text: colors.white },
  limeGreen: { background: colors.limeGreen, text: colors.black },
  lightLimeGreen2: { background: colors.lightLimeGreen2, text: colors.black },
  red: { background: colors.red, text: colors.white },
  orange: { background: colors.orange, text: colors.white },
  pink: { background: colors.pink, text: colors.white },
  yellow: { background: colors.yellow, text: colors.black },
  white: { background: colors.white, text: colors.black },
  gray: { background: colors.gray, text: colors.white },
  purple: { background: colors.purple, text: colors.white },
};
const fallBack: Look = { background: colors.green, text: colors.black };

const zeloraLooks: Record<string, Look> = {
  lightLimeGreen2: { background: colors.lightLimeGreen2, text: colors.darkGreen2 },
  red: { background: colors.red, text: colors.white },
  lightBlue: { background: colors.lightBlue, text: colors.darkGray3 },
  darkYellow2: { background: colors.darkYellow2, text: colors.darkYellow },
  lightPurple: { background: colors.lightPurple, text: colors.white },
  lightRedWhite: { background: colors.lightRedWhite, text: colors.zelora.grayLight },
  darkLime: { background: colors.zelora.darkLime, text: colors.zelora.grayLight },
};
const zeloraFallBack: Look = { background: colors.lightLimeGreen2, text: colors.darkGreen2 };

export interface CapsuleTagProps {
  label?: string | number;
  /** A name of the colour table; screens look it up by a status, so any text may arrive here. */
  type?: string;
  smallBorder?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  useZeloraStyle?: boolean;
}

export function CapsuleTag({
  label,
  type = 'white',
  smallBorder,
  disabled,
  style,
  textStyle,
  useZeloraStyle,
}: CapsuleTagProps) {
  if (disabled) {
    return null;
  }
  const look = useZeloraStyle ? (zeloraLooks[type] ?? zeloraFallBack) : (looks[type] ?? fallBack);
  return (
    <View
      style={[
        styles.tag,
        smallBorder && styles.smallBorder,
        useZeloraStyle && styles.zeloraTag,
        { backgroundColor: look.background },
        style,
      ]}
    >
      <Text
        style={[styles.text, useZeloraStyle && styles.zeloraText, { color: look.text }, textStyle]}
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 21,
    borderRadius: 20,
    marginVertical: 5,
  },
  smallBorder: { borderRadius: 4 },
  zeloraTag: {
    minHeight: 0,
    paddingVertical: space.xs,
    paddingHorizontal: space.s,
    borderRadius: 4,
    marginBottom: 0,
  },
  text: {
    fontFamily: fonts.corviaSansBold,
    fontSize: 11,
    lineHeight: 15,
    paddingHorizontal: 10,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  zeloraText: { lineHeight: 16, paddingHorizontal: 0 },
});
