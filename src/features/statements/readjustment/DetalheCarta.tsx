/*
 * Loads one letter by its id and shows its message above a button that opens its PDF. The
 * placeholder is exported because the list shows the same shape while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { openLink } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getCartaReajuste } from './services';

export const Placeholder = () => (
  <Skeleton blocks={[{ height: 20, width: '60%' }, { height: 64 }]} />
);

/**
 * An empty message is replaced by a hint to press the button, so the letter is never a bare
 * button.
 */
export const DetalheCarta = ({ id }: { id: number | string }) => (
  <Load load={useLoad(getCartaReajuste, [id])} skeleton={<Placeholder />}>
    {({ mensagem, url }) => (
      <View style={styles.letter}>
        <Text look="lead">{mensagem || 'Toque no botão abaixo para visualizar seu aviso'}</Text>
        <Button label="Abrir PDF" onPress={() => openLink(url)} type="green" />
      </View>
    )}
  </Load>
);

const styles = StyleSheet.create({ letter: { gap: space.l } });
