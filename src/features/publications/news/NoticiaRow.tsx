import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { flex, space } from '@/ui/theme';
import { Chip } from '../content/Chip';
import { Cover } from '../content/Cover';
import type { Noticia } from './services';

interface NoticiaRowProps {
  noticia: Noticia;
  onPress: (noticia: Noticia) => void;
}

export function NoticiaRow({ noticia, onPress }: NoticiaRowProps) {
  const { titulo, data, imagem, lida, descricaoClassificacao } = noticia;
  // The eye tells the unread ones by their weight.
  const said = [!lida && 'Não lida', titulo, data, descricaoClassificacao].filter(Boolean);

  return (
    <Touchable
      accessibilityLabel={said.join(', ')}
      onPress={() => onPress(noticia)}
      style={styles.row}
    >
      <Cover imagem={imagem} style={styles.picture} />
      <View style={flex}>
        <Text look={lida ? 'body' : 'heading'}>{titulo}</Text>
        <Text look="caption">{data}</Text>
        <Chip of={noticia} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 9, paddingVertical: space.s },
  picture: { width: 99, height: 86 },
});
