import { outcomeOf } from '@/core/http';
import { FAILED } from '../answered';
import { verificacaoFacial } from '../services';
import { FotoDocumento } from '../steps/FotoDocumento';
import { IntroFotoDocumento } from '../steps/IntroFotoDocumento';
import { IntroPositivar } from '../steps/IntroPositivar';
import { PositivacaoFacial } from '../steps/PositivacaoFacial';
import { Flow } from './Flow';
import { useContinueAt } from './useContinueAt';

/** The face check before registration data change. The screen that asked for it sends them. */
function PositivarAlteracaoCadastral() {
  const continueAt = useContinueAt();

  return (
    <PositivacaoFacial
      onFaceScan={async (foto, position) => {
        const outcome = await outcomeOf(verificacaoFacial, foto, position, 'ATUALIZACAO_CADASTRAL');
        if (!outcome.ok) return outcome;
        return outcome.data.status === 200 ? { ok: true, data: { ok: true } } : FAILED;
      }}
      onFinish={(positivacao) =>
        continueAt('AlteracaoCadastral', { screen: 'SolicitarAlteracao', params: { positivacao } })
      }
    />
  );
}

export const AlteracaoCadastralPositivacaoStack = () => (
  <Flow
    steps={{
      IntroFotoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarAlteracaoCadastral,
    }}
  />
);
