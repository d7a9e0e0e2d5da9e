import { joined } from '@/core/format';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { theOnly } from '@/core/util/lists';
import { cadastros, type DocumentoComFotos } from '@/features/requests';
import { createDraft, type Each } from '@/forms/draft';
import {
  type ConfigSegundaVia,
  type EnderecoCadastrado,
  type FormaEntrega,
  getConfig,
  type Motivo,
  type NovoPedido,
  TipoEntrega,
  type UnidadeAtendimento,
} from './services';

/** Where the new card goes: to the member's address or to a unit, never to both. */
export interface Destination {
  endereco?: EnderecoCadastrado;
  unidade?: UnidadeAtendimento;
}

/** The photo of a document, as it is sent. */
export interface Foto {
  id: number;
  contents: string;
  fileName?: string;
}

/** What is asked for, by what the cooperative offers today. */
export interface Solicitacao extends Destination {
  cartao: Cartao;
  motivo: Motivo;
  formaEntrega: FormaEntrega;
  singularEnviaDataRetiradaCartao: Maybe<boolean>;
}

export interface Escolhas {
  idMotivo?: number;
  idFormaEntrega?: number;
  idUnidadeAtendimento?: number;
}

/** What the member has entered so far. */
interface Entered {
  escolhas: Escolhas;
  /** Missing until the form was filled in. */
  cartao?: Cartao;
  /** By the cards: the documents of one person never go along with another's request. */
  documentos: Each<DocumentoComFotos[]>;
  /** Of the documents that the reason asked for, once they were read. */
  fotos?: Foto[];
}

export const NOTHING_ENTERED: Entered = { escolhas: {}, documentos: {} };
export const [SegundaViaDraft, useSegundaVia] = createDraft<Entered>();

/**
 * What may be chosen from; `given` by the screen before. It holds the member's address, which may be
 * changed on the way that leads there from here.
 */
export const useConfig = (given?: ConfigSegundaVia) =>
  useLoad(getConfig, [], { of: cadastros, given, isShared: true });

export const isSentHome = (forma?: FormaEntrega) => forma?.tipoEntrega === TipoEntrega.ENDERECO;

export const isCollected = (forma?: FormaEntrega) => forma?.tipoEntrega === TipoEntrega.RETIRADA;

const UNIT_NAME_LENGTH = 25;

const cut = ({ nome }: UnidadeAtendimento) => nome?.slice(0, UNIT_NAME_LENGTH);

/** Their names are cut, unless several would read alike then. */
export const unitsOf = ({ unidadesAtendimento: units }: ConfigSegundaVia) =>
  units?.map((unit) => ({
    ...unit,
    nome: theOnly(units, (each) => cut(each) === cut(unit)) ? cut(unit) : unit.nome,
  }));

export const inOneLine = ({ endereco, numero, bairro, municipio, estado }: EnderecoCadastrado) =>
  joined(' - ', joined(', ', endereco, numero, bairro, municipio), estado);

/** The member's address; one without any text is none. */
const homeOf = ({ endereco }: ConfigSegundaVia) =>
  endereco && inOneLine(endereco) ? endereco : undefined;

/** The records behind the choices. A unit that was chosen earlier doesn't count for a delivery home. */
export function recordsOf(config: ConfigSegundaVia, escolhas: Escolhas) {
  const formaEntrega = config.formasEntrega?.find(({ id }) => id === escolhas.idFormaEntrega);
  const unidade = unitsOf(config)?.find(({ id }) => id === escolhas.idUnidadeAtendimento);
  const destination: Destination = isSentHome(formaEntrega)
    ? { endereco: homeOf(config) }
    : { unidade };
  const motivo = config.motivos?.find(({ id }) => id === escolhas.idMotivo);
  return { motivo, formaEntrega, ...destination };
}

/** Nothing once one of the choices is not offered any more. */
export function solicitacaoOf(
  config: ConfigSegundaVia,
  { escolhas, cartao, fotos }: Entered,
): Solicitacao | undefined {
  const { motivo, formaEntrega, endereco, unidade } = recordsOf(config, escolhas);
  if (!cartao || !motivo || !formaEntrega) return undefined;
  if (isSentHome(formaEntrega) && !endereco) return undefined;
  if (isCollected(formaEntrega) && !unidade) return undefined;

  const anexos = motivo.anexos?.map((each) => ({
    ...each,
    ...fotos?.find(({ id }) => id === each.id),
  }));
  return {
    cartao,
    motivo: { ...motivo, anexos: anexos ?? motivo.anexos },
    formaEntrega,
    endereco,
    unidade,
    singularEnviaDataRetiradaCartao: config.singularEnviaDataRetiradaCartao,
  };
}

/** A document may be asked for only once the photos were taken. */
export const lacksFoto = ({ solicitaAnexo, anexos }: Motivo) =>
  solicitaAnexo === true && anexos?.some(({ contents }) => !contents) === true;

export const toPedido = ({
  cartao,
  motivo,
  formaEntrega,
  endereco,
  unidade,
}: Solicitacao): NovoPedido => ({
  beneficiarioCartao: cartao.numero,
  idMotivo: motivo.id,
  idFormaEntrega: formaEntrega.id,
  contrato: cartao.contrato,
  familia: cartao.familia,
  valor: motivo.valor,
  anexos: motivo.anexos,
  ...(isSentHome(formaEntrega) ? { endereco } : { idUnidadeAtendimento: unidade?.id }),
});

/** What the member may expect once the request is taken. */
export function nextStep({ formaEntrega, unidade, singularEnviaDataRetiradaCartao }: Solicitacao) {
  if (isCollected(formaEntrega) && singularEnviaDataRetiradaCartao) {
    return 'Agora é só aguardar, será informado uma data disponível para retirada do novo cartão no endereço informado. Para receber notificação da solicitação, certifique-se que em configurações, a notificação de cartão esteja ativada.';
  }
  const { prazoEntrega } = formaEntrega;
  const when = prazoEntrega == null ? '' : `dentro de ${prazoEntrega} dias `;
  const where = isCollected(formaEntrega) && unidade?.nome ? ` da ${unidade.nome}` : '';
  return `Agora é só aguardar, ${when}o novo cartão chegará ao endereço${where}`;
}
