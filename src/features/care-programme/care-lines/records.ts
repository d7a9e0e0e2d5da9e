import type { Maybe, Received } from '@/core/maybe';
import type { TermoProgramaSaude } from '../questions/TermsModal';

/** What the member may do now. Those named after joining lead to it, the others out of the line. */
export const ProgramaSaudeAcaoPossivelEnum = {
  ADESAO: 'ADESAO',
  AGRADECIMENTO_INTERESSE: 'AGRADECIMENTO_INTERESSE',
  DESLIGAMENTO: 'DESLIGAMENTO',
  ADESAO_SEM_QUESTIONARIO: 'ADESAO_SEM_QUESTIONARIO',
  DESLIGAMENTO_SEM_QUESTIONARIO: 'DESLIGAMENTO_SEM_QUESTIONARIO',
  /** A way of leaving, in `formaAltaDesligamento`: the member signs a discharge term. */
  MEDIANTE_TERMO_ALTA_DESLIGAMENTO: 'MEDIANTE_TERMO_ALTA_DESLIGAMENTO',
} as const;

/** The member is asked to take part in a care line and, once they have accepted, to sign its term. */
export type Convite = Received<{
  id: number;
  idProgramaSaude: number;
  nomeProgramaSaude?: string;
  situacaoConvite?: string;
  situacaoTermo?: string;
  termo?: TermoProgramaSaude;
  mensagemConvite?: string;
  nomeSingular?: string;
  telefoneContato?: string;
}>;

/** A care line. */
export type ProgramaSaude = Received<{
  id: number;
  titulo?: string;
  /** Markup. */
  descricao?: string;
  pathArquivoImagem?: string;
  acaoPossivel?: string;
  formaAltaDesligamento?: string;
  situacaoBeneficiario?: string;
  nomeSingular?: string;
  /** The member's first invitation to it, whatever became of that. */
  convite?: Convite;
}>;

export const isAceito = ({ situacaoConvite }: Convite) => situacaoConvite === 'ACEITO';

/** It waits for the member's answer. */
export const isConvitePendente = (convite: Convite) => !isAceito(convite);

/** The invitation was accepted, and its term waits for the member's signature. */
export const isTermoPendente = (convite: Convite) =>
  isAceito(convite) && convite.situacaoTermo === 'ENVIADO';

export const ConviteETermosEnum = { CONVITE: 'CONVITE', TERMO: 'TERMO' } as const;

export const ProgramasSaudeParamsAction = { MODAL: 'MODAL' } as const;

/** What the list of care lines is opened for: one invitation or term, or the choice among all. */
export interface AcaoProgramasSaude {
  type: keyof typeof ConviteETermosEnum;
  value: 'MODAL' | Convite;
}

const JOINING = ['ADESAO', 'ADESAO_SEM_QUESTIONARIO', 'AGRADECIMENTO_INTERESSE', 'VIBO'];
const LEAVING = ['DESLIGAMENTO', 'DESLIGAMENTO_SEM_QUESTIONARIO'];

export const canJoin = (acaoPossivel: Maybe<string>) => JOINING.includes(acaoPossivel ?? '');
export const canLeave = (acaoPossivel: Maybe<string>) => LEAVING.includes(acaoPossivel ?? '');
