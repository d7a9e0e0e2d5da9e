/*
 * Draws the gallery's entry page: a welcome banner, then a box for each group and a row for each
 * of its pages. It keeps no state. A press only hands the page's file to onOpen, and the caller
 * decides what opening means.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/ui/images';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { contents, type GalleryPage } from './contents';

interface StartPageProps {
  unlisted: GalleryPage[];
  onOpen: (file: string) => void;
}

export function StartPage({ unlisted, onOpen }: StartPageProps) {
  // Spreading builds a new array, so the shared contents stay untouched however often this
  // renders. With no unlisted pages the seven groups are used as they are, and with two, an eighth
  // box holds both, which avoids an empty box at the end.
  const groups = unlisted.length ? [...contents, { title: 'Outras', pages: unlisted }] : contents;
  return (
    <ScrollView>
      <View style={styles.welcome}>
        <Image accessible={false} source={images.logoLimpa} style={styles.logo} />
        <Text color={colors.white} look="headline">
          De que as telas são feitas
        </Text>
        <Text color={colors.white}>
          Cada componente em seus tipos e estados, e cada cor, ícone e figura do aplicativo.
        </Text>
      </View>
      <View style={styles.groups}>
        {groups.map(({ title, pages }) => (
          <Box key={title} titulo={title}>
            {pages.map(({ file, title: page, kit }, place) => (
              <BoxItem
                key={file}
                borderTop={place > 0}
                onPress={() => onOpen(file)}
                subtitulo={kit?.join(' · ')}
                titulo={page}
              />
            ))}
          </Box>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  welcome: {
    alignItems: 'flex-start',
    gap: space.s,
    padding: space.l,
    backgroundColor: colors.green,
  },
  // The picture keeps some room around the logo.
  logo: { marginLeft: -space.s },
  groups: { padding: space.m },
});
