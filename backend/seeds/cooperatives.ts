import type { Singular } from '../record';

interface Cooperative {
  singular: Singular;
  /** What a person must know beyond card and birth date to register or to unlock an account. */
  asksExpiry: boolean;
  asksMothersName: boolean;
}

const usual: Omit<Singular, 'codigo' | 'nome' | 'uf' | 'cidades' | 'coordenadas'> = {
  logo: '/publico/logo-vale.png',
  logoArquivo: 'logo-vale-1',
  telefonesSos: [
    { titulo: 'SOS 24h', telefone: '08001234567', tipo: 'SOS' },
    { titulo: 'Corvia Fone', telefone: '08007654321', tipo: 'FONE' },
  ],
  configChatbot: {
    mensagemApresentacao: 'Olá! Sou a assistente da Corvia. Como posso ajudar?',
    imagemTelaInicial: '',
    exibirSelecaoBeneficiario: true,
    validarExtensao: true,
    extensoesValidas: ['jpg', 'pdf'],
  },
  verificacaoReconhecimentoFacial: false,
  verificacaoEmailOperadora: false,
  verificacaoPorSMS: false,
  instrucoesEnvioFoto:
    '<p>Fotografe o documento em local iluminado, sem reflexos e com todos os dados legíveis.</p>',
  codigoANS: '312345',
  guiaMedicoNacional: 'https://guia-nacional.example/',
  urlSubstituicoes: 'https://substituicoes.example/',
  guiaMedico: { camposObrigatorios: [] },
  tipoExtratoUtilizacao: 'MENSAL',
  semestres: [],
  disqueAns: '0800 000 0000',
  redes: [{ nome: 'RA01', abrangencia: ['PR', 'SC'] }],
  interfaceClubeVantagem: '',
  exibeModalTitularCartDepend: false,
  qtdDiasExibirModalApp: 7,
  qtdVezesNaoExbirModalApp: 2,
  textoModalTitularCartDepend: '',
  habilitarPeriodoTrocaSenha: false,
  avisarUsuarioTrocarSenha: false,
  mensagemAvisoUsuarioTrocaSenha: '',
  mensagemAvisoInadimplente: '',
  configReembolso: {
    textoRegrasCooperativa: `
      <h2>Quando pedir reembolso</h2>
      <p>Você pode pedir de volta o que pagou por um atendimento coberto pelo plano, em urgência ou
      quando a rede não tinha quem atendesse na sua cidade.</p>
      <ul>
        <li>Peça em até 12 meses depois do atendimento.</li>
        <li>O valor segue a tabela do seu plano e pode ser menor que o pago.</li>
        <li>O pagamento é feito em até 30 dias, na conta que você informar.</li>
      </ul>
      <p>Dúvidas? <a href="tel:08001234567">Ligue para 0800 123 4567</a>.</p>`,
    textoDocumentacaoNecessaria:
      '<p>Anexe a <b>nota fiscal</b> ou o <b>recibo</b>, o pedido médico e o comprovante de pagamento.</p>',
  },
  textoPermiteVisualizarDetalheBoleto: 'Para ver a utilização, peça acesso ao cartão desta pessoa.',
};

export const cooperatives: Cooperative[] = [
  {
    singular: {
      ...usual,
      codigo: '0100',
      nome: 'CORVIA VALE',
      interfaceClubeVantagem: 'Clube Vale',
      uf: 'ES',
      cidades: [
        { codigoIbge: 3205309, nome: 'Vitória', uf: 'ES' },
        { codigoIbge: 3205200, nome: 'Vila Velha', uf: 'ES' },
        { codigoIbge: 3205002, nome: 'Serra', uf: 'ES' },
      ],
      coordenadas: '-20.3155,-40.3128',
    },
    asksExpiry: false,
    asksMothersName: false,
  },
  {
    singular: {
      ...usual,
      codigo: '0901',
      nome: 'Corvia Vale do Azeitão',
      uf: 'PR',
      cidades: [{ codigoIbge: 4106902, nome: 'Curitiba', uf: 'PR' }],
      coordenadas: '-25.4284,-49.2733',
    },
    asksExpiry: true,
    asksMothersName: true,
  },
  {
    singular: {
      ...usual,
      codigo: '0902',
      nome: 'Corvia São Bento',
      uf: 'SC',
      cidades: [{ codigoIbge: 4215802, nome: 'São Bento do Sul', uf: 'SC' }],
      coordenadas: '-26.2504,-49.3786',
    },
    asksExpiry: false,
    asksMothersName: false,
  },
];

/** The first four digits of a card are the code of its cooperative. */
export function cooperativeOf(cardNumber: string): Cooperative {
  const found = cooperatives.find(({ singular }) => cardNumber.startsWith(singular.codigo));
  if (!found) throw new Error(`No cooperative has the card ${cardNumber}`);
  return found;
}
