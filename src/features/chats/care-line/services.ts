import { addressOf, apiClient, isDenied, saysOk, seenIn, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import type {
  AssuntoChat,
  LinhaCuidadoChat,
  MensagemHistorico,
  OpcoesAtendimento,
  UltimoAtendimento,
} from './records';

type Linha = LinhaCuidadoChat['id'];
type Assunto = AssuntoChat['valor'];

const CHAT = '/zelora/app/v3/chat';

export const getOpcoesAtendimento = service(`${CHAT}/opcoes-atendimento`, (url) =>
  apiClient.get<OpcoesAtendimento>(url),
);

/**
 * The latest conversation of a care line. Without one, an empty record: some services say so by a
 * refusal. One in trouble says nothing, nor does a token that is refused.
 */
export const getUltimoAtendimento = service(
  `${CHAT}/ultimoAtendimento/{idProgramaSaude}`,
  async (url, idProgramaSaude: Linha) => {
    const ultimo = await apiClient.get<UltimoAtendimento>(
      { url, vars: { idProgramaSaude } },
      { ifEmpty: {}, quiet: true },
    );
    const isNone = !ultimo.ok && isDenied(ultimo.error) && ultimo.error.status !== 401;
    return isNone ? success<UltimoAtendimento>({}) : ultimo;
  },
);

export const isAberto = ({ codigo, situacao }: UltimoAtendimento) =>
  Boolean(codigo) && ['ABERTO', 'EM_ATENDIMENTO'].includes(situacao ?? '');

type Abertura = Received<{
  ok?: boolean;
  codigo?: string;
  /** Its answer was lost: nobody has said which of the messages arrived. */
  isFound?: boolean;
}>;

/** Opens a conversation with the messages that have waited for it. */
export const openChat = service(
  CHAT,
  (url, idProgramaSaude: Linha, assunto: Assunto, mensagens: string[]) =>
    apiClient.post<Abertura>(url, {
      data: { idProgramaSaude, assunto, mensagens: mensagens.map((mensagem) => ({ mensagem })) },
      expects: (abertura) => saysOk(abertura) && abertura.codigo,
      ifLost: seenIn(
        () => getUltimoAtendimento(idProgramaSaude),
        (ultimo) =>
          isAberto(ultimo) &&
          (ultimo.assunto ?? null) === assunto && {
            ok: true,
            codigo: ultimo.codigo,
            isFound: true,
          },
      ),
      // With another message more it would open the same conversation.
      same: [idProgramaSaude, assunto],
    }),
);

const PAGE_SIZE = 20;

/** All that was written about a subject, in whichever conversation: the newest first. */
export const getChatHistory = service(
  `${CHAT}/historico/mensagens`,
  (url, idProgramaSaude: Linha, assunto: Assunto, page: number) =>
    apiClient.page<MensagemHistorico>(url, {
      method: 'POST',
      data: { page, pageSize: PAGE_SIZE, filters: { assunto, idProgramaSaude } },
    }),
);

export const getChatAttachmentUrl = (id: number | string) =>
  addressOf(`/zelora/private/v3/adm/chat/download?idChatMensagemAnexo=${encodeURIComponent(id)}`);
