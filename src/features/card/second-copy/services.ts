import { apiClient, newIn, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { segundasVias } from '../topics';

export const TipoEntrega = { ENDERECO: 1, RETIRADA: 2 } as const;

/** The type of a request's tag, by its `situacao`. */
export const situacaoCores: Partial<Record<number, string>> = {
  0: 'yellow',
  1: 'green',
  2: 'lightLimeGreen2',
  3: 'orange',
  4: 'pink',
};

/** A request that was made. */
export type Pedido = Received<{
  beneficiarioCartao?: string;
  situacao?: number;
  situacaoDesc?: string;
  dataInclusao?: string | number;
  dataRetirada?: string | number;
  protocolo?: string;
  formaEntrega?: string;
  unidadeAtendimento?: { nome?: string };
  respostaBeneficiario?: string;
}>;

export type Motivo = Received<{
  id: number;
  descricao?: string;
  /** The fee in reais. It goes with the request also where it is waived. */
  valor?: number;
  isentaCobranca?: boolean;
  solicitaAnexo?: boolean;
  /** The documents to send; `contents` is the photo of one, in base64. */
  anexos?: { id: number; descricao?: string; contents?: string; fileName?: string }[];
}>;

export type FormaEntrega = Received<{
  id: number;
  descricao?: string;
  tipoEntrega?: number;
  /** Days. */
  prazoEntrega?: number;
}>;

export type UnidadeAtendimento = Received<{
  id: number;
  nome?: string;
  endereco?: string;
  telefone?: string;
}>;

export type EnderecoCadastrado = Received<{
  /** The street. */
  endereco?: string;
  numero?: string;
  bairro?: string;
  municipio?: string;
  estado?: string;
}>;

export type ConfigSegundaVia = Received<{
  motivos?: Motivo[];
  formasEntrega?: FormaEntrega[];
  unidadesAtendimento?: UnidadeAtendimento[];
  endereco?: EnderecoCadastrado;
  /** The cooperative tells the member from which day the card can be collected. */
  singularEnviaDataRetiradaCartao?: boolean;
}>;

export interface NovoPedido extends Pick<Motivo, 'valor' | 'anexos'> {
  beneficiarioCartao: string;
  idMotivo: number;
  idFormaEntrega: number;
  contrato: Maybe<string>;
  familia: Maybe<string>;
  endereco?: EnderecoCadastrado;
  idUnidadeAtendimento?: number;
}

const SEGUNDA_VIA = '/beneficiario/app/v1/cartoes/segundavia';

export const getConfig = service(`${SEGUNDA_VIA}/config`, (url) =>
  apiClient.get<ConfigSegundaVia>(url),
);

export const getListSegundaViaCartao = service(SEGUNDA_VIA, (url) => apiClient.list<Pedido>(url));

/** The card has a request that is still open. The screen has its own words for that. */
export const isAlreadyPending = (code: string) => code === 'CVT-15';

/** The requests, each with what the answer to it would have said. */
async function getAnswers() {
  const list = await getListSegundaViaCartao();
  if (!list.ok) return list;
  return success(
    list.data.map(({ protocolo, beneficiarioCartao }) => ({
      id: protocolo,
      beneficiarioCartao,
      mensagemProtocolo: protocolo && `Protocolo: ${protocolo}`,
    })),
  );
}

export const postEnviarSolicitacao = service(
  SEGUNDA_VIA,
  (url, data: NovoPedido) =>
    apiClient.post<{ mensagemProtocolo?: string }>(url, {
      data,
      ifEmpty: {},
      ifLost: newIn(getAnswers, (row) => row.beneficiarioCartao === data.beneficiarioCartao),
      // Photos that were taken anew make no other request.
      same: { ...data, anexos: undefined },
      hideSupport: isAlreadyPending,
      hideToast: isAlreadyPending,
    }),
  { changes: segundasVias },
);
