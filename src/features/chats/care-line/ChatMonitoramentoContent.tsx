import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/ui/icons/Icon';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { Touchable } from '@/ui/kit/Touchable';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const LONGEST = 100;

const shortened = (text: string) => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text);

interface ContentProps {
  title: string;
  subtitle: string;
  children: ReactNode;
}

/** Names who is talked to, above the conversation and the keyboard. */
export function ChatMonitoramentoContent({ title, subtitle, children }: ContentProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();

  return (
    <KeyboardAvoid verticalOffset={0}>
      <View style={[styles.header, { minHeight: HEIGHT + top, paddingTop: top + space.s }]}>
        <Touchable accessibilityLabel="Voltar" hitSlop={20} onPress={goBack} style={styles.back}>
          <Icon color={colors.green} name="line-arrow-left" size={14} />
        </Touchable>
        <View style={flex}>
          <Text accessibilityRole="header" numberOfLines={2} weight="bold">
            {title}
          </Text>
          <Text look="caption" numberOfLines={4}>
            {shortened(subtitle)}
          </Text>
        </View>
      </View>
      <View style={styles.body}>{children}</View>
    </KeyboardAvoid>
  );
}

const HEIGHT = 90;

const styles = StyleSheet.create({
  header: {
    ...row,
    backgroundColor: colors.darkWhite,
    gap: space.m,
    paddingBottom: space.s,
    paddingHorizontal: space.m,
  },
  back: { padding: space.s },
  body: { backgroundColor: colors.white, flex: 1 },
});
