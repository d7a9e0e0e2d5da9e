import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Button } from '@/ui/kit/Button';
import { ModalTermo, type ModalTermoProps } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';
import type { TermoPermissao } from './services';

interface ModalTermoAceiteProps extends Pick<ModalTermoProps, 'nome'> {
  showTermoModal: boolean;
  conteudoModal: Maybe<TermoPermissao>;
  onPressCancelar?: () => void;
  onPressAceitar?: () => void;
  /** For a term that is accepted already, and only read again. */
  showOkButton?: boolean;
  onPressOk?: () => void;
}

/** Only its owner closes it, at one of the answers. */
export const ModalTermoAceite = ({
  showTermoModal,
  conteudoModal,
  nome,
  onPressCancelar,
  onPressAceitar,
  showOkButton = false,
  onPressOk,
}: ModalTermoAceiteProps) => (
  <ModalTermo
    nome={nome}
    showCloseButton={false}
    termo={conteudoModal?.termo}
    titulo="Termo de aceite"
    visible={showTermoModal}
  >
    <View style={styles.answers}>
      {showOkButton ? (
        <Button label="Ok" onPress={onPressOk} style={styles.answer} type="purple" />
      ) : (
        <>
          <Button
            label="Cancelar"
            onPress={onPressCancelar}
            style={styles.answer}
            type="transparentPurple"
          />
          <Button label="Aceitar" onPress={onPressAceitar} style={styles.answer} type="purple" />
        </>
      )}
    </View>
  </ModalTermo>
);

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, justifyContent: 'flex-end' },
  answer: { minWidth: 104 },
});
