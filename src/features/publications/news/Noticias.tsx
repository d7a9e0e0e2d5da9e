import { StyleSheet, View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { useAppSelector } from '@/core/store';
import { ListContent } from '@/ui/kit/ListContent';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { keyOf, withRead } from '../content/publication';
import type { NoticiaRoutes } from '../routes';
import { noticias } from '../topics';
import { NoticiaRow } from './NoticiaRow';
import { getNoticias, getNoticiasVisitante, type Noticia, setAllComoLida } from './services';

/** Without a card there is nothing to ask for. */
async function load(cartao: Maybe<string>, singular: Maybe<string>, visitante: Maybe<boolean>) {
  if (!cartao) return success<Noticia[]>([]);
  return visitante ? getNoticiasVisitante() : getNoticias(singular);
}

const READ_ALL = 'Marcar todas como lida';

export function Noticias() {
  const navigation = useNavigation<NoticiaRoutes>();
  const { usuario, singular, visitante } = useAppSelector(({ beneficiario }) => beneficiario);
  const list = useLoad(load, [usuario?.cartao, singular?.codigo, visitante], { of: noticias });

  const [readAll, isReadingAll] = usePress(setAllComoLida, {
    taken() {
      list.update((rows) => rows.map((noticia) => ({ ...noticia, lida: true })));
      say('success', 'Notícias marcadas como lidas');
    },
  });

  function open(noticia: Noticia) {
    list.update((rows) => withRead(rows, noticia.id));
    navigation.navigate('DetalhesNoticia', { noticia });
  }

  return (
    <ListContent
      above={
        list.data?.length ? (
          <View style={styles.above}>
            <Text accessibilityRole="header" look="heading">
              Lista de artigos
            </Text>
            <Touchable
              accessibilityLabel={READ_ALL}
              aria-busy={isReadingAll}
              onPress={() => readAll()}
              style={styles.readAll}
            >
              <Text color={colors.darkGreen} look="detail" style={isReadingAll && styles.unseen}>
                {READ_ALL}
              </Text>
              {isReadingAll && <Loading style={StyleSheet.absoluteFill} />}
            </Touchable>
          </View>
        ) : null
      }
      empty="Lista vazia"
      fixedBar
      list={list}
      renderRow={(noticia) => <NoticiaRow noticia={noticia} onPress={open} />}
      rowKey={keyOf}
      separators
      title="Notícias"
    />
  );
}

const styles = StyleSheet.create({
  above: {
    ...row,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: space.m,
    marginTop: -space.s,
  },
  readAll: { justifyContent: 'center', minHeight: 44 },
  unseen: { opacity: 0 },
});
