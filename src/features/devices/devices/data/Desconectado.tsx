/*
 * Shows the "disconnected" text of one kind of device while none of that kind is connected, and
 * gives the same text to a live region.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { type AtributoDispositivo, NamesFromAttribute } from '../catalogue';
import { useConnectedDevice } from '../finding/useGerenciadorDispositivos';

/** Says above the readings of a device that no new ones come. */
export function Desconectado({ from }: { from: AtributoDispositivo }) {
  const { sdk, disconnected } = NamesFromAttribute[from];
  const connected = useConnectedDevice();
  // Another kind doesn't count: with a scale connected, the blood pressure screen still says that
  // its monitor is disconnected.
  const isThere = connected !== undefined && sdk.includes(connected.sdk);
  const live = useLiveRegion(isThere ? undefined : disconnected);

  return (
    <View {...live}>
      {!isThere && (
        <Text color={colors.grayLight} look="detail" style={styles.text}>
          {disconnected}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: space.m, textAlign: 'center' },
});
