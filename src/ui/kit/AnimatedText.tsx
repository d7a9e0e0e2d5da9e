import type { ComponentProps } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { colors, FONT_SIZE_MULTIPLIER, fonts } from '../theme';

// The one text element whose content can change on the UI thread is a text field.
const AnimatedInput = Animated.createAnimatedComponent(TextInput);

export interface AnimatedTextProps {
  text: SharedValue<string>;
  style?: ComponentProps<typeof AnimatedInput>['style'];
  maxFontSizeMultiplier?: number;
}

/**
 * Shows the text an animated value holds and follows it without a render. Its place isn't measured
 * again either, so give it a width.
 */
export function AnimatedText({
  text,
  style,
  maxFontSizeMultiplier = FONT_SIZE_MULTIPLIER,
}: AnimatedTextProps) {
  // `text` reaches the native field, though it is no property that React knows.
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }));

  return (
    <AnimatedInput
      // Screen readers would take it for a field: who shows one tells them the value.
      aria-hidden
      animatedProps={animatedProps}
      caretHidden
      editable={false}
      focusable={false}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      pointerEvents="none"
      style={[styles.text, style]}
      underlineColorAndroid="transparent"
    />
  );
}

const styles = StyleSheet.create({
  text: { color: colors.darkGray, fontFamily: fonts.corviaSans, padding: 0 },
});
