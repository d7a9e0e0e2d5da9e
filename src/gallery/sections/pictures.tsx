/*
 * Draws the whole image catalogue with its names, then one looping animation. The list is read
 * from the keys of images, so an added picture appears by itself and the count in the caption
 * follows.
 */
import { Image, StyleSheet, View } from 'react-native';
import avatar from '@/assets/animations/avatar.json';
import { Animation } from '@/platform/media';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/** The colours that the screens put behind some pictures; the others stand on white. */
const grounds: Partial<Record<keyof typeof images, string>> = {
  logoLimpa: colors.green,
  logoEntrada: colors.green,
  simboloFundo: colors.green,
  cartaoVeltrina: colors.veltrina.primary,
  btEstacaoCorviaBg: colors.lightGreen2,
  btAppViboBg: colors.vibo,
  avatarTuli: colors.lightLimeGreen3,
  iconeBanner: colors.lightLimeGreen5,
  fadeBGBottom: colors.mediumGray2,
  fadeBottomLiberacaoGuiaMsg: colors.mediumGray2,
};

/**
 * Object.keys returns plain strings; the cast lets each name index both images and grounds.
 */
const names = Object.keys(images) as (keyof typeof images)[];

/**
 * For a picture not listed in grounds the lookup gives undefined, which sets no background.
 */
export const Pictures = () => (
  <Examples>
    <Example of={`images · ${names.length} figuras`} style={styles.list}>
      {names.map((name) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.ground, { backgroundColor: grounds[name] }]}>
            <Image source={images[name]} style={styles.picture} resizeMode="contain" />
          </View>
          <Text color={colors.grayLight} size={10}>
            {name}
          </Text>
        </View>
      ))}
    </Example>
    <Example of="animations/avatar" style={styles.animation}>
      <Animation source={avatar} playing loop backwards />
    </Example>
  </Examples>
);

/**
 * Pictures get no width or height here, so bundled ones keep their own size, and maxWidth shrinks
 * those wider than the page.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  cell: { alignItems: 'flex-start', maxWidth: '100%' },
  ground: { borderRadius: 4, maxWidth: '100%' },
  picture: { maxWidth: '100%' },
  animation: { width: 150, height: 150, backgroundColor: colors.green },
});
