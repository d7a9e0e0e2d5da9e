import { StyleSheet } from 'react-native';
import { useMissing } from '@/features/publications';
import { Touchable } from '@/ui/kit/Touchable';
import { Picture } from '@/ui/Picture';
import { colors, flex } from '@/ui/theme';
import { getFotoFromBanner } from '../services';
import { Banner } from './Banner';
import { type BannerProps, useBannerPress } from './target';

const UNTITLED = 'Destaque da sua Corvia';

/** A published banner that is all picture. Where that doesn't come, its words stand in. */
export function BannerImage(props: BannerProps & { foto: string }) {
  const press = useBannerPress(props);
  const [isMissing, setMissing] = useMissing(props.foto);
  if (isMissing) return <Banner {...props} titulo={props.titulo || UNTITLED} />;

  return (
    <Touchable
      accessibilityLabel={props.titulo || UNTITLED}
      activeOpacity={0.8}
      onPress={press}
      style={styles.banner}
    >
      <Picture
        contentFit="cover"
        onError={setMissing}
        source={{ uri: getFotoFromBanner(props.foto) }}
        style={flex}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { ...flex, backgroundColor: colors.darkWhite },
});
