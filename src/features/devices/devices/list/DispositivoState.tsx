import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { BluetoothMark } from '../BluetoothMark';
import { GroupedArrowRightAnimated } from '../GroupedArrowRightAnimated';

const TEXTS = {
  CONNECT: 'Conectar',
  CONNECTING: 'Conectando',
  CONNECTED: 'Desconectar',
  DISCONNECTING: 'Desconectando',
};

export type ItemState = keyof typeof TEXTS;

interface DispositivoStateProps {
  /** Tells it from the other devices of the list, for screen readers. */
  name: string;
  state: ItemState;
  onPress: () => void;
}

/** The row of a device that connects it, or ends that. While it connects a press tries it anew. */
export function DispositivoState({ name, state, onPress }: DispositivoStateProps) {
  const isBusy = state === 'CONNECTING' || state === 'DISCONNECTING';
  return (
    <Touchable
      accessibilityLabel={`${TEXTS[state]} ${name}`}
      aria-busy={isBusy}
      onPress={onPress}
      style={styles.row}
    >
      {!isBusy && <BluetoothMark isConnected={state === 'CONNECTED'} />}
      <Text style={flex}>{TEXTS[state]}</Text>
      {isBusy ? (
        <GroupedArrowRightAnimated />
      ) : (
        <Icon color={colors.grayLight} name="arrow-right" size={12} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, minHeight: 44 },
});
