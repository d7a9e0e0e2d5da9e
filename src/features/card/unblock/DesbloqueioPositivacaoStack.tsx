import { useState } from 'react';
import { type Routes, useParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import {
  Flow,
  FotoDocumento,
  IntroFotoDocumento,
  IntroPositivar,
  PositivacaoFacial,
  SelecionarTipoDocumento,
  storeEnrolment,
  useContinueAt,
} from '@/features/identity/flows';
import { CartaoDesbloqueado } from './CartaoDesbloqueado';
import { postPositivacaoDesbloqueio, type RespostaDesbloqueio } from './services';
import { useNextSteps } from './useNextSteps';

/** The face check that unblocks a card. */
function PositivarDesbloqueioCartao() {
  const { numero } = useParams<Routes, 'DesbloqueioPositivacao'>().cartao;
  const dispatch = useAppDispatch();
  const continueAt = useContinueAt();
  const openNextSteps = useNextSteps();
  const [unblocked, setUnblocked] = useState<RespostaDesbloqueio>();

  function leave(resposta: RespostaDesbloqueio) {
    continueAt('DesbloqueioCartao');
    openNextSteps(resposta);
  }

  return (
    <>
      <PositivacaoFacial
        onFaceScan={async (foto, position) => {
          const outcome = await postPositivacaoDesbloqueio(numero, foto, position);
          if (outcome.ok) dispatch(storeEnrolment(outcome.data));
          return outcome;
        }}
        // The dialog would go with this flow, so whatever else is due waits for it.
        onFinish={(resposta) =>
          resposta.desbloqueio?.cartaoDesbloqueado ? setUnblocked(resposta) : leave(resposta)
        }
      />
      <CartaoDesbloqueado
        desbloqueio={unblocked?.desbloqueio}
        next={() => unblocked && leave(unblocked)}
        onClose={() => setUnblocked(undefined)}
      />
    </>
  );
}

export const DesbloqueioPositivacaoStack = () => (
  <Flow
    steps={{
      IntroFotoDocumento,
      SelecionarTipoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarDesbloqueioCartao,
    }}
  />
);
