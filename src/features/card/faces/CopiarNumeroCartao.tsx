import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logEvent } from '@/core/reports';
import { copyText } from '@/core/util/copy';
import { svgIcons } from '@/ui/icons/svgIcons';
import { PressArea } from '@/ui/kit/PressArea';
import { colors, row } from '@/ui/theme';

interface CopiarNumeroCartaoProps {
  children: ReactNode;
  cartao?: string;
  /** Of the circle around the icon. */
  size?: number;
  iconSize?: number;
  disabled?: boolean;
  eventName?: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows its content with a copy icon beside it; a press copies the plain card number. */
export function CopiarNumeroCartao({
  children,
  cartao,
  size = 24,
  iconSize = 14,
  disabled,
  eventName,
  style,
}: CopiarNumeroCartaoProps) {
  function copy() {
    if (!cartao) return;
    if (eventName) logEvent(eventName);
    void copyText(cartao, 'Número do cartão copiado', 'Não foi possível copiar o número do cartão');
  }

  return (
    <PressArea
      accessibilityHint="Copia o número do cartão"
      hitSlop={10}
      onPress={disabled ? undefined : copy}
      style={[styles.row, style]}
    >
      <View style={styles.content}>{children}</View>
      {!disabled && (
        <View style={[styles.circle, { borderRadius: size / 2, height: size, width: size }]}>
          <svgIcons.IconCopiar height={iconSize} width={iconSize} />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: 8 },
  content: { flexShrink: 1 },
  circle: { alignItems: 'center', backgroundColor: colors.white, justifyContent: 'center' },
});
