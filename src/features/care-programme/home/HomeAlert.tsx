import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { boxStyle } from '@/ui/kit/Box';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface HomeAlertProps {
  Icon: ComponentType<SvgProps>;
  title: string;
  text?: string;
  children: ReactNode;
}

/** Something of the care programme that waits for the member. */
export const HomeAlert = ({ Icon, title, text, children }: HomeAlertProps) => (
  <View style={[WidgetHomeContainer, boxStyle, styles.card]}>
    <View style={[styles.head, Boolean(text) && styles.top]}>
      <Icon />
      <View style={flex}>
        <Text accessibilityRole="header" look="heading">
          {title}
        </Text>
        {text ? (
          <Text color={colors.zelora.grayLight} look="footnote">
            {text}
          </Text>
        ) : null}
      </View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.m },
  head: { ...row, gap: space.m },
  top: { alignItems: 'flex-start' },
});
