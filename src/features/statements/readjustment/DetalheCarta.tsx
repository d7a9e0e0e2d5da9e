import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { openLink } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getCartaReajuste } from './services';

export const Placeholder = () => (
  <Skeleton blocks={[{ height: 20, width: '60%' }, { height: 64 }]} />
);

export function DetalheCarta({ id }: { id: number | string }) {
  const { data: carta, error, reload } = useLoadByKey(id, getCartaReajuste);

  if (error) return <ErrorState error={error} onPressRefresh={reload} />;
  if (!carta) return <Placeholder />;

  return (
    <View style={styles.letter}>
      <Text look="lead">{carta.mensagem || 'Toque no botão abaixo para visualizar seu aviso'}</Text>
      <Button label="Abrir PDF" onPress={() => openLink(carta.url)} type="green" />
    </View>
  );
}

const styles = StyleSheet.create({ letter: { gap: space.l } });
