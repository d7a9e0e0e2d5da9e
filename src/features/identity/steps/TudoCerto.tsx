import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Message, type MessageProps } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface TudoCertoProps
  extends Pick<MessageProps, 'children' | 'isVisible' | 'label' | 'next' | 'onClose'> {
  picture: ReactNode;
  text: string;
}

const TITLE = 'Tudo certo!';

/** A step of the identity check has succeeded. */
export const TudoCerto = ({ picture, text, children, ...dialog }: TudoCertoProps) => (
  <Message {...dialog} dismissible={false} modal={{ name: TITLE }}>
    <View style={styles.content}>
      {picture}
      <Text accessibilityRole="header" look="title">
        {TITLE}
      </Text>
      <Text color={colors.grayLight} look="lead" style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  </Message>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: space.m },
  text: { textAlign: 'center' },
});
