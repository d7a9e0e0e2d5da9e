import type { ReactNode } from 'react';
import { useNavigation } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';

interface RecoveryContentProps {
  title: string;
  heading: string;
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
        onPress: () => navigation.navigate('Suporte', { error: null, errorString: '' }),
      }}
      title={title}
    >
      <Text weight="semibold">{heading}</Text>
      <Text color={colors.grayLight} style={{ marginBottom: padding.padding, marginTop: 8 }}>
        {explanation}
      </Text>
      {children}
    </Content>
  );
}
