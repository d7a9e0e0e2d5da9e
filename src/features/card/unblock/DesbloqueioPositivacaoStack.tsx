import { useState } from 'react';
import { useInView } from '@/core/hooks';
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
import { useLeadOn } from '@/ui/kit/useGoBack';
import { CartaoDesbloqueado, tellUnblocked } from './CartaoDesbloqueado';
import { isUnblocked, postPositivacaoDesbloqueio, type RespostaDesbloqueio } from './services';
import { useNextSteps } from './useNextSteps';

/** The face check that unblocks a card. */
function PositivarDesbloqueioCartao() {
  const { numero } = useParams<Routes, 'DesbloqueioPositivacao'>().cartao;
  const dispatch = useAppDispatch();
  const continueAt = useContinueAt();
  const openNextSteps = useNextSteps();
  const isInView = useInView();
  const leaveLater = useLeadOn(() => continueAt('DesbloqueioCartao'));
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
          if (!outcome.ok) return outcome;
          dispatch(storeEnrolment(outcome.data));
          // Who comes back later finds no card to be unblocked any more, and needs no second check.
          if (isUnblocked(outcome.data) && !isInView()) {
            tellUnblocked();
            leaveLater();
          }
          return outcome;
        }}
        // The dialog would go with this flow, so whatever else is due waits for it.
        onFinish={(resposta) => (isUnblocked(resposta) ? setUnblocked(resposta) : leave(resposta))}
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
