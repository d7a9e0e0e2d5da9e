import type { Maybe, Received } from '@/core/maybe';
import type { TermoProgramaSaude } from '../questions/records';

/** What the member may do now. Those named after joining lead to it, the others out of the line. */
export type ProgramaSaudeAcaoPossivelEnum =
  | 'ADESAO'
  | 'ADESAO_SEM_QUESTIONARIO'
  | 'AGRADECIMENTO_INTERESSE'
  | 'VIBO'
  | 'DESLIGAMENTO'
  | 'DESLIGAMENTO_SEM_QUESTIONARIO';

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
  acaoPossivel?: ProgramaSaudeAcaoPossivelEnum;
  situacaoBeneficiario?: string;
  nomeSingular?: string;
  /** The member's first invitation to it, whatever became of that. The list adds it. */
  convite?: Convite;
}>;

export const isAceito = ({ situacaoConvite }: Convite) => situacaoConvite === 'ACEITO';

/** It waits for the member's answer. */
export const isConvitePendente = (convite: Convite) => !isAceito(convite);

/** The invitation was accepted, and its term waits for the member's signature. */
export const isTermoPendente = (convite: Convite) =>
  isAceito(convite) && convite.situacaoTermo === 'ENVIADO';

/** What may wait for the member's answer. */
export type ConviteETermosEnum = 'CONVITE' | 'TERMO';

/** What the list of care lines is opened for: one invitation or term, or the choice among all. */
export interface AcaoProgramasSaude {
  type: ConviteETermosEnum;
  value: 'MODAL' | Convite;
}

type Acao = Maybe<ProgramaSaudeAcaoPossivelEnum>;

const JOINING: Acao[] = ['ADESAO', 'ADESAO_SEM_QUESTIONARIO', 'AGRADECIMENTO_INTERESSE', 'VIBO'];
const LEAVING: Acao[] = ['DESLIGAMENTO', 'DESLIGAMENTO_SEM_QUESTIONARIO'];

export const canJoin = (acaoPossivel: Acao) => JOINING.includes(acaoPossivel);
export const canLeave = (acaoPossivel: Acao) => LEAVING.includes(acaoPossivel);
