import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatCpf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { boxStyle } from '@/ui/kit/Box';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { TextUppercase } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface RowProps {
  title: string;
  tag?: ReactNode;
  /** The lines under the title. */
  children?: ReactNode;
  /** Beside the texts, or under them where they need the room. */
  button?: ReactNode;
  /** The red icon at the end, and what screen readers say it does. */
  end?: { label: string; onPress: () => void } | false;
}

/** The box that rows stand in. Each draws a line above itself; that of the first is cut off. */
export const Rows = ({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.box, style]}>
    <View style={styles.rows}>{children}</View>
  </View>
);

/** One person or request in a box of the sharing screens. */
export const Row = ({ title, tag, children, button, end }: RowProps) => (
  <View style={styles.frame}>
    {tag}
    <View style={row}>
      <View style={styles.body}>
        <View style={styles.texts}>
          <Text look="strong">{title}</Text>
          {children}
        </View>
        {button}
      </View>
      {end && (
        <Touchable
          accessibilityLabel={`${end.label}: ${title}`}
          onPress={end.onPress}
          style={styles.end}
        >
          <Icon color={colors.red} name="error-circle" size={22} />
        </Touchable>
      )}
    </View>
  </View>
);

export const SmallCapitals = ({ text }: { text: Maybe<string> }) =>
  text ? (
    <Text color={colors.grayLight} look="footnote" style={TextUppercase}>
      {text}
    </Text>
  ) : null;

export const Cpf = ({ cpf }: { cpf: Maybe<string> }) => (
  <SmallCapitals text={cpf && `CPF: ${formatCpf(cpf)}`} />
);

const styles = StyleSheet.create({
  box: { ...boxStyle, overflow: 'hidden', paddingHorizontal: space.s },
  rows: { marginTop: -1 },
  frame: {
    justifyContent: 'center',
    minHeight: TOUCH_SIZE + space.m,
    padding: space.s,
    borderTopColor: colors.lightGray11,
    borderTopWidth: 1,
  },
  body: {
    ...row,
    flex: 1,
    flexWrap: 'wrap',
    gap: space.s,
    justifyContent: 'space-between',
    paddingVertical: space.xs,
  },
  texts: { flexShrink: 1 },
  end: {
    alignItems: 'center',
    height: TOUCH_SIZE,
    justifyContent: 'center',
    marginLeft: space.s,
    marginRight: -space.s,
    width: TOUCH_SIZE,
  },
});
