import { AprovacaoPendente } from '@/features/identity/enrolment/AprovacaoPendente';
import { ConfirmacaoIdentidade } from '@/features/identity/enrolment/ConfirmacaoIdentidade';
import { PositivarDocumento } from '@/features/identity/enrolment/PositivarDocumento';
import { Flow } from '@/features/identity/flows/Flow';
import { FotoDocumento } from '@/features/identity/steps/FotoDocumento';
import { IntroPositivar } from '@/features/identity/steps/IntroPositivar';
import { SelecionarTipoDocumento } from '@/features/identity/steps/SelecionarTipoDocumento';
import { Suporte } from '@/features/sign-in/screens/Suporte';

/**
 * Enrols the member by document and face. While the cooperative insists on it, it stands in front
 * of the app: hence its own way to support.
 */
export const ConfirmacaoIdentidadeStack = () => (
  <Flow
    steps={{
      ConfirmacaoIdentidade,
      SelecionarTipoDocumento,
      FotoDocumento,
      IntroPositivar,
      PositivarDocumento,
      AprovacaoPendente,
      Suporte,
    }}
  />
);
