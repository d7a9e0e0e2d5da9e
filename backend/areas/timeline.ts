/*
 * Keeps a member's health records, such as measurements, appointments and notes, and answers
 * searches, changes and a summary of the latest values. What is sent passes through received,
 * which checks it and settles how its date is stored; sorting and searching by day depend on that
 * form. The body-mass index is never taken from the stored record but added to each answer from
 * the latest height, so a new height changes the index of older weights too.
 */
import { refusal } from '../answers';
import { paged } from '../paged';
import { earnByMeasuring } from '../points';
import { asMember, type MemberCall, type Resource } from '../router';
import { addRegistro, type Registro, settingsOf, timelineOf } from '../seeds/timeline';

const Z = '/zelora/app/v3';

const OCCURRENCES = [
  ...['queda', 'mal_estar', 'crise_dor', 'crise_alergica', 'consulta_eletiva'],
  ...['consulta_pronto_socorro', 'internamento', 'exame', 'anotacoes'],
];

/** The summary names some kinds in another way. */
const SUMMARY = {
  passos: 'passos',
  sono: 'sono',
  frequenciaCardiaca: 'frequencia_cardiaca',
  glicemia: 'glicemia',
  pressaoArterial: 'pressao_arterial',
  peso: 'peso',
  altura: 'altura',
  circAbdominal: 'circunferencia_abdominal',
  circQuadril: 'circunferencia_quadril',
};

const KINDS = [...Object.values(SUMMARY), ...OCCURRENCES];

/** May lie ahead: what is planned. */
const PLANNED = ['consulta_eletiva', 'exame', 'internamento'];

const isDayAlone = ({ atributo }: Pick<Registro, 'atributo'>) => atributo === 'internamento';

/**
 * Stored dates carry no zone, so it is added here: Z for those that received turned into UTC,
 * -03:00 for an internamento, which is kept as sent.
 */
const momentOf = (registro: Registro) =>
  new Date(`${registro.data}${isDayAlone(registro) ? '-03:00' : 'Z'}`).getTime();

/** The day that a record counts for, where the question comes from. */
function daysIn(timeZone = 'America/Sao_Paulo') {
  // The Swedish format writes year-month-day, so that days can be compared as text.
  const format = new Intl.DateTimeFormat('sv-SE', { timeZone });
  // A record of 2030-05-11T01:30:00 counts for 2030-05-10 in São Paulo, three hours behind UTC.
  return (registro: Registro) =>
    isDayAlone(registro) ? registro.data.slice(0, 10) : format.format(momentOf(registro));
}

/**
 * Sorts a copy, because sort would reorder the member's stored list.
 */
const newestFirst = (registros: Registro[]) =>
  [...registros].sort((a, b) => momentOf(b) - momentOf(a));

function search({ own, query }: MemberCall) {
  // A start without an end asks for that single day.
  const { atributos = 'todos', situacao, timezone, dataInicio, dataFim = dataInicio } = query;
  const kinds = atributos === 'todos' ? KINDS : atributos.split(',');
  const dayOf = daysIn(timezone);

  const found = own(timelineOf).filter((registro) => {
    if (!kinds.includes(registro.atributo)) return false;
    if (situacao && registro.camposAtributo?.situacao !== situacao) return false;
    // Without a start, dates are not filtered, even if an end is given. Otherwise both ends are
    // included.
    if (!dataInicio || !dataFim) return true;
    const day = dayOf(registro);
    return day >= dataInicio && day <= dataFim;
  });
  // The index needs the whole timeline, as the search may have filtered out the heights.
  return paged(newestFirst(found).map(withImc(own(timelineOf))), query);
}

/**
 * Each number is the first value that no longer belongs to its row, so the rows must stay in
 * ascending order: 25 is already imc_sobrepeso.
 */
const IMC = [
  [18.5, 'imc_baixo_peso'],
  [25, 'imc_normal'],
  [30, 'imc_sobrepeso'],
  [35, 'imc_obesidade_1'],
  [40, 'imc_obesidade_2'],
  [Number.POSITIVE_INFINITY, 'imc_obesidade_3'],
] as const;

/** A weight tells the body-mass index by the latest height, if there is one. */
function withImc(all: Registro[]) {
  const height = newestFirst(all.filter(({ atributo }) => atributo === 'altura'))[0]?.valor;
  return (registro: Registro): Registro => {
    if (registro.atributo !== 'peso') return registro;
    // Drops an index that came with the record, so that it cannot outlive a change of height.
    const { imc_valor, imc_situacao, ...camposAtributo } = registro.camposAtributo ?? {};
    if (!height) return { ...registro, camposAtributo };
    // Height is in centimetres: 70 kg at 175 cm give 70 / 1.75², rounded to 22.9, which is
    // imc_normal.
    const imc = Math.round((Number(registro.valor) / (Number(height) / 100) ** 2) * 10) / 10;
    const situation = IMC.find(([end]) => imc < end)?.[1];
    return {
      ...registro,
      camposAtributo: { ...camposAtributo, imc_valor: imc, imc_situacao: situation },
    };
  };
}

/** What was sent, as it is kept. */
function received({ fields, world }: MemberCall): Omit<Registro, 'id'> {
  const { atributo = '', data = '', valor, camposAtributo, metadata } = fields<Registro>();
  const date = new Date(data);
  if (!KINDS.includes(atributo) || Number.isNaN(date.getTime())) {
    throw refusal('ZELORA-1', 'Não foi possível salvar este registro.');
  }
  // Allows a minute, so that a device whose clock runs slightly ahead is not refused.
  if (!PLANNED.includes(atributo) && date.getTime() > world.now().getTime() + 60_000) {
    throw refusal('ZELORA-159', 'A data do registro não pode ser futura.');
  }
  // 2030-05-10T09:00:00-03:00 is kept as 2030-05-10T12:00:00.
  const kept = isDayAlone({ atributo }) ? data : date.toISOString().slice(0, 19);
  // On an update, metadata that was not sent leaves the old one in place, while valor and
  // camposAtributo are overwritten even when missing.
  return { atributo, data: kept, valor, camposAtributo, ...(metadata && { metadata }) };
}

/**
 * The points go into the answer only, not into the stored record.
 */
const answered = (registro: Registro, all: Registro[], gamificacao = NO_POINTS) => ({
  ...withImc(all)(registro),
  metadata: { ...registro.metadata, gamificacao },
});

const NO_POINTS = { notificacao: false, totalPontuacaoAdicionada: 0 };

function create(call: MemberCall) {
  const all = call.own(timelineOf);
  // A refusal in received comes before the record is added and before points are earned.
  return answered(addRegistro(all, received(call)), all, earnByMeasuring(call, 5));
}

function find({ own, params }: MemberCall<'id'>) {
  const registro = own(timelineOf).find(({ id }) => String(id) === params.id);
  if (!registro) throw refusal('ZELORA-2', 'Este registro não existe mais.', 404);
  return registro;
}

export const timeline: Resource[] = [
  asMember(`GET ${Z}/timeline`, search),

  asMember(`POST ${Z}/timeline`, create),

  asMember(`PUT ${Z}/timeline/{id}`, (call) =>
    answered(Object.assign(find(call), received(call)), call.own(timelineOf)),
  ),

  asMember(`DELETE ${Z}/timeline/{id}`, (call) => {
    const all = call.own(timelineOf);
    // If the record is missing, find refuses first; otherwise an index of -1 would delete the last
    // record.
    all.splice(all.indexOf(find(call)), 1);
  }),

  asMember(`GET ${Z}/medicoes/resumo`, ({ own }) => {
    const all = own(timelineOf);
    // Sorted newest first, so the first match of each kind is its latest record.
    const latest = newestFirst(all).map(withImc(all));
    const entries = Object.entries(SUMMARY).map(([name, kind]) => [
      name,
      latest.find(({ atributo }) => atributo === kind),
    ]);
    return { ...Object.fromEntries(entries), ...own(settingsOf) };
  }),
];
