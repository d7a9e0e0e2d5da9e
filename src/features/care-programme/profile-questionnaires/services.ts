import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import type {
  EnvioQuestionario,
  Pergunta,
  RespostaSalva,
  RetornoEnvio,
} from '../questions/records';
import { perfisSaude } from './topics';

const URL = 'beneficiario/app/v1/questionarios-perfil-saude';

export type QuestionarioPerfilSaude = Received<{
  id: number;
  nome?: string;
  /** Its title in the app; where it is empty, `nome` is. */
  mensagemAplicativo?: string;
  respondido?: boolean;
  perguntas?: Pergunta[];
  respostas?: RespostaSalva[];
  idAplicacaoPessoa?: number;
  idAplicacaoConteudo?: number;
}>;

export const getQuestionarioPerfilSaude = service(URL, (url) =>
  apiClient.page<QuestionarioPerfilSaude>(url),
);

/** The last answers count, so they may arrive twice. */
export const postEnviarRespostasPerfilSaude = service(
  `${URL}/responder`,
  (url, data: EnvioQuestionario) =>
    apiClient.post<RetornoEnvio>(url, { data, hideSupport: true, ifEmpty: {}, ifLost: 'again' }),
  { changes: perfisSaude },
);
