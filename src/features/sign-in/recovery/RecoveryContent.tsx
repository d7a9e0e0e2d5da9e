/*
 * Lays out a recovery screen: a titled page with a help button, an introduction and, below it,
 * whatever the screen passes as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

interface RecoveryContentProps {
  title: string;
  heading: string;
  /**
   * When it is left out, the heading stands alone in the introduction.
   */
  explanation?: string;
  children: ReactNode;
}

/** The frame of the screens for who cannot sign in: help is always one tap away. */
export function RecoveryContent({ title, heading, explanation, children }: RecoveryContentProps) {
  const navigation = useNavigation();
  return (
    <Content
      right={{
        label: 'Ajuda',
        // Support is opened from here without a failure to report, hence the null error and the
        // empty text.
        onPress: () => navigation.navigate('Suporte', { error: null, errorString: '' }),
      }}
      title={title}
    >
      <View style={styles.introduction}>
        <Text look="strong">{heading}</Text>
        {explanation && <Text look="instruction">{explanation}</Text>}
      </View>
      {children}
    </Content>
  );
}

const styles = StyleSheet.create({
  introduction: { gap: space.s, marginBottom: space.m },
});
