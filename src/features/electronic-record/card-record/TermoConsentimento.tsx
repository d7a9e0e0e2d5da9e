import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';

interface TermoConsentimentoProps {
  visible: boolean;
  termo: Maybe<string>;
  isSending: boolean;
  onAccept: () => void;
  onClose: () => void;
}

/** The term under which a record is opened. Only who says to have read it can accept it. */
export function TermoConsentimento({
  visible,
  termo,
  isSending,
  onAccept,
  onClose,
}: TermoConsentimentoProps) {
  const [isRead, setRead] = useState(false);

  return (
    <ModalTermo
      // A consent that is on its way can't be called back by closing the term.
      onClose={isSending ? undefined : onClose}
      onModalHide={() => setRead(false)}
      termo={termo}
      titulo="Termo de consentimento RES"
      visible={visible}
    >
      <Checkbox
        disabled={isSending}
        label="Eu li e aceito os termos acima"
        onChange={setRead}
        style={styles.check}
        useZeloraStyle
        value={isRead}
      />
      {isRead ? (
        <Button label="Aceitar" loading={isSending} onPress={onAccept} type="green" />
      ) : (
        <Button label="Fechar" onPress={onClose} type="lightGreen" />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({ check: { marginBottom: space.m } });
