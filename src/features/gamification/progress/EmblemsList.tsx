import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { tileWidth } from '@/ui/tileWidth';
import { useTextScale } from '@/ui/useTextScale';
import { LibraryImage } from '../LibraryImage';
import type { Emblema } from '../records';

interface EmblemsListProps {
  /** Nothing while they are on their way. */
  emblemList?: Emblema[];
  headerSource: ImageSourcePropType;
  /** What the header's picture says. */
  title: string;
}

/** One shelf: the emblems of a level, those not won yet under a veil. */
export function EmblemsList({ emblemList, headerSource, title }: EmblemsListProps) {
  return (
    <View style={styles.shelf}>
      <Image
        accessibilityLabel={title}
        accessibilityRole="header"
        accessible
        resizeMode="contain"
        source={headerSource}
        style={styles.header}
      />
      {emblemList ? (
        <ScrollView
          contentContainerStyle={styles.row}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.edgeToEdge}
        >
          {emblemList.map((emblema) => (
            <Emblem emblema={emblema} key={emblema.id} />
          ))}
        </ScrollView>
      ) : (
        <Skeleton blocks={[{ height: SIZE }]} />
      )}
    </View>
  );
}

function Emblem({ emblema }: { emblema: Emblema }) {
  const { nome, obtido, pathImagem, pathImagemBloqueado } = emblema;
  const window = useWindowDimensions();
  const least = Math.max(SIZE, NAME * useTextScale());
  const width = tileWidth(least, { width: window.width, gap: GAP });
  return (
    <View
      accessibilityLabel={`${nome || 'Emblema'}, ${obtido ? 'conquistado' : 'ainda não conquistado'}`}
      accessible
      role="img"
      style={[styles.emblem, { width }]}
    >
      <LibraryImage
        contentFit="contain"
        path={obtido ? pathImagem : pathImagemBloqueado}
        style={[styles.picture, !obtido && styles.veiled]}
      />
      <Text look="note" style={styles.name}>
        {nome}
      </Text>
    </View>
  );
}

const SIZE = 91;
/** The longest word in a name, at the phone's usual size of texts. */
const NAME = 66;
const GAP = space.s;

const styles = StyleSheet.create({
  shelf: { gap: space.m },
  header: { height: 36, width: '100%' },
  edgeToEdge: { marginHorizontal: -space.m },
  row: { gap: GAP, paddingHorizontal: space.m },
  emblem: { alignItems: 'center', gap: space.xs },
  picture: { height: SIZE, width: SIZE },
  veiled: { opacity: 0.5 },
  // Large, the longest word needs a little more than the picture.
  name: { marginHorizontal: -space.xs, textAlign: 'center' },
});
