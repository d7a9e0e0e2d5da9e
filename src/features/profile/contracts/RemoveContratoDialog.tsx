import { joined } from '@/core/format';
import { usePress } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { type Contrato, learnIfRefused } from '@/core/session';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Text } from '@/ui/Text';
import { removeContrato } from './services';
import { useMulticontrato } from './useMulticontrato';

interface RemoveContratoDialogProps {
  /** The dialog shows while there is one. */
  contrato: Contrato | undefined;
  onClose: () => void;
}

export function RemoveContratoDialog({ contrato, onClose }: RemoveContratoDialogProps) {
  const { forgetContrato, renewList } = useMulticontrato();

  const [remove, isRemoving] = usePress(
    (id: number) => learnIfRefused(removeContrato(id), renewList),
    {
      taken(_, id) {
        forgetContrato(id);
        say('success', 'Contrato removido com sucesso');
      },
    },
  );

  const { nomePlano, contrato: numero } = contrato ?? {};
  const name = joined(', ', nomePlano, numero && `Contrato ${numero}`);

  async function confirm() {
    if (!contrato) return;
    logEvent('multicontratos_excluir_contrato_confirm');
    await remove(contrato.id);
    onClose();
  }

  return (
    <Confirm
      confirmLabel="Sim, quero remover"
      footer={
        <Button
          disabled={isRemoving}
          label="Fechar"
          onPress={onClose}
          type="transparentTextGreen"
        />
      }
      isVisible={contrato !== undefined}
      message={[
        name && <Text key="name" look="strong">{`${name}\n`}</Text>,
        'Tem certeza que deseja remover?',
      ]}
      onCancel={onClose}
      onConfirm={confirm}
      showCancelButton={false}
      subtitle="Voce só irá remover o contrato no aplicativo, ele ainda continuará ativo na sua operadora de saúde."
      title="Remover contrato cadastrado"
    />
  );
}
