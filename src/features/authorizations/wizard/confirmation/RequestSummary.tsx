import { useNavigation } from '@/core/navigation';
import type { LiberacaoGuiaRoutes, Step } from '../../routes';
import { useSolicitacao } from '../draft';
import { attachmentsOf } from '../photos/guidePhotos';
import {
  DetalheAnexos,
  DetalheBeneficiario,
  DetalheCidade,
  DetalheLocalRealizacao,
  DetalheProcedimentos,
  DetalheSolicitante,
} from './blocks';

interface RequestSummaryProps {
  confirm: boolean;
  /** The back end has the request already: only its attachments can still be changed. */
  isCreated: boolean;
  /** The addresses of the attachments that it has too. */
  arrived?: string[];
}

/** The request as it will be sent, each part with the way back to its step. */
export function RequestSummary({ confirm, isCreated, arrived }: RequestSummaryProps) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { data: dados, put } = useSolicitacao();
  const { cartao, cidade, localRealizacao, solicitante, procedimentos } = dados;
  const isSettled = confirm || isCreated;

  // Above this screen, and not the one beneath: left unsaved, it changes nothing.
  const reopen = (step: Step) => () => navigation.push(step, { edit: true, arrived });

  return (
    <>
      {cartao && (
        <DetalheBeneficiario
          cartao={cartao}
          confirm={isSettled}
          handleChangeBeneficiario={(chosen) => put({ cartao: chosen })}
        />
      )}
      {localRealizacao ? (
        <DetalheLocalRealizacao
          cidade={cidade}
          confirm={isSettled}
          localRealizacao={localRealizacao}
          onEdit={reopen('FormLocalRealizacao')}
        />
      ) : (
        cidade && <DetalheCidade cidade={cidade} confirm={isSettled} />
      )}
      {solicitante && (
        <DetalheSolicitante
          confirm={isSettled}
          onEdit={reopen('FormDadosProfissional')}
          solicitante={solicitante}
        />
      )}
      {dados.automatizado && procedimentos && (
        <DetalheProcedimentos
          confirm={isSettled}
          indicacaoClinica={dados.indicacaoClinica}
          onEdit={reopen('FormProcedimentos')}
          procedimentos={procedimentos}
        />
      )}
      <DetalheAnexos confirm={confirm} fotos={attachmentsOf(dados)} onEdit={reopen('FormAnexos')} />
    </>
  );
}
