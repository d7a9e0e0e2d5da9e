import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { Confirm } from '@/ui/kit/Confirm';
import type { CidadeRealizacao, DadosNovaLiberacao } from '../record';
import type { WizardRoutes } from '../routes';

interface ConfirmRecomecarProps {
  dados: DadosNovaLiberacao;
  /** Of another unit. The question shows while there is one. */
  cidade: CidadeRealizacao | undefined;
  onHide: () => void;
}

export function ConfirmRecomecar({ dados, cidade: asked, onHide }: ConfirmRecomecarProps) {
  const navigation = useNavigation<WizardRoutes>();
  // The restart follows once the dialog has gone, and needs the city still.
  const [cidade, setCidade] = useState(asked);
  if (asked && asked !== cidade) setCidade(asked);

  const restart = () =>
    navigation.navigate('NovaLiberacaoSelecionarCidade', {
      ...dados,
      cidade,
      refresh: clock.now(),
    });

  return (
    <Confirm
      confirmLabel="Recomeçar"
      confirmOnHide
      confirmType="destructive"
      isVisible={asked !== undefined}
      message={`Para continuar em ${cidade?.nome}/${cidade?.uf}, você deve recomeçar sua solicitação`}
      onCancel={onHide}
      onConfirm={restart}
      title="Alterar cidade"
    />
  );
}
