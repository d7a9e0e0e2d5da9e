/*
 * Shows the age, gender, mode and height that the scale reckons with, and asks for their form when
 * pressed. It reads them from the store, so the card follows as soon as the form has dispatched
 * new ones. The caller owns the modal and passes in how to open it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { userDeviceInUse } from '../../device-layer/slice';
import { parseGender, parseMode } from '../parsers';
import { framed } from './CardSensor';

/** Whom the scale weighs. */
export function CardUser({ openModal }: { openModal: () => void }) {
  // Doesn't look at firstValues: before anything has been entered, the card shows what the store
  // holds at that point.
  const { age, gender, peopleType, height } = useAppSelector(userDeviceInUse);

  return (
    <Touchable accessibilityHint="Alterar" onPress={openModal} style={styles.tile}>
      <View style={styles.box}>
        <deviceIcons.User fill={colors.grayLight} height={100} width={100} />
        <View style={flex}>
          <Text>{`Idade: ${age} anos`}</Text>
          <Text>{`Gênero: ${parseGender(gender)}`}</Text>
          <Text>{`Modo: ${parseMode(peopleType)}`}</Text>
          <Text>{`Altura: ${height} cm`}</Text>
        </View>
      </View>
      <Text look="label" weight="bold">
        Dados de Medição
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: space.s },
  box: { ...framed, ...row, gap: space.m, width: '100%' },
});
