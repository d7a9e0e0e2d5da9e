import { type Routes, useParams } from '@/core/navigation';
import { setCheckin } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { checkinOf, positivacaoAtendimento } from '../services';
import { FotoDocumento } from '../steps/FotoDocumento';
import { IntroFotoDocumento } from '../steps/IntroFotoDocumento';
import { IntroPositivar } from '../steps/IntroPositivar';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';
import { Flow } from './Flow';
import { useContinueAt } from './useContinueAt';

/** The face check at the door of a consultation room. */
function PositivarTeleatendimento() {
  const params = useParams<Routes, 'TeleatendimentoPositivacao'>();
  const continueAt = useContinueAt();
  const dispatch = useAppDispatch();

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const outcome = await positivacaoAtendimento(foto, position);
        if (outcome.ok) dispatch(setCheckin(checkinOf(outcome.data)));
        return outcome;
      }}
      onFinish={() => continueAt('AgendaMedica', { screen: 'AgendaTeleatendimento', params })}
    />
  );
}

export const TeleatendimentoPositivacaoStack = () => (
  <Flow
    steps={{
      IntroFotoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarTeleatendimento,
    }}
  />
);
