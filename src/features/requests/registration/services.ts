import { digitsOf } from '@/core/format';
import {
  apiClient,
  keepAsker,
  newIn,
  type Outcome,
  type Reporting,
  refreshTokenExpirado,
  saysYes,
  seenIn,
  service,
  success,
  TIMEOUT,
} from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { type Beneficiario, getBeneficiario, whileMemberStays, withRecord } from '@/core/session';
import { type ArquivoEnvio, postAnexo, type Sent } from '@/forms/attachments/postAnexo';
import { files } from '@/platform/files';
import {
  CARTAO_DESBLOQUEADO,
  type DadosCadastro,
  type RespostaAlteracaoCadastral,
  SituacaoAlteracaoCadastral as Situacao,
} from './records';
import { cadastros } from './topics';
import type { ValoresCadastro, ValoresEndereco } from './values';

const ALTERACAO = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';

/** The account holder and the dependants whom the member may act for. */
export const getBeneficiarios = service(ALTERACAO, (url, reporting?: Reporting) =>
  apiClient.list<DadosCadastro>(url, reporting),
);

const numberOf = ({ atendimento, solicitacaoAnalise }: DadosCadastro) =>
  solicitacaoAnalise?.idSolicitacao ?? atendimento;

/** A request as the answer to it describes it. */
function answerTo(record: DadosCadastro) {
  const { numero, atendimento, situacao, situacaoDesc, solicitacaoAnalise } = record;
  const protocolo = solicitacaoAnalise?.protocolo || atendimento;
  return {
    // Where no number tells it from others, a person has one at a time.
    id: numberOf(record) || numero,
    situacao,
    situacaoDesc,
    solicitacaoAnalise,
    mensagemProtocolo: protocolo ? `Protocolo: ${protocolo}` : undefined,
    acessarCadastro: true,
  };
}

const isWaiting = ({ situacao }: DadosCadastro) =>
  situacao === Situacao.AGUARDANDO_APROVACAO || situacao === Situacao.ALTERACAO_EM_ANALISE;

/** What is answered to a change that opens a card. */
const ifUnblocked = (cartao: Maybe<string>) => (member: Beneficiario) => {
  const card = member.cartoes?.find(({ numero }) => numero === cartao);
  return card && !card.bloqueado && { situacao: CARTAO_DESBLOQUEADO };
};

/** What a change has led to where its answer was lost: a request, or an open card. */
const newRequest = (cartao: Maybe<string>, unblocks?: Maybe<boolean>) =>
  newIn<RespostaAlteracaoCadastral & { id?: Maybe<string | number> }>(
    async () => {
      const [list, member] = await Promise.all([
        getBeneficiarios(),
        unblocks ? getBeneficiario() : undefined,
      ]);
      const unblocked = member?.ok && ifUnblocked(cartao)(member.data);
      if (unblocked) return success([{ id: 'cartao', ...unblocked }]);
      if (!list.ok) return list;
      const own = list.data.filter(({ numero }) => numero === cartao);
      // The register may have approved it at once. Then only its number tells that it is new.
      return success(own.filter((each) => numberOf(each) || isWaiting(each)).map(answerTo));
    },
    () => true,
  );

/** Where the register of the cooperative is out of order, it says so, and support can't help. */
export const isRegisterDown = (code: string) => code === 'INT-1';

/** A refusal comes as a success of the connection, with its reason. */
const orRefusal = (otherwise: string) => ({
  expects: (answer: RespostaAlteracaoCadastral) =>
    typeof answer === 'object' && !saysYes(answer.erro),
  refusal: ({ situacaoDesc }: RespostaAlteracaoCadastral) => situacaoDesc || otherwise,
});

export const CHANGE_FAILED = 'Não foi possível solicitar a alteração, tente novamente.';
export const CORRECTION_FAILED = 'Não foi possível solicitar a correção, tente novamente.';
export const DOCUMENTS_FAILED = 'Não foi possível enviar os documentos, tente novamente.';
export const CONFIRMATION_FAILED = 'Não foi possível confirmar os seus dados, tente novamente.';

/** `desbloqueioCartao` is left out where no card is to be unblocked. */
export type Alteracao = Omit<Partial<ValoresCadastro>, 'desbloqueioCartao'> & {
  desbloqueioCartao?: boolean;
};

/** The register writes days as "YYYYMMDD". */
const asSent = (values: Alteracao) =>
  values.nascimento ? { ...values, nascimento: digitsOf(values.nascimento) } : values;

/** The card's state is part of the member's record. */
const withCard = <T>(unblocks: Maybe<boolean>, change: Promise<Outcome<T>>) =>
  unblocks ? withRecord(change) : change;

export const salvarDados = service(
  ALTERACAO,
  (url, values: Alteracao) =>
    withCard(
      values.desbloqueioCartao,
      apiClient.put<RespostaAlteracaoCadastral>(url, {
        ...orRefusal(CHANGE_FAILED),
        data: asSent(values),
        hideSupport: isRegisterDown,
        ifLost: newRequest(values.numero, values.desbloqueioCartao),
      }),
    ),
  { changes: cadastros },
);

/** Sends what the cooperative's staff asked to have corrected. The documents may follow. */
export const salvarDadosCorrecao = service(
  `${ALTERACAO}/{idSolicitacao}`,
  (url, values: Alteracao, idSolicitacao: number) =>
    apiClient.put<RespostaAlteracaoCadastral>(
      { url, vars: { idSolicitacao } },
      {
        ...orRefusal(CORRECTION_FAILED),
        data: asSent(values),
        ifEmpty: {},
        ifLost: 'again',
      },
    ),
);

/** A request's photos are listed nowhere, but the last one sets it going, and dates it anew. */
const setGoing = (idSolicitacao: number) =>
  newIn<RespostaAlteracaoCadastral & { id: string }>(
    async () => {
      const list = await getBeneficiarios();
      if (!list.ok) return list;
      const requests = list.data.filter(
        (each) => each.solicitacaoAnalise?.idSolicitacao === idSolicitacao && isWaiting(each),
      );
      return success(
        requests.map((each) => ({
          ...answerTo(each),
          id: `${each.situacao} ${each.solicitacaoAnalise?.dataAtualizacao || each.dataAtualizacao}`,
        })),
      );
    },
    () => true,
  );

/** Sends a photo of what proves a change. The last one is answered with what became of the request. */
export const enviarAnexo = service(
  `${ALTERACAO}/{idSolicitacao}/envio-anexo`,
  (
    url,
    idSolicitacao: number,
    foto: ArquivoEnvio,
    isLast: boolean,
    documentos: (number | string)[],
    onUploadProgress?: (sent: Sent) => void,
  ) =>
    postAnexo<RespostaAlteracaoCadastral>({ url, vars: { idSolicitacao } }, foto, isLast, {
      ...(isLast && orRefusal(DOCUMENTS_FAILED)),
      fields: [
        ['idAnexo', String(idSolicitacao)],
        ...(isLast ? documentos : []).map((id): [string, string] => ['documentos[]', String(id)]),
      ],
      clientConfig: { onUploadProgress },
      ifLost: isLast ? setGoing(idSolicitacao) : 'unknown',
      ifUnknown: 'Não sabemos se a foto chegou. Você pode enviá-la novamente.',
    }),
);

const ADDRESS_PARTS = [
  ...(['id', 'cep', 'tipoEndereco', 'endereco', 'numero', 'bairro', 'complemento'] as const),
  ...(['municipio', 'estado', 'codigoIbge', 'telefone'] as const),
];

type Part = readonly [name: string, value: unknown];

const addressParts = (address: ValoresEndereco, index: number) =>
  ADDRESS_PARTS.map((key): Part => [`enderecos[${index}].${key}`, address[key]]);

/** The texts of a form, in the order of the values. What is null isn't sent: it would be a word. */
function partsOf({ desbloqueioCartao, titular, ...values }: Alteracao) {
  const parts = Object.entries(asSent(values)).flatMap(([key, value]): Part[] =>
    key === 'enderecos' ? (values.enderecos ?? []).flatMap(addressParts) : [[key, value]],
  );
  return parts
    .filter(([, value]) => value != null)
    .map(([name, value]) => [name, String(value)] as const);
}

/**
 * A token that has run out would be refused only after all photos were sent. Whoever is signed out
 * by that sends nothing, and has been told why.
 */
async function renewAhead() {
  const dropForFormer = whileMemberStays();
  // What hinders the renewal hinders the call too, which tells.
  await refreshTokenExpirado().catch(() => {});
  dropForFormer();
}

/** A changed detail, with a photo of the document that proves it. */
export interface AnexoAlteracao {
  campo: string;
  documento: string;
  file: ArquivoEnvio;
}

/** Changes the register at once. */
export const salvarDadosAnexoIntegracao = service(
  `${ALTERACAO}/automatizado`,
  async (
    url,
    values: Alteracao,
    anexos: AnexoAlteracao[],
    onUploadProgress?: (sent: Sent) => void,
  ) => {
    const ask = keepAsker();
    await renewAhead();
    const texts = partsOf(values);
    const data = new FormData();
    for (const [name, value] of texts) data.append(name, value);
    for (const [index, { campo, documento, file }] of anexos.entries()) {
      data.append(`camposAnexos[${index}].campo`, campo);
      data.append(`camposAnexos[${index}].documento`, documento);
      data.append(`camposAnexos[${index}].file`, await files.forUpload(file));
    }
    return ask(() =>
      apiClient.post<RespostaAlteracaoCadastral>(url, {
        ...orRefusal(CHANGE_FAILED),
        data,
        hideSupport: isRegisterDown,
        ifLost: newRequest(values.numero),
        same: [texts, anexos.map(({ campo, file }) => [campo, file.uri])],
        clientConfig: { ...(anexos.length === 0 && { timeout: TIMEOUT }), onUploadProgress },
      }),
    );
  },
  { changes: cadastros },
);

type Atendimento = string | number;

const isRejected = ({ situacao }: DadosCadastro) => situacao === Situacao.ALTERACAO_REPROVADA;
const isCancelled = ({ situacao }: DadosCadastro) => situacao === Situacao.ALTERACAO_CANCELADA;

/** Sends documents anew for a change that was rejected because of them. */
export const reenviarAnexoIntegracao = service(
  `${ALTERACAO}/automatizado/anexos`,
  async (
    url,
    atendimento: Atendimento,
    fotos: ArquivoEnvio[],
    onUploadProgress?: (sent: Sent) => void,
  ) => {
    const ask = keepAsker();
    await renewAhead();
    const data = new FormData();
    data.append('atendimento', String(atendimento));
    for (const [index, foto] of fotos.entries())
      data.append(`arquivos[${index}]`, await files.forUpload(foto));
    return ask(() =>
      apiClient.post<Pick<RespostaAlteracaoCadastral, 'obs'>>(url, {
        data,
        ifLost: seenIn(getBeneficiarios, (list) =>
          list.some((each) => each.atendimento === atendimento && !isRejected(each))
            ? {}
            : undefined,
        ),
        same: [atendimento, fotos.map(({ uri }) => uri)],
        clientConfig: { onUploadProgress },
      }),
    );
  },
  { changes: cadastros },
);

/** Resolves to a yes where the request stands no longer. */
const ifGone = (isMeant: (record: DadosCadastro) => boolean) =>
  seenIn(
    getBeneficiarios,
    (list) => !list.some((each) => isMeant(each) && !isCancelled(each)) && {},
  );

/** Cancels a request that no staff examine. */
export const cancelarSolicitacao = service(
  '/beneficiario/app/v1/beneficiarios/{cartao}/cancelar-alteracao-cadastral',
  (url, cartao: string, atendimento: Atendimento) =>
    apiClient.post(
      { url, vars: { cartao } },
      {
        data: { atendimento },
        expects: 'nothing',
        ifLost: ifGone((each) => each.atendimento === atendimento),
      },
    ),
  { changes: cadastros },
);

export const cancelarSolicitacaoAnalise = service(
  `${ALTERACAO}/{solicitacao}/cancelamento`,
  (url, solicitacao: number) =>
    apiClient.post(
      { url, vars: { solicitacao } },
      {
        expects: 'nothing',
        ifLost: ifGone((each) => each.solicitacaoAnalise?.idSolicitacao === solicitacao),
      },
    ),
  { changes: cadastros },
);

/** The registered data still hold; for some, a card is unblocked by saying so. */
export const validarCadastro = service(
  '/beneficiario/app/v2/beneficiarios/{cartao}/verificacao-cadastral',
  (url, cartao: string, desbloqueioCartao?: boolean) =>
    withCard(
      desbloqueioCartao,
      apiClient.post<RespostaAlteracaoCadastral>(
        { url, vars: { cartao } },
        {
          ...orRefusal(CONFIRMATION_FAILED),
          data: { desbloqueioCartao: desbloqueioCartao === true },
          // Whether a card was unblocked by it has to be said.
          ...(!desbloqueioCartao && { ifEmpty: {} }),
          ifLost: desbloqueioCartao ? seenIn(getBeneficiario, ifUnblocked(cartao)) : 'again',
        },
      ),
    ),
  { changes: cadastros },
);
