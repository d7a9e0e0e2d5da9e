import { Image, ScrollView, StyleSheet, View } from 'react-native';
import avatar from '@/assets/animations/avatar.json';
import { Animation } from '@/platform/media';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';
import type { Section } from '../Section';

/** The colours that the screens put behind some pictures; the others stand on white. */
const grounds: Partial<Record<keyof typeof images, string>> = {
  CorviaLogoPNG: colors.green,
  logoLimpa: colors.card.beneficiario.primary,
  bgCartaoVeltrina: colors.veltrina.primary,
  bgCartaoVeltrinaHome: colors.veltrina.primary,
  cartaoVeltrina: colors.veltrina.primary,
  btEstacaoCorviaBg: colors.lightGreen2,
  avatarTuli: colors.lightLimeGreen3,
  iconeBanner: colors.lightLimeGreen5,
  fadeBGBottom: colors.mediumGray2,
  fadeBottomLiberacaoGuiaMsg: colors.mediumGray2,
};

export const Pictures: Section = {
  title: 'Figuras',
  Content: () => (
    <ScrollView contentContainerStyle={styles.list}>
      {(Object.keys(images) as (keyof typeof images)[]).map((name) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.ground, { backgroundColor: grounds[name] ?? colors.white }]}>
            <Image source={images[name]} style={styles.picture} resizeMode="contain" />
          </View>
          <Text size={10}>{name}</Text>
        </View>
      ))}
      <View style={styles.cell}>
        <View style={styles.animation}>
          <Animation source={avatar} playing loop backwards />
        </View>
        <Text size={10}>animations/avatar</Text>
      </View>
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: padding.padding,
    padding: padding.padding,
    backgroundColor: colors.lightGray8,
  },
  cell: { alignItems: 'flex-start', maxWidth: '100%' },
  ground: { borderRadius: 4, maxWidth: '100%' },
  picture: { maxWidth: '100%' },
  animation: { width: 150, height: 150, backgroundColor: colors.green },
});
