import { StyleSheet, View } from 'react-native';
import { hitSlop } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Touchable } from './Touchable';

export interface SelectHeaderProps {
  onCancel: () => void;
  onSelect: () => void;
}

/** Heads the sheets in which something is chosen with wheels. */
export function SelectHeader({ onCancel, onSelect }: SelectHeaderProps) {
  return (
    <View style={styles.row}>
      <Touchable hitSlop={hitSlop} onPress={onCancel}>
        <Text look="strong" style={styles.text}>
          Cancelar
        </Text>
      </Touchable>
      <Touchable hitSlop={hitSlop} onPress={onSelect}>
        <Text color={colors.cardGreen} look="strong" style={styles.text}>
          Selecionar
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { margin: space.m },
});
