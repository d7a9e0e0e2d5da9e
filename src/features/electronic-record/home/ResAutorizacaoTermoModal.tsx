import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';
import { autorizarConsentimento } from './services';

interface ResAutorizacaoTermoModalProps {
  visible: boolean;
  termo: Maybe<string>;
  onPressFecharTermo: () => void;
  /** The back end has taken the consent. */
  onAutorizado: () => void;
  /** The term didn't come, and the member asks for it again. */
  reload: () => void;
}

/** The term of the record: nobody consents to what they couldn't read. Its tick outlasts closing it. */
export function ResAutorizacaoTermoModal({
  visible,
  termo,
  onPressFecharTermo,
  onAutorizado,
  reload,
}: ResAutorizacaoTermoModalProps) {
  const [isRead, setRead] = useState(false);
  const [accept, isAccepting] = usePress(autorizarConsentimento, {
    taken: onAutorizado,
    undo: onPressFecharTermo,
  });

  return (
    <ModalTermo
      // A consent that is on its way can't be called back by closing the term.
      onClose={isAccepting ? undefined : onPressFecharTermo}
      termo={termo || 'Não foi possivel carregar o termo. Toque em atualizar para tentar denovo'}
      titulo="Termo de consentimento"
      visible={visible}
    >
      {termo ? (
        <>
          <Checkbox
            disabled={isAccepting}
            label="Li e aceito os termos acima"
            onChange={setRead}
            style={styles.check}
            useZeloraStyle
            value={isRead}
          />
          <Button
            disabled={!isRead}
            label="Aceitar"
            loading={isAccepting}
            onPress={accept}
            type={isRead ? 'green' : 'gray'}
          />
        </>
      ) : (
        <Button label="Atualizar" onPress={reload} type="green" />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({ check: { marginBottom: space.m } });
