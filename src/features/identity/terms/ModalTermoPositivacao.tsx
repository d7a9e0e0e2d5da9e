import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { useUsuario } from '@/core/slices';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalTermo, SEM_TEXTO } from '@/ui/kit/ModalTermo';
import { colors, space } from '@/ui/theme';
import { responderTermo, subTitulo, type TermoConsentimento } from './termos';

interface ModalTermoPositivacaoProps {
  termo?: TermoConsentimento;
  visible: boolean;
  /** The owner hides the term. */
  onCancel: () => void;
  /** The member has accepted, and the term has gone from the screen. */
  onConfirm: () => unknown;
}

/** The consent without which no face is checked. */
export function ModalTermoPositivacao({
  termo,
  visible,
  onCancel,
  onConfirm,
}: ModalTermoPositivacaoProps) {
  const cartao = useUsuario()?.cartao;
  const [isChecked, setChecked] = useState(false);
  /** Who closes the term while their answer is on its way has consented, but is not led on. */
  const isGivenUp = useRef(false);

  const [accept, isSending] = usePress(
    () => {
      isGivenUp.current = false;
      return responderTermo(termo?.idTermoConsentimento ?? 0, cartao ?? '', true);
    },
    {
      taken: () => say('success', 'Termo consentido com sucesso!'),
      done() {
        if (isGivenUp.current) return;
        onCancel();
        afterDialog(onConfirm);
      },
      undo: () => setChecked(false),
    },
  );

  function close() {
    isGivenUp.current = true;
    onCancel();
  }

  return (
    <ModalTermo
      onClose={close}
      onModalHide={() => setChecked(false)}
      subtitulo={termo && subTitulo(termo)}
      termo={termo?.termo || SEM_TEXTO}
      titulo={termo?.titulo}
      visible={visible}
    >
      {termo?.termo ? (
        <Checkbox
          checkedStyle={styles.checked}
          disabled={isSending}
          label="Eu li e aceito os termos acima"
          onChange={setChecked}
          style={styles.check}
          value={isChecked}
        />
      ) : null}
      <Button
        disabled={!isChecked}
        label="Aceitar"
        loading={isSending}
        onPress={accept}
        type={isChecked ? 'green' : 'gray'}
      />
    </ModalTermo>
  );
}

const styles = StyleSheet.create({
  check: { marginBottom: space.m },
  checked: { backgroundColor: colors.green, borderColor: colors.green },
});
