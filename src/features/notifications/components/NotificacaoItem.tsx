import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { pageOf } from '../listed';
import type { NotificacaoPush } from '../services';

interface NotificacaoItemProps {
  item: NotificacaoPush;
  onOpen: (item: NotificacaoPush) => void;
}

export function NotificacaoItem({ item, onOpen }: NotificacaoItemProps) {
  const { titulo, mensagem, tsCadastro, lida } = item;
  const day = formatDate(tsCadastro, 'DD/MM/YYYY');

  return (
    <PressArea
      activeOpacity={1}
      onPress={pageOf(item) ? () => onOpen(item) : undefined}
      style={[styles.item, !lida && styles.unread]}
    >
      <View style={styles.title}>
        <Text look="strong" numberOfLines={1} style={flex}>
          {titulo}
        </Text>
        {!lida && <View accessibilityLabel="Não lida" role="img" style={styles.dot} />}
      </View>
      {mensagem ? <Text look="detail">{mensagem}</Text> : null}
      {day ? (
        <Text color={colors.grayLight} look="footnote">
          {day}
        </Text>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  item: { gap: space.xs, padding: space.m },
  unread: { backgroundColor: colors.darkWhite },
  title: { ...row, gap: space.s },
  dot: { backgroundColor: colors.purple, borderRadius: 5, height: 10, width: 10 },
});
