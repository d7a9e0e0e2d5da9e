import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';

interface Props {
  visible: boolean;
  termo: Maybe<string>;
  /** The request is on its way, and can't be taken back by closing. */
  isSending: boolean;
  onAccept: () => void;
  onClose: () => void;
}

/** The consent without which no bank data are sent. Its tick outlasts closing it. */
export function ModalTermoContaDebito({ isSending, onAccept, onClose, ...modal }: Props) {
  const [isChecked, setChecked] = useState(false);

  return (
    <ModalTermo
      {...modal}
      onClose={isSending ? undefined : onClose}
      titulo="Termo de consentimento"
    >
      <Checkbox
        disabled={isSending}
        label="Eu li e aceito os termos acima"
        onChange={setChecked}
        style={styles.check}
        value={isChecked}
      />
      {isChecked ? (
        <Button label="Aceitar" loading={isSending} onPress={onAccept} type="green" />
      ) : (
        <Button label="Fechar" onPress={onClose} type="lightGreen" />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({ check: { marginBottom: space.l } });
