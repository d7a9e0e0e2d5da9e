import { useNavigation } from '@/core/navigation';
import type { WizardRoutes } from '../routes';
import { useStep } from '../useStep';
import {
  DetalheAnexos,
  DetalheBeneficiario,
  DetalheCidade,
  DetalheLocalRealizacao,
  DetalheProcedimentos,
  DetalheSolicitante,
} from './blocks';

interface ResumoProps {
  confirm: boolean;
  /** The back end has the request already: only its attachments can still be changed. */
  isCreated: boolean;
  /** The addresses of the attachments that it has too. */
  arrived?: string[];
}

/** The request as it will be sent, each part with the way back to its step. */
export function Resumo({ confirm, isCreated, arrived = [] }: ResumoProps) {
  const navigation = useNavigation<WizardRoutes>();
  const { dados, reopen } = useStep('FormConfirmacao');
  const { cartao, cidade, localRealizacao, solicitante, procedimentos, fotos } = dados;
  const isSettled = confirm || isCreated;

  const editFotos = () =>
    reopen('FormAnexos', {
      fotos: fotos?.map((foto) =>
        arrived.includes(foto.uri) ? { ...foto, uploaded: true } : foto,
      ),
    });

  return (
    <>
      {cartao && (
        <DetalheBeneficiario
          cartao={cartao}
          confirm={isSettled}
          handleChangeBeneficiario={(chosen) => navigation.setParams({ cartao: chosen })}
        />
      )}
      {localRealizacao ? (
        <DetalheLocalRealizacao
          cidade={cidade}
          confirm={isSettled}
          localRealizacao={localRealizacao}
          onEdit={() => reopen('FormLocalRealizacao')}
        />
      ) : (
        cidade && <DetalheCidade cidade={cidade} confirm={isSettled} />
      )}
      {solicitante && (
        <DetalheSolicitante
          confirm={isSettled}
          onEdit={() => reopen('FormDadosProfissional')}
          solicitante={solicitante}
        />
      )}
      {dados.automatizado && procedimentos && (
        <DetalheProcedimentos
          confirm={isSettled}
          indicacaoClinica={dados.indicacaoClinica}
          onEdit={() => reopen('FormProcedimentos')}
          procedimentos={procedimentos}
        />
      )}
      {fotos && <DetalheAnexos confirm={confirm} fotos={fotos} onEdit={editFotos} />}
    </>
  );
}
