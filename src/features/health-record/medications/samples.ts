import type { AgendamentoMedicamento, Medicamento, ReceitaMedica } from './records';

/** The same on every day. */
export const doses: AgendamentoMedicamento[] = [
  {
    id: '63a498fb81691234af0b8dc4',
    idMedicamento: 1,
    dataHoraInicio: '13:10:00',
    nome: 'Medicamento 1',
    situacao: 'CONFIRMADO',
  },
  {
    id: '63a610575441bb271277b827',
    idMedicamento: 2,
    dataHoraInicio: '11:20:00',
    dosagem: 2,
    nome: 'Medicamento 1',
    unidadeDosagem: 'pílulas',
    situacao: 'IGNORADO',
  },
  {
    id: '63a610575441bb271277b323',
    idMedicamento: 3,
    dataHoraInicio: '11:00:00',
    dosagem: 3,
    nome: 'Medicamento 1',
    unidadeDosagem: 'pílulas',
    situacao: 'PENDENTE',
  },
];

export const medicamentos: Medicamento[] = [
  {
    id: '63a498fb81691234af0b8dc4',
    idUsuario: 100669,
    dataInclusao: '2022-12-22T17:50:50.995',
    dataAlteracao: '2022-12-22T17:50:50.995',
    excluido: false,
    idUsuarioInclusao: 100669,
    idUsuarioAlteracao: 100669,
    nome: 'Medicamento 1',
  },
  {
    id: '63a610575441bb271277b827',
    idUsuario: 100669,
    dataInclusao: '2022-12-23T20:32:23.496',
    dataAlteracao: '2022-12-23T20:32:23.496',
    excluido: false,
    idUsuarioInclusao: 100669,
    idUsuarioAlteracao: 100669,
    nome: 'Medicamento 1',
    generico: 'nome generico',
    dosagem: 2,
    unidadeDosagem: 'pílulas',
    via: 'oral',
    dataAgendamento: '2022-12-22',
    dataHoraInicio: '11:20:00',
    dataValidade: '2022-12-25',
    intervalo: 1,
    tipoIntervalo: 'dias',
    numeroDias: 20,
    usoContinuo: false,
    notificar: false,
    tempoNotificacao: 0,
    lembreteFimQtde: 3,
    qtdeAtual: 5,
    preco: 20.6,
    ondeAdquiriu: 'Farmacia',
    motivo: 'descricao motivo',
    observacoes: 'observações',
  },
];

export const receitas: ReceitaMedica[] = [
  { id: 1, nome: 'Receita 1' },
  { id: 2, nome: 'Receita 2' },
  { id: 3, nome: 'Receita 3' },
];
