import { StyleSheet, View } from 'react-native';
import type { Contrato } from '@/core/session';
import { Choice } from '@/forms/Choice';
import { Icon } from '@/ui/icons/Icon';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { NomePlano } from './NomePlano';
import { nesseContrato } from './nesseContrato';

interface ItemContratoProps {
  contrato: Contrato;
  selected: boolean;
  onPress: () => void;
  onPressDelete: () => void;
}

export function ItemContrato({ contrato, selected, onPress, onPressDelete }: ItemContratoProps) {
  const { nomePlano, contrato: numero, nomesVinculados, principal } = contrato;
  const nomes = nesseContrato(nomesVinculados);

  return (
    <View style={[styles.box, selected && styles.selectedBox]}>
      <Choice
        accessibilityRole="radio"
        aria-checked={selected}
        disabled={selected}
        onPress={onPress}
        style={styles.choice}
      >
        <View style={[styles.ring, selected && styles.selectedRing]}>
          {selected && <View style={styles.dot} />}
        </View>
        <View style={styles.texts}>
          <NomePlano nome={nomePlano} />
          {numero ? <Text look="caption">Contrato {numero}</Text> : null}
          {nomes ? (
            <View style={styles.names}>
              <Icon color={colors.grayLight} name="user" size={12} />
              <Text look="footnote" style={flex}>
                {nomes}
              </Text>
            </View>
          ) : null}
        </View>
      </Choice>
      {!principal && (
        <CircleButton
          accessibilityLabel={`Remover contrato ${numero ?? ''}`.trim()}
          backgroundColor={colors.lightRed2}
          color={colors.red}
          icon="trash"
          onPress={onPressDelete}
          size={36}
          style={styles.remove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...row, borderColor: colors.lightGray6, borderRadius: 8, borderWidth: 1 },
  selectedBox: { borderColor: colors.green },
  choice: { ...row, flex: 1, gap: space.m, padding: space.m },
  ring: {
    alignItems: 'center',
    borderColor: colors.mediumGray3,
    borderRadius: 10,
    borderWidth: 1.5,
    height: 20,
    justifyContent: 'center',
    width: 20,
  },
  selectedRing: { borderColor: colors.darkGreen },
  dot: { backgroundColor: colors.green, borderRadius: 5, height: 10, width: 10 },
  texts: { flex: 1, gap: space.xxs },
  names: { ...row, gap: space.s, marginTop: space.xs },
  remove: { marginRight: space.m },
});
