import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { AssuntoChat } from './records';

interface HeaderProps {
  disconnected: boolean;
  assunto?: AssuntoChat;
}

/** What the conversation is about, over its messages. */
export const ChatMonitoramentoHeader = ({ disconnected, assunto }: HeaderProps) =>
  !disconnected && assunto ? (
    <View pointerEvents="none" style={styles.over}>
      <View style={styles.pill}>
        <Text look="note">{assunto.nome}</Text>
      </View>
    </View>
  ) : null;

const styles = StyleSheet.create({
  over: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: space.s, zIndex: 1 },
  pill: {
    backgroundColor: colors.pureGray,
    borderRadius: 100,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
});
