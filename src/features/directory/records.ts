import type { Maybe, Received } from '@/core/maybe';
import type { Endereco } from '@/core/util/contact';
import type { Cidade } from '@/forms/cities/cidades';

export type Especialidade = Received<{
  id: number;
  codigo?: number | string;
  descricao?: string;
  /** Only in a provider's own list: "E" a specialty, "A" an area of practice. */
  tipo?: string;
}>;

/** Forms begin with an entry of their own, code 0, that stands for any specialty. */
export const isChosen = (especialidade: Especialidade | undefined) =>
  especialidade !== undefined && especialidade.codigo !== 0;

/** Each is "SIM" where the provider holds the qualification. */
export type Qualidade =
  | 'icParticipNotivisa'
  | 'icPosGraduacao'
  | 'icResidencia'
  | 'icParticipQualissANS'
  | 'icDoutorado'
  | 'icQualidadeNacionalA'
  | 'icQualidadeNacionalG'
  | 'icMestrado'
  | 'icIso';

/** A professional or an establishment of the accredited network. */
export type Prestador = Received<
  {
    id: number | string;
    codigoPrestador?: string | number;
    codigoSingular?: string | number;
    /** The legal name. */
    nome?: string;
    nomeFantasia?: string;
    nomeOrdenacao?: string;
    tipoPrestador?: { codigo?: number; descricao?: string };
    crm?: string;
    ufCrm?: string;
    tipoRede?: number;
    /** Codes of the plans that it serves. */
    redes?: string[];
    cpfCnpj?: string;
    diretor?: string;
    observacao?: string;
    /** `registro` is the specialist's registration, the RQE. */
    prestadorEspecialidades?: {
      especialidade?: Especialidade;
      registro?: string;
      registro2?: string;
    }[];
    /** The services of addresses that list none of their own. */
    especialidades?: Especialidade[];
    enderecos?: Endereco[];
  } & { [Flag in Qualidade]?: string }
>;

/** `codigo` of a `tipoPrestador`; higher ones are establishments. */
export const PROFISSIONAL = 1;

/** The name by which lists show a provider. */
export const nomePrestador = ({ nomeOrdenacao, nomeFantasia, nome }: Prestador) =>
  nomeOrdenacao || nomeFantasia || nome || '';

type Ordenacao = 'proximidade' | 'nome';

/** What the member asked for, as the results are opened with it. */
export interface FiltroBuscaPrestador {
  cidade?: Cidade;
  /** Codes of provider types. */
  tipo?: number[];
  bairro?: string;
  especialidade?: Especialidade;
  nome?: string;
  buscaExata?: boolean;
  urgenciaEmergencia?: boolean;
  /** Only providers that serve `plano`. */
  filtroRede?: boolean;
  plano?: string;
  tipoOrdenacao?: Ordenacao;
  buscarCidadesProximas?: boolean;
  /** The number of a released guide: a search of its own. */
  evento?: string;
}

/** A search as the back end takes it. Texts are without accents. */
export type FiltroPesquisaPrestador = {
  /** IBGE code. */
  municipio?: number;
  tipoPrestador?: number[];
  bairro?: string;
  especialidade?: number;
  nomePrestador?: string;
  urgenciaEmergencia?: '1';
  plano?: string;
  tipoOrdenacao?: Ordenacao;
  latitude?: number;
  longitude?: number;
  buscarCidadesProximas?: boolean;
  buscaExata?: boolean;
};

/** A feature of a cooperative, named by its code. */
export type Cardapio = Received<{ nome?: string }>;

/**
 * What a feature is opened with to work for the cooperative of another city: it takes that city and
 * cooperative in place of the card's, and these codes in place of the member's rights.
 */
export interface AtendimentoOutraCidade {
  cidade: Cidade & { codigoSingular: string };
  cardapiosPermitidos?: Maybe<Cardapio[]>;
}
