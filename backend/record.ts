/** The member record as the app reads it, whole: cooperative, cards and services included. */
export interface MemberRecord {
  visitante: boolean;
  usuario: Usuario;
  singular: Singular;
  cartoes: Cartao[];
  configuracoesBeneficiario: Configuracao[];
  servicosExternos: ServicoExterno[];
  banners: Banner[];
  lembretesAgendaMedica: { nome: string; descricao: string }[];
}

export interface Usuario {
  id: number;
  nome: string;
  email: string;
  cpf: string;
  cartao: string;
  celular: string;
  situacao: string;
  situacaoCadastroDocumento: string;
  bloqueadoPorTentativasPositivacao: boolean;
  celularMascara: string;
  emailMascara: string;
  beneficiarioPilotoPositivacao?: boolean;
  respFinanceiro: boolean;
  contratoCancelado: boolean;
  deveExibirModalInadimplencia: boolean;
  boletosInadimplentes: { doc: number; competencia: string; valor: number }[];
}

export interface Singular {
  codigo: string;
  nome: string;
  uf: string;
  dicas?: string[];
  /** Served by this back end: the whole address is made when the record is asked for. */
  logo: string;
  logoArquivo: string;
  /** Unless it is set, the stand-in rooms of this back end. */
  urlJitsiAberturaApp?: string;
  /** Unless it is set, a page of this back end. */
  urlPoliticaPrivacidade?: string;
  /** Unless it is set, a page of this back end. */
  urlTermoUsoBoletoEletronico?: string;
  permitirBeneficiarioPilotoPositivacao?: boolean;
  telefonesSos: { titulo: string; telefone?: string; tipo: string }[];
  configChatbot: {
    mensagemApresentacao: string;
    imagemTelaInicial: string;
    exibirSelecaoBeneficiario: boolean;
    validarExtensao: boolean;
    extensoesValidas: string[];
  };
  verificacaoReconhecimentoFacial: boolean;
  verificacaoEmailOperadora: boolean;
  verificacaoPorSMS: boolean;
  instrucoesEnvioFoto: string;
  situacaoAutorizacao?: { situacao: number; situacaoDesc?: string; textoAjuda?: string }[];
  codigoANS: string;
  guiaMedicoNacional: string;
  urlSubstituicoes: string;
  guiaMedico: {
    camposObrigatorios: {
      opcao: string;
      bairro?: boolean;
      especialidade?: boolean;
      nome?: boolean;
    }[];
  };
  tipoOrdenacaoGuiaMedico?: 'proximidade' | 'nome';
  tipoExtratoUtilizacao: 'MENSAL' | 'SEMESTRAL';
  semestres: {
    numero: number;
    ano: number;
    competenciaInicial: string;
    competenciaFinal: string;
  }[];
  disqueAns: string;
  cidades: { codigoIbge: number; nome: string; uf: string }[];
  /** Its own place: latitude and longitude. */
  coordenadas: string;
  redes: { nome: string; abrangencia: string[] }[];
  interfaceClubeVantagem: string;
  exibeModalTitularCartDepend: boolean;
  titularNaoVisualizaCartoesDependentes?: boolean;
  titularNaoPermitiDependentesVeremCartoes?: boolean;
  qtdDiasExibirModalApp: number;
  qtdVezesNaoExbirModalApp: number;
  textoModalTitularCartDepend: string;
  habilitarPeriodoTrocaSenha: boolean;
  avisarUsuarioTrocarSenha: boolean;
  mensagemAvisoUsuarioTrocaSenha: string;
  mensagemAvisoInadimplente: string;
  mensagemInterfaceBoleto?: string;
  textoPermiteVisualizarDetalheBoleto?: string;
  permiteCompartilharCartaoUsuarioExterno?: boolean;
  configReembolso: { textoRegrasCooperativa: string; textoDocumentacaoNecessaria: string };
}

export interface Cartao {
  numero: string;
  nome: string;
  nomeSocial: string;
  sexo: 'F' | 'M';
  titular: boolean;
  adicional: boolean;
  dependenciaDesc: string;
  /** "VELTRINA" is the second layout. */
  tipoCartao: string;
  cooperado: boolean;
  lowcost: boolean;
  bloqueado: boolean;
  /** Its photo, once one was sent. */
  foto?: string;
  qrcode: string;
  contrato: string;
  formaPagamento: 'BOLETO' | 'DEBITO_CONTA' | 'DESCONTO_FOLHA';
  familia: string;
  /** 1: a company holds the contract. */
  tipoContratante: number;
  contratacao: number;
  /** Code of the card's cooperative. */
  corvia: string;
  plano: string;
  contratacaoDesc: string;
  acomodacaoDesc: string;
  validade: string;
  regulamentadoDesc: string;
  rede: string;
  tipoRedeDesc: string;
  abrangencia: string;
  abrangenciaDesc: string;
  local: string;
  segmentacaoDesc: string;
  nascimento: string;
  vigencia: string;
  cpt: string;
  via: number;
  contratante: string;
  corviaContratadaNome: string;
  regOperadoraANScontratada: string;
  regOperadoraANS: string;
  areaAtuacao: string;
  carencias: { cobertura: string; dataCarencia: string }[];
  obs: string;
  codProdutoANS: string;
  cns: string;
  urlLogo: string;
  arquivoLogo: string;
  cidades: string[];
  singular: {
    nomeSingular: string;
    textoVersoCartao: string;
    siteOuvidoria: string;
    telefoneOuvidoria: string;
    telefoneAtendimentoLabel: string;
    telefoneAtendimento: string;
    telefoneAtendimento2: string;
    telefoneDeficientesAuditivos: string;
  };
}

export interface Configuracao {
  configuracao: string;
  valor: boolean | string;
  descricao: string;
}

export interface ServicoExterno {
  id: number;
  titulo: string;
  menu?: string;
  url: string;
  abrirApp: boolean;
  recarregamentoDisponivel?: boolean;
  chaveIdentificacao?: string;
}

export interface Banner {
  id: number;
  tipo?: string;
  idExterno?: number;
  funcionalidade?: string;
  descricaoClassificacao?: string;
  titulo?: string;
  mensagem?: string;
  foto?: string;
}
