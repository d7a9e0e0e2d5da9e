const switches = (...names: string[]) => names.map((nome) => ({ nome, ativado: true }));

const PLACE = 'ben_solicitacao_liberacao_foto_local_realizacao';
const READING = 'ben_solicitacao_liberacao_foto_leitura_ocr';
const REMOVAL = 'ben_solicitacao_liberacao_remover_fotos_invalidas';

const tiposSolicitacaoAutorizacao = [
  { id: 1, nome: 'Exames', automatizado: null },
  { id: 2, nome: 'Cirurgia', automatizado: false },
  { id: 3, nome: 'Terapias', automatizado: true },
];

/** The units that take guide releases, with the IBGE codes of the cities they serve. */
export const guideUnits = [
  // Vitória, Vila Velha and Serra: every step there is.
  {
    cities: [3205309, 3205200, 3205002],
    codigoSingular: '0100',
    cardapios: switches(PLACE, READING, REMOVAL, 'ben_guia_facil'),
    tiposSolicitacaoAutorizacao,
    conselhos: ['CRM', 'CRO', 'CRP', 'CREFITO'].map((conselho) => ({ conselho })),
    textoApresentacaoLiberacaoGuia: 'Tenha em mãos a guia, assinada e carimbada pelo seu médico.',
    textoHorarioAtendimento:
      'Os pedidos por foto são analisados de segunda a sexta, das 8h às 18h.',
    instrucoesEnvioFoto: '<p>Fotografe a guia inteira, em local iluminado e sem reflexos.</p>',
    mensagemQtdSolicitacoes:
      'Você pediu um procedimento mais de uma vez. A quantidade é a mesma que está na guia?',
    mensagemSolicitacaoDuplicidade:
      'Este procedimento já está na lista. Deseja aumentar a quantidade solicitada?',
  },
  // Curitiba and Maringá: no switch is on.
  {
    cities: [4106902, 4115200],
    codigoSingular: '0901',
    cardapios: [{ nome: PLACE, ativado: false }],
    tiposSolicitacaoAutorizacao,
    conselhos: [],
  },
  // Londrina: by photo only.
  { cities: [4113700], codigoSingular: '0200', cardapios: [], tiposSolicitacaoAutorizacao: [] },
];

export const doctors = [
  { crm: '12345', ufCrm: 'ES', nome: 'PAULO LIMA', codigoPrestador: '77', codigoSingular: '0100' },
  { crm: '12345', ufCrm: 'PR', nome: 'PAULO REIS', codigoPrestador: '78', codigoSingular: '0901' },
];

const procedure = (codigo: string, descricao: string, rules: object = {}) => ({
  codigo,
  descricao,
  tabela: '22',
  qtdeMaxima: '0',
  obrigarIndClinica: false,
  documentos: ['Pedido médico'],
  ...rules,
});

export const procedures = [
  procedure('40304361', 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS', { qtdeMaxima: '3' }),
  procedure('40302040', 'GLICOSE'),
  procedure('50000470', 'SESSÃO DE PSICOTERAPIA INDIVIDUAL', { qtdeMaxima: '12' }),
  procedure('41101014', 'RESSONÂNCIA MAGNÉTICA DO CRÂNIO', {
    qtdeMaxima: '1',
    obrigarIndClinica: true,
    documentos: ['Pedido médico', 'Laudo de exames anteriores'],
  }),
];
