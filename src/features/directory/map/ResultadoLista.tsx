import { Image, StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import type { Coordinates } from '@/platform/position';
import { images } from '@/ui/images';
import { List } from '@/ui/kit/List';
import { flex } from '@/ui/theme';
import type { Prestador } from '../records';
import { ResultadoItem } from './ResultadoItem';

export interface ResultadoListaProps {
  list: Loaded<Prestador[]>;
  userLocation?: Coordinates;
  onOpen: (prestador: Prestador) => void;
}

/** The map's results, numbered, fading out under the search field and the button. */
export function ResultadoLista({ list, userLocation, onOpen }: ResultadoListaProps) {
  return (
    <View style={flex}>
      <List
        below={<View style={styles.end} />}
        list={list}
        renderRow={(item, index) => (
          <ResultadoItem
            index={index + 1}
            item={item}
            mostrarEnderecos
            onPress={onOpen}
            userLocation={userLocation}
          />
        )}
        rowKey={({ id }) => id}
        separators
      />
      <View pointerEvents="none" style={styles.fades}>
        <Image resizeMode="stretch" source={images.fadeBGBottom} style={styles.upper} />
        <Image resizeMode="stretch" source={images.fadeBGBottom} style={styles.lower} />
      </View>
    </View>
  );
}

const FADE = 160;

const styles = StyleSheet.create({
  end: { height: FADE },
  fades: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
  upper: { width: '100%', height: 30, transform: [{ scaleY: -1 }] },
  lower: { width: '100%', height: FADE },
});
