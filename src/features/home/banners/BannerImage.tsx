import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { Picture } from '@/ui/Picture';
import { colors, flex } from '@/ui/theme';
import { getFotoFromBanner } from '../services';
import { type BannerProps, useBannerPress } from './target';

/** A published banner that is all picture. */
export function BannerImage(props: BannerProps & { foto: string }) {
  const press = useBannerPress(props);

  return (
    <Touchable
      accessibilityLabel={props.titulo || 'Destaque da sua Corvia'}
      activeOpacity={0.8}
      onPress={press}
      style={styles.banner}
    >
      <Picture contentFit="cover" source={{ uri: getFotoFromBanner(props.foto) }} style={flex} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { ...flex, backgroundColor: colors.white },
});
