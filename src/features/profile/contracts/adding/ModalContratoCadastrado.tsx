import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { holderIdentity } from '@/core/session';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { useAfterHide } from '@/ui/kit/useAfterHide';
import type { MulticontratoRoutes } from '../../routes';
import { CLOSING, useMulticontrato } from '../useMulticontrato';
import type { Cadastrado } from './useCadastroContrato';

interface ModalContratoCadastradoProps {
  /** The dialog shows while there is one. */
  cadastrado: Cadastrado | undefined;
  onClose: () => void;
}

/** Offers to act for the new contract at once. Either answer leads back to the list. */
export function ModalContratoCadastrado({ cadastrado, onClose }: ModalContratoCadastradoProps) {
  const navigation = useNavigation<MulticontratoRoutes>();
  const { updateState } = useMulticontrato();
  const [closeAnd, onModalHide] = useAfterHide(onClose);

  const showList = () => navigation.navigate('ContratosCadastrados');
  const decline = () => closeAnd(showList);

  function select() {
    if (!cadastrado) return;
    logEvent('multicontratos_add_selecionar_contrato');
    const holder = holderIdentity();
    closeAnd(() => {
      showList();
      clock.after(CLOSING, () => holderIdentity() === holder && void updateState(...cadastrado));
    });
  }

  return (
    <Confirm
      confirmLabel="Sim, quero selecionar"
      footer={<Button label="Agora não" onPress={decline} type="transparentTextGreen" />}
      isVisible={cadastrado !== undefined}
      message="Você quer selecionar esse contrato?"
      modal={{ modalProps: { onModalHide } }}
      onCancel={decline}
      onConfirm={select}
      showCancelButton={false}
      title="Contrato cadastrado"
    />
  );
}
