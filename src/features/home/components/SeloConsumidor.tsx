/*
 * Loads the cooperative's seal as base64 text and draws it as a PNG that links to the address that
 * came with it. Permission and cooperative code decide whether there is anything to load; without
 * a picture nothing is drawn.
 */
import { Image, StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';
import { links } from '@/platform/links';
import { Loading } from '@/ui/kit/Loading';
import { PressArea } from '@/ui/kit/PressArea';
import { slopAround } from '@/ui/kit/touchSize';
import { space } from '@/ui/theme';
import { getSeloConsumidorConfig } from '../services';

/** The consumer seal of the member's cooperative, which leads to the page about it. */
export function SeloConsumidor() {
  const codigo = useSingular()?.codigo;
  const isAllowed = usePermission(FUNCIONALIDADES.FUNC_SELO_CONSUMIDOR);
  // The code is the loader's one argument, in a list; a missing permission or code puts a falsy
  // value there instead.
  const { data, isLoading } = useLoad(getSeloConsumidorConfig, isAllowed && codigo && [codigo]);
  const { seloConsumidor, url } = data ?? {};

  // Only a load without earlier data shows the spinner, so a reload leaves the seal standing.
  if (isLoading && !data) return <Loading style={[styles.seal, styles.loading]} />;
  if (!seloConsumidor) return null;
  return (
    <PressArea
      accessibilityLabel="Selo do consumidor"
      accessibilityRole="link"
      hitSlop={slopAround(HEIGHT)}
      // A page that nothing opens leaves the member where they are.
      onPress={url ? () => links.open(url).catch(() => {}) : undefined}
      style={styles.seal}
    >
      <Image
        resizeMode="contain"
        source={{ uri: `data:image/png;base64,${seloConsumidor}` }}
        style={styles.picture}
      />
    </PressArea>
  );
}

/**
 * Spinner and picture share this height, so the page doesn't jump when one replaces the other.
 */
const HEIGHT = 30;

const styles = StyleSheet.create({
  seal: { alignSelf: 'center', marginTop: space.m },
  loading: { height: HEIGHT, opacity: 0.5 },
  picture: { height: HEIGHT, width: 120 },
});
