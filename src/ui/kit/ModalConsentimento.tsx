import { StyleSheet, View } from 'react-native';
import type { Maybe, Received } from '@/core/maybe';
import { space } from '../theme';
import { Button } from './Button';
import { ModalTermo, type ModalTermoProps, SEM_TEXTO } from './ModalTermo';

interface ModalConsentimentoProps extends Pick<ModalTermoProps, 'nome'> {
  visible: boolean;
  termo: Maybe<Received<{ titulo?: string; termo?: string }>>;
  isBusy?: boolean;
  onAccept: () => void;
  onRefuse: () => void;
}

/** A term that is answered by a yes or a no. Closing it is a no. */
export const ModalConsentimento = ({
  termo,
  nome,
  isBusy,
  onAccept,
  onRefuse,
  visible,
}: ModalConsentimentoProps) => (
  <ModalTermo
    nome={nome}
    onClose={onRefuse}
    termo={termo?.termo || SEM_TEXTO}
    titulo={termo?.titulo || 'Termo de consentimento'}
    visible={visible}
  >
    <View style={styles.answers}>
      {termo?.termo ? (
        <Button label="Aceitar" loading={isBusy} onPress={onAccept} type="green" />
      ) : null}
      <Button
        disabled={isBusy}
        label={termo?.termo ? 'Não aceito' : 'Fechar'}
        onPress={onRefuse}
        type="lightGreen"
      />
    </View>
  </ModalTermo>
);

const styles = StyleSheet.create({ answers: { gap: space.s } });
