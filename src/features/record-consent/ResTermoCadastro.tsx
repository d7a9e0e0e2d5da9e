import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Button } from '@/ui/kit/Button';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';
import { ConsentSwitch } from './ConsentSwitch';
import { SobreRes } from './SobreRes';
import { consentirRes } from './services';

interface ResTermoCadastroProps {
  visible: boolean;
  termo: Maybe<string>;
  /** The number of the card. */
  cartao: string;
  /** The new member has answered, whichever way: the owner hides the term. */
  onClose: () => void;
}

/** Offers a new member to open their health record to those who treat them. */
export function ResTermoCadastro({ visible, termo, cartao, onClose }: ResTermoCadastroProps) {
  const [isAllowed, setAllowed] = useState(false);
  // A failed consent can be given later and must not keep the member out of the app.
  const [consent, isConsenting] = usePress(() => consentirRes(cartao, true), {
    taken: onClose,
    undo: onClose,
  });

  return (
    <ModalTermo
      headerComponent={<SobreRes />}
      showCloseButton={false}
      termo={termo}
      titulo="Termo de consentimento RES"
      visible={visible}
    >
      <ConsentSwitch
        disabled={isConsenting}
        onChange={setAllowed}
        texto="Ao autorizar você está aceitando o termo de consentimento acima"
        titulo="Autorizar acesso"
        value={isAllowed}
      />
      {isAllowed ? (
        <Button
          label="Confirmar"
          loading={isConsenting}
          onPress={consent}
          style={styles.button}
          type="green"
        />
      ) : (
        <Button label="Fechar" onPress={onClose} style={styles.button} type="lightGreen" />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({ button: { marginTop: space.m } });
