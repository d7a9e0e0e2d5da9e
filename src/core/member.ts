import { capitalizeString } from '@/core/format';
import type { Maybe, Received } from '@/core/maybe';

/** The signed-in member, as the cooperative's back end describes them. Features add what they read. */
export type Usuario = Received<{
  id: number;
  nome: string;
  nomeSocial?: string;
  email: string;
  cpf: string;
  /** The member's own card: 17 digits, the first four name the cooperative. */
  cartao?: string;
  celular?: string;
  /** Phone and e-mail with a part hidden, as the cooperative holds them. */
  celularMascara?: string;
  emailMascara?: string;
  situacao?: string;
  situacaoCadastroDocumento?: string;
  bloqueadoPorTentativasPositivacao?: boolean;
  beneficiarioPilotoPositivacao?: boolean;
  respFinanceiro?: boolean;
  contratoCancelado?: boolean;
  deveExibirModalInadimplencia?: boolean;
  boletosInadimplentes?: BoletoInadimplente[];
}>;

export type BoletoInadimplente = Received<{
  doc?: number | string;
  /** The month, as it is to be shown. */
  competencia?: string;
  valor?: number;
}>;

/** The local cooperative and the settings it chose for its members. */
export type Singular = Received<{
  codigo: string;
  nome: string;
  uf?: string;
  dicas?: string[];
  logo?: string;
  logoArquivo?: string;
  urlJitsiAberturaApp?: string;
  urlPoliticaPrivacidade?: string;
  urlTermoUsoBoletoEletronico?: string;
  /** Members may choose to take part in the pilot of the facial check-in. */
  permitirBeneficiarioPilotoPositivacao?: boolean;
  verificacaoReconhecimentoFacial?: boolean;
  verificacaoEmailOperadora?: boolean;
  verificacaoPorSMS?: boolean;
  /** Markup: how to take a photo that can be read. */
  instrucoesEnvioFoto?: string;
  /** Its own names and explanations for the situations of authorizations. */
  situacaoAutorizacao?: { situacao: number | string; situacaoDesc?: string; textoAjuda?: string }[];
  textoPadraoGuiaNegada?: string;
  falhaValidacaoDadosOperadora?: string;
  celularInformadoDivergente?: string;
  emailInformadoDivergente?: string;
  /** The cities it serves. */
  cidades?: { codigoIbge: number; nome?: string; uf?: string }[];
  /** Its own place: latitude and longitude, in one text. */
  coordenadas?: string;
  /** Plan networks, each with the states it covers. */
  redes?: { nome: string; abrangencia?: string[] }[];
  telefonesSos?: { titulo: string; telefone?: string; tipo: string }[];
  configChatbot?: {
    mensagemApresentacao?: string;
    imagemTelaInicial?: string;
    exibirSelecaoBeneficiario?: boolean;
    /** Presents the assistant in the chat itself. */
    imagemApresentacao?: string;
    /** Whether a file may be sent there goes by its ending: one of these. */
    validarExtensao?: boolean;
    extensoesValidas?: string[];
  };
  interfaceClubeVantagem?: string;
  exibeModalTitularCartDepend?: boolean;
  /** A holder acts on the own card alone; so do the others by the second. */
  titularNaoVisualizaCartoesDependentes?: boolean;
  titularNaoPermitiDependentesVeremCartoes?: boolean;
  qtdDiasExibirModalApp?: number;
  qtdVezesNaoExbirModalApp?: number;
  textoModalTitularCartDepend?: string;
  habilitarPeriodoTrocaSenha?: boolean;
  avisarUsuarioTrocarSenha?: boolean;
  mensagemAvisoUsuarioTrocaSenha?: string;
  mensagemAvisoInadimplente?: string;
  /** Stands above the pending bills. */
  mensagemInterfaceBoleto?: string;
  /** Explains why a detailed invoice doesn't lead to somebody's use of the plan. */
  textoPermiteVisualizarDetalheBoleto?: string;
  codigoANS?: string | number;
  guiaMedico?: { camposObrigatorios?: RegraGuiaMedico[] };
  tipoOrdenacaoGuiaMedico?: 'proximidade' | 'nome';
  /** "SEMESTRAL": its usage statements cover the `semestres`. Otherwise they cover a month. */
  tipoExtratoUtilizacao?: string;
  semestres?: SemestreExtrato[];
  /** The regulator's phone service. */
  disqueAns?: string;
  /** Its own pages for the national directory and for the providers that were replaced. */
  guiaMedicoNacional?: string;
  urlSubstituicoes?: string;
  /** Cards may be shared with people who have no access to the app. */
  permiteCompartilharCartaoUsuarioExterno?: boolean;
  /** Markup: its rules for reimbursements, and what is to be attached to a request. */
  configReembolso?: { textoRegrasCooperativa?: string; textoDocumentacaoNecessaria?: string };
}>;

/** A semester that has a usage statement. Its bounds go back to the back end as they came. */
export type SemestreExtrato = Received<{
  numero: number;
  ano: number;
  competenciaInicial?: string;
  competenciaFinal?: string;
}>;

/** The fields that a search of the directory must fill, for one type of provider. */
export type RegraGuiaMedico = Received<{
  opcao?: string;
  bairro?: boolean;
  especialidade?: boolean;
  nome?: boolean;
}>;

export type Cartao = Received<{
  numero: string;
  nome: string;
  nomeSocial?: string;
  sexo?: string;
  titular?: boolean;
  adicional?: boolean;
  dependenciaDesc?: string;
  /** "VELTRINA" selects the second card layout. */
  tipoCartao?: string;
  cooperado?: boolean;
  lowcost?: boolean;
  bloqueado?: boolean;
  qrcode?: string;
  /** Only where the card has a photo. */
  foto?: string;
  /** Code of the card's cooperative. */
  corvia?: string;
  contrato?: string;
  /** "BOLETO", "DEBITO_CONTA" or "DESCONTO_FOLHA". */
  formaPagamento?: string;
  familia?: string;
  plano?: string;
  tipoContratante?: number;
  contratacao?: number | string;
  contratacaoDesc?: string;
  acomodacaoDesc?: string;
  validade?: string;
  regulamentadoDesc?: string;
  rede?: string;
  /** Codes of the cities that the plan is limited to. */
  cidades?: (string | number)[];
  tipoRedeDesc?: string;
  abrangencia?: string;
  abrangenciaDesc?: string;
  local?: string;
  segmentacaoDesc?: string;
  nascimento?: string;
  vigencia?: string;
  cpt?: string;
  via?: number | string;
  contratante?: string;
  corviaContratadaNome?: string;
  regOperadoraANScontratada?: string;
  regOperadoraANS?: string;
  areaAtuacao?: string;
  /** What is not covered yet, and from which day it is. */
  carencias?: { cobertura: string; dataCarencia?: string }[];
  obs?: string;
  codProdutoANS?: string;
  cns?: string;
  urlLogo?: string;
  arquivoLogo?: string;
  singular?: {
    nomeSingular?: string;
    textoVersoCartao?: string;
    siteOuvidoria?: string;
    telefoneOuvidoria?: string;
    telefoneAtendimentoLabel?: string;
    telefoneAtendimento?: string;
    telefoneAtendimento2?: string;
    telefoneDeficientesAuditivos?: string;
  };
}>;

export type Configuracao = Received<{
  configuracao: string;
  /** Some cooperatives send the text "true" or "false". */
  valor: boolean | string;
  descricao?: string;
}>;

export type ServicoExterno = Received<{
  id: number;
  titulo: string;
  url: string;
  menu?: string;
  abrirApp?: boolean;
  recarregamentoDisponivel?: boolean;
  chaveIdentificacao?: string;
}>;

export type Banner = Received<{
  id?: number;
  /** What `idExterno` is the id of. Without a kind that says so, `funcionalidade` names a page. */
  tipo?: string;
  idExterno?: number;
  funcionalidade?: string;
  titulo?: string;
  descricaoClassificacao?: string;
  mensagem?: string;
  foto?: string;
  /** Only on the one that the app adds. */
  fixo?: boolean;
}>;

/** The member record. Every part is absent while nobody is signed in. */
export type Beneficiario = Received<{
  usuario?: Usuario;
  singular?: Singular;
  cartoes?: Cartao[];
  configuracoesBeneficiario?: Configuracao[];
  servicosExternos?: ServicoExterno[];
  banners?: Banner[];
  /** The channels by which the cooperative reminds of an appointment. */
  lembretesAgendaMedica?: { nome?: string; descricao?: string }[];
  /** True for a visitor, who registered without a card. */
  visitante?: boolean;
}>;

/** One of the contracts that a login may act for; `id` is that member's `usuario.id`. */
export type Contrato = Received<{
  id: number;
  nomePlano: string;
  contrato: string;
  principal: boolean;
  nomesVinculados?: string[];
}>;

/** How the app calls a person: by the social name, where there is one. */
export const nameOf = (person: Maybe<Received<{ nome?: string; nomeSocial?: string }>>) =>
  capitalizeString(person?.nomeSocial || person?.nome);
