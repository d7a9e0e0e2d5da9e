import type { Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { Especialidade, Prestador } from '@/features/directory';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';

export type TipoSolicitacaoAutorizacao = Received<{
  id: number | string;
  nome?: string;
  /** True: automated only. Null: automated, or by photo. False or absent: by photo only. */
  automatizado?: boolean;
}>;

/** The unit of the cooperative that serves a city, with its own switches and texts. */
export type SingularCidade = Received<{
  /** It takes guide releases for the city. */
  ok?: boolean;
  codigoSingular?: number | string;
  cardapios?: { nome?: string; ativado?: boolean }[];
  tiposSolicitacaoAutorizacao?: TipoSolicitacaoAutorizacao[];
  conselhos?: { conselho: string }[];
  textoApresentacaoLiberacaoGuia?: string;
  textoHorarioAtendimento?: string;
  instrucoesEnvioFoto?: string;
  mensagemQtdSolicitacoes?: string;
  mensagemSolicitacaoDuplicidade?: string;
}>;

/** A city that was located but is missing from the table has no `ibge`. */
export interface CidadeRealizacao {
  nome: string;
  uf: string;
  ibge?: number;
}

export type ProfissionalSolicitante = Received<{
  conselho?: string;
  conselhoUf?: string;
  conselhoNumero?: string;
  /** Absent until it was looked up or typed. */
  nome?: string;
  /** Both only for a professional whom the directory knows. */
  codigoPrestador?: number | string;
  singularPrestador?: number | string;
}>;

export type Procedimento = Received<{
  codigo?: number | string;
  descricao?: string;
  tabela?: number | string;
  qtdeSolicitada?: number;
  /** Absent or zero: no limit. */
  qtdeMaxima?: number | string;
  obrigarIndClinica?: boolean;
  /** Names of the documents that it needs. */
  documentos?: string[];
  /** Why this line of the guide could not be read. */
  erro?: string;
  /** Ours: the addresses of the photos on which it was read, also once the member has corrected it. */
  lidoEm?: string[];
}>;

/** What the back end read on a photo of the guide. */
export type LeituraGuia = Received<{
  texto?: string;
  procedimentos?: Procedimento[];
  /** Under this reference it keeps the photo. */
  anexo?: string;
  arquivoValido?: boolean;
}>;

/** `uploaded`: it has been read, and the back end keeps it. */
export interface FotoGuia extends ArquivoAnexo {
  ocr?: LeituraGuia;
}

export interface FiltroLocal {
  cidade?: CidadeRealizacao;
  especialidade?: Especialidade;
  nome?: string;
  bairro?: string;
}

/** Where the member can be reached about one request. Their record stays as it is. */
export interface Contato {
  celular: string;
  email: string;
}

/** A request in the making: the one draft that all steps read and write. */
export interface DadosNovaLiberacao {
  cartao?: Cartao;
  cidade?: CidadeRealizacao;
  singular?: SingularCidade;
  tipoSolicitacao?: TipoSolicitacaoAutorizacao;
  /** False: the request goes by photo, and the cooperative types the procedures. */
  automatizado?: boolean;
  solicitante?: ProfissionalSolicitante;
  localRealizacao?: Prestador;
  filtro?: FiltroLocal;
  /** Of the guide itself, for the units that read it. */
  fotosGuia?: FotoGuia[];
  /** All other attachments. */
  fotos?: FotoGuia[];
  procedimentos?: Procedimento[];
  indicacaoClinica?: string;
  contato?: Contato;
  /** What the member has corrected in it. The rest is their own, as it was when they sent it. */
  contatoCorrigido?: Partial<Contato>;
}
