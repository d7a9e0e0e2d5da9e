import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/ui/images';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row } from '@/ui/theme';
import { type BannerProps, useBannerPress } from './target';

/** A slide's height is fixed, so its words can grow only a little. */
const WORDS = { maxFontSizeMultiplier: 1.15, numberOfLines: 1 };

const GREEN = colors.toast.success.text;

/** A published banner without a picture of its own. */
export function Banner(props: BannerProps) {
  const { titulo, descricaoClassificacao, mensagem } = props;
  const press = useBannerPress(props);

  return (
    <Touchable activeOpacity={0.8} onPress={press} style={styles.banner}>
      <Image resizeMode="cover" source={images.backgroundBanner} style={styles.ground} />
      <View style={styles.words}>
        <Text
          {...WORDS}
          color={GREEN}
          look="title"
          numberOfLines={descricaoClassificacao ? 1 : 2}
          style={styles.title}
          weight="bold"
        >
          {titulo}
        </Text>
        {descricaoClassificacao ? (
          <Text {...WORDS} color={GREEN} look="note" weight="bold">
            {descricaoClassificacao}
          </Text>
        ) : null}
        <Text {...WORDS} look="note">
          {mensagem}
        </Text>
      </View>
      <Image source={images.iconeBanner} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { ...flex, ...row },
  ground: { height: '100%', position: 'absolute', width: '100%' },
  words: { ...flex, marginLeft: 14 },
  title: { lineHeight: 21 },
  icon: { alignSelf: 'flex-end', height: 70, marginRight: 14, width: 100 },
});
