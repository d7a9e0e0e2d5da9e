import { StyleSheet, View } from 'react-native';
import { useLoadByKey, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { useAppSelector } from '@/core/store';
import { Header } from '@/ui/kit/Header';
import { List } from '@/ui/kit/List';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { keyOf, withRead } from '../content/publication';
import { type NoticiaRoutes, UNNAMED } from '../routes';
import { NoticiaRow } from './NoticiaRow';
import { getNoticias, getNoticiasVisitante, type Noticia, setAllComoLida } from './services';
import { showUnread } from './unread';

function useNoticias() {
  const { usuario, singular, visitante } = useAppSelector(({ beneficiario }) => beneficiario);
  return useLoadByKey(
    [usuario?.cartao, singular?.codigo, visitante].join(),
    async () => {
      if (!usuario?.cartao) return success<Noticia[]>([]);
      return visitante ? getNoticiasVisitante() : getNoticias(singular?.codigo);
    },
    { onReturn: true },
  );
}

export function Noticias() {
  const navigation = useNavigation<NoticiaRoutes>();
  const noticias = useNoticias();

  const [readAll, isReadingAll] = usePress(setAllComoLida, {
    taken() {
      noticias.update((list) => list.map((noticia) => ({ ...noticia, lida: true })));
      showUnread(0);
      say('success', 'Notícias marcadas como lidas');
    },
  });

  function open(noticia: Noticia) {
    noticias.update((list) => withRead(list, noticia.id));
    navigation.navigate('DetalhesNoticia', { ...UNNAMED, noticia });
  }

  return (
    <View style={Page}>
      <Header label="Notícias" type="arrow" />
      <List
        above={
          noticias.data?.length ? (
            <View style={styles.above}>
              <Text accessibilityRole="header" look="heading">
                Lista de artigos
              </Text>
              <Touchable aria-busy={isReadingAll} onPress={() => readAll()} style={styles.readAll}>
                <Text color={colors.darkGreen} look="detail" style={isReadingAll && styles.unseen}>
                  Marcar todas como lida
                </Text>
                {isReadingAll && <Loading style={StyleSheet.absoluteFill} />}
              </Touchable>
            </View>
          ) : null
        }
        empty="Lista vazia"
        list={noticias}
        renderRow={(noticia) => <NoticiaRow noticia={noticia} onPress={open} />}
        rowKey={keyOf}
        separators
      />
    </View>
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
