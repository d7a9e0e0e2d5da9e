import { useNavigation } from '@/core/navigation';
import { Confirm } from '@/ui/kit/Confirm';
import { afterDialog } from '@/ui/kit/dialogs';
import type { LiberacaoGuiaRoutes } from '../../routes';
import { useSolicitacao } from '../draft';
import type { CidadeRealizacao } from '../record';

interface ConfirmRestartProps {
  /** Of another unit. The question shows while there is one. */
  cidade: CidadeRealizacao | undefined;
  onHide: () => void;
}

export function ConfirmRestart({ cidade, onHide }: ConfirmRestartProps) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { put } = useSolicitacao();

  function restart() {
    onHide();
    afterDialog(() => {
      put({ cidade, tipoSolicitacao: undefined });
      navigation.navigate('NovaLiberacaoSelecionarCidade');
    });
  }

  return (
    <Confirm
      confirmLabel="Recomeçar"
      confirmType="destructive"
      isVisible={cidade !== undefined}
      message={`Para continuar em ${cidade?.nome}/${cidade?.uf}, você deve recomeçar sua solicitação`}
      onCancel={onHide}
      onConfirm={restart}
      title="Alterar cidade"
    />
  );
}
