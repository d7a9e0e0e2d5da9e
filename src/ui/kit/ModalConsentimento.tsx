import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import type { TermoPermissao } from '@/features/profile';
import { Button } from '@/ui/kit/Button';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';

interface Props {
  visible: boolean;
  termo: Maybe<TermoPermissao>;
  /** The yes is on its way, and can't be taken back by closing. */
  isBusy?: boolean;
  onAccept: () => void;
  onRefuse: () => void;
}

/** The term that stands before every access to a card. Closing it is a no. */
export const ModalConsentimento = ({ termo, isBusy, onAccept, onRefuse, visible }: Props) => (
  <ModalTermo
    onClose={isBusy ? undefined : onRefuse}
    termo={termo?.termo}
    titulo={termo?.titulo || 'Termo de consentimento'}
    visible={visible}
  >
    <View style={styles.answers}>
      <Button label="Aceitar" loading={isBusy} onPress={onAccept} type="green" />
      <Button disabled={isBusy} label="Não aceito" onPress={onRefuse} type="lightGreen" />
    </View>
  </ModalTermo>
);

const styles = StyleSheet.create({
  answers: { gap: space.s },
});
