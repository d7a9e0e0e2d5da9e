import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/core/reports';
import type { Contrato } from '@/core/session';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { NomePlano } from './NomePlano';
import { useIdContrato, useMulticontrato } from './useMulticontrato';

export interface ContractSheetProps {
  visible: boolean;
  /** Hides the sheet. */
  onCancel: () => void;
  /** Reported when another contract is chosen. */
  eventName: string;
}

export function ContractSheet({ visible, onCancel, eventName }: ContractSheetProps) {
  const { contratos, logarContrato } = useMulticontrato();

  const choose = (contrato: Contrato) => {
    logEvent(eventName);
    onCancel();
    afterDialog(() => logarContrato(contrato));
  };

  return (
    <ModalBottom
      header={{ label: 'Selecione um contrato', labelSize: 'large', multiline: true }}
      modal={{
        isVisible: visible,
        onBackdropPress: onCancel,
        modalProps: { onModalHide: onCancel },
      }}
    >
      {contratos.map((contrato, index) => (
        <View key={contrato.id}>
          <ContractRow contrato={contrato} onChoose={choose} />
          {index === 0 && contratos.length > 1 && (
            <Text color={colors.grayLight} look="detail" style={styles.others}>
              Outros contratos
            </Text>
          )}
        </View>
      ))}
    </ModalBottom>
  );
}

interface ContractRowProps {
  contrato: Contrato;
  onChoose: (contrato: Contrato) => void;
}

function ContractRow({ contrato, onChoose }: ContractRowProps) {
  const isActive = useIdContrato() === contrato.id;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isActive}
      disabled={isActive}
      onPress={() => onChoose(contrato)}
      style={styles.contract}
    >
      <Avatar color="solid" />
      <View style={styles.texts}>
        <NomePlano nome={contrato.nomePlano} />
        {contrato.contrato ? <Text look="caption">Contrato {contrato.contrato}</Text> : null}
      </View>
      {isActive ? (
        <Icon color={colors.limeGreen} name="check-circle" size={24} />
      ) : (
        <View style={styles.circle} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  contract: { ...row, paddingVertical: space.m * 0.75 },
  texts: { flex: 1, paddingHorizontal: space.m },
  circle: {
    borderColor: colors.grayLight2,
    borderRadius: 12,
    borderWidth: 1,
    height: 24,
    width: 24,
  },
  others: {
    borderTopColor: colors.lightGray,
    borderTopWidth: 1,
    marginTop: space.s,
    paddingTop: space.m,
  },
});
