/*
 * Draws a star filled according to the favourite ids in the store, and asks for the opposite state
 * on a press. The press goes through `toogleFavorito`, and `usePress` also holds the way back.
 */
import { Pressable, StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons/Icon';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { colors } from '@/ui/theme';
import type { Prestador } from './records';
import { mark } from './results/useFavoritos';
import { postToogleFavorito } from './services';

type Id = Prestador['id'];

/**
 * The mark comes before the request, so the star needn't wait for the answer.
 */
function toogleFavorito(id: Id, isWanted: boolean) {
  mark(id, isWanted);
  return postToogleFavorito(isWanted ? 'salvar' : 'excluir', id);
}

interface FavoriteStarProps {
  id: Id;
  /** Of the provider, for who hears a list of stars. */
  name: string;
}

/** Flips at once, and back when the change was refused. */
export function FavoriteStar({ id, name }: FavoriteStarProps) {
  const isFavorite = useAppSelector(({ guiaMedico }) => guiaMedico.favoritosIds.includes(id));
  // `undo` takes the arguments of the press: for `toggle(7, true)` it calls `mark(7, false)`,
  // which is the state before.
  const [toggle] = usePress(toogleFavorito, { undo: (of, wanted) => mark(of, !wanted) });

  return (
    <Pressable
      accessibilityLabel={`${isFavorite ? 'Remover dos favoritos' : 'Adicionar aos favoritos'}: ${name}`}
      accessibilityRole="button"
      onPress={() => toggle(id, !isFavorite)}
      style={styles.star}
    >
      <Icon color={colors.limeGreen} name="star" size={22} solid={isFavorite} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  star: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
