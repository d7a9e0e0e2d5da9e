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
      onFaceScan={(foto, position) => verificacaoFacial(foto, position, 'ATUALIZACAO_CADASTRAL')}
      onFinish={() => {
        const params = { positivacao: { ok: true } };
        continueAt('AlteracaoCadastral', { screen: 'SolicitarAlteracao', params });
      }}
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
