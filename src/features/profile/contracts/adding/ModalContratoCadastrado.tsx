import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { afterDialog } from '@/ui/kit/dialogs';
import type { MulticontratoRoutes } from '../../routes';
import { useMulticontrato } from '../useMulticontrato';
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
  const showList = () => navigation.navigate('ContratosCadastrados');

  function decline() {
    onClose();
    afterDialog(showList);
  }

  function select() {
    if (!cadastrado) return;
    logEvent('multicontratos_add_selecionar_contrato');
    onClose();
    afterDialog(() => {
      showList();
      return updateState(...cadastrado);
    });
  }

  return (
    <Confirm
      confirmLabel="Sim, quero selecionar"
      footer={<Button label="Agora não" onPress={decline} type="transparentTextGreen" />}
      isVisible={cadastrado !== undefined}
      message="Você quer selecionar esse contrato?"
      onCancel={decline}
      onConfirm={select}
      showCancelButton={false}
      title="Contrato cadastrado"
    />
  );
}
