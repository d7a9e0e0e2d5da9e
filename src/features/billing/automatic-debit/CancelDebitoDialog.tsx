/*
 * Asks for a yes or no before a debit in force is switched off or a request is withdrawn, with
 * isInForce picking the question. It keeps no state: the parent decides when it shows and does the
 * cancelling.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { flex, space } from '@/ui/theme';

interface Props extends PopupProps {
  isInForce: boolean;
  /**
   * While true, NÃO is disabled and SIM shows as loading.
   */
  isSending: boolean;
  onConfirm: () => void;
}

export const CancelDebitoDialog = ({
  isVisible,
  isInForce,
  isSending,
  onClose,
  onConfirm,
}: Props) => (
  <Notice
    footer={
      <View style={styles.answers}>
        <Button
          disabled={isSending}
          label="NÃO"
          onPress={onClose}
          style={flex}
          type="transparentPurple"
        />
        <Button label="SIM" loading={isSending} onPress={onConfirm} style={flex} type="purple" />
      </View>
    }
    isVisible={isVisible}
    onDismiss={onClose}
    title={isInForce ? 'Deseja desabilitar o débito automático?' : 'Deseja cancelar a solicitação?'}
  />
);

const styles = StyleSheet.create({ answers: { flexDirection: 'row', gap: space.m } });
