import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { Pressable } from './Pressable';

interface IconOption {
  label: string;
  /** Shown while the option is selected. */
  enable: ReactNode;
  disable: ReactNode;
  /** Stands around its button, which fills the width of a row. */
  around?: (button: ReactElement) => ReactNode;
}

export interface TabSwitchProps {
  /** Labels, or icons with the labels they stand for. */
  options: readonly (string | IconOption)[];
  /** One for each option; only the selected one is mounted. */
  children: ReactNode[];
  initialValueIndex?: number;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Called for icons only, at the press itself: the content changes when the indicator arrives. */
  onSwitchTab?: (label: string) => void;
}

export function TabSwitch({
  options,
  children,
  initialValueIndex = 0,
  style,
  contentStyle,
  onSwitchTab,
}: TabSwitchProps) {
  const [selected, setSelected] = useState(initialValueIndex);
  const position = useSharedValue(initialValueIndex);

  function press(index: number) {
    const option = options[index];
    if (typeof option === 'object') onSwitchTab?.(option.label);
    position.set(
      withSpring(index, { damping: 20, stiffness: 400, overshootClamping: true }, (finished) => {
        // Another press on the way there takes over.
        if (finished) scheduleOnRN(setSelected, index);
      }),
    );
  }

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${position.get() * 100}%` }],
  }));

  return (
    <>
      <View style={[styles.bar, style]}>
        <View style={styles.indicatorPath}>
          <Animated.View style={[styles.indicator, { width: `${100 / options.length}%` }, slide]} />
        </View>
        {options.map((option, index) => (
          <Option
            key={typeof option === 'string' ? option : option.label}
            option={option}
            selected={index === selected}
            onPress={() => press(index)}
          />
        ))}
      </View>
      <View style={[styles.content, contentStyle]}>{children[selected]}</View>
    </>
  );
}

interface OptionProps {
  option: string | IconOption;
  selected: boolean;
  onPress: () => void;
}

function Option({ option, selected, onPress }: OptionProps) {
  const isText = typeof option === 'string';
  const button = (
    <Pressable
      accessibilityLabel={isText ? option : option.label}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      aria-current={selected}
      hitSlop={4}
      onPress={onPress}
      style={styles.option}
    >
      {isText ? (
        <Text
          adjustsFontSizeToFit
          color={selected ? colors.green : colors.gray}
          look="strong"
          maxFontSizeMultiplier={1.1}
          numberOfLines={1}
          style={styles.label}
        >
          {option}
        </Text>
      ) : selected ? (
        option.enable
      ) : (
        option.disable
      )}
    </Pressable>
  );
  return isText ? button : (option.around?.(button) ?? button);
}

const INSET = 2;

const styles = StyleSheet.create({
  bar: {
    ...row,
    backgroundColor: colors.lightGray3,
    borderRadius: 8,
    padding: INSET,
  },
  indicatorPath: { position: 'absolute', inset: INSET },
  indicator: { height: '100%', backgroundColor: colors.white, borderRadius: 8 },
  option: {
    flex: 1,
    alignItems: 'center',
    borderRadius: 8,
    paddingHorizontal: space.xxs,
    paddingVertical: space.s,
  },
  label: { textAlign: 'center' },
  content: { flex: 1, paddingTop: space.m, paddingBottom: space.s },
});
