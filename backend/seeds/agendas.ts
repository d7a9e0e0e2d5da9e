/**
 * Builds a fixed set of doctors for an agenda: what the app is told of each office, the weekdays
 * it serves and the hours it offers. A helper turns a number and a few facts into a full office
 * record. Three doctors are also exported by name, and these are the very objects in the list, so
 * a change made through one is seen through the other.
 */
export type Kind = 'PRESENCIAL' | 'TELEATENDIMENTO';

export interface Doctor {
  /** What the app is told. */
  office: ReturnType<typeof office>;
  /** 0 is Sunday. */
  weekdays: number[];
  /** "HHmm" with the kind it serves: null for both, nothing where the office doesn't tell. */
  hours: [string, (Kind | null)?][];
}

export const agendaCities = [
  { codigo: 3205309, descricao: 'Vitória - ES' },
  { codigo: 3205200, descricao: 'Vila Velha - ES' },
  { codigo: 3205002, descricao: 'Serra - ES' },
];

/**
 * The codes and the phone number all follow from `number`, so each doctor needs a different one: 1
 * gives M1, C1, `codigoConselho` 1234 and phone 2733334444. Options left out mean online booking
 * allowed and no telemedicine.
 */
const office = (
  number: number,
  nomePrestador: string,
  [especialidade, descricaoEspecialidade]: [number, string],
  [enderecoConsultorio, complementoConsultorio, bairroConsultorio]: string[],
  { permitirAgendamentoOnline = true, telemedicina = false, tipoIntegracaoAgenda = 'SGA' } = {},
) => ({
  nomePrestador,
  codigoMedico: `M${number}`,
  codigoConsultorio: `C${number}`,
  conselho: 'CRM',
  codigoConselho: String(1233 + number),
  ufConselho: 'ES',
  especialidade: String(especialidade),
  descricaoEspecialidade,
  enderecoConsultorio,
  complementoConsultorio,
  bairroConsultorio,
  telefoneConsultorio: `273333${4443 + number}`,
  tipoIntegracaoAgenda,
  permitirAgendamentoOnline,
  telemedicina,
});

const CARDIOLOGY: [number, string] = [10, 'CARDIOLOGIA'];
const PAEDIATRICS: [number, string] = [20, 'PEDIATRIA'];
const DERMATOLOGY: [number, string] = [30, 'DERMATOLOGIA'];

/**
 * Monday to Friday, with hours of each sort: in person only, remote only, and null at 0930 and
 * 1015 for both.
 */
export const ana: Doctor = {
  office: office(1, 'ANA LIMA', CARDIOLOGY, ['RUA SETE DE SETEMBRO, 10', 'SALA 2', 'CENTRO'], {
    telemedicina: true,
  }),
  weekdays: [1, 2, 3, 4, 5],
  hours: [
    ['0800', 'PRESENCIAL'],
    ['0845', 'PRESENCIAL'],
    ['0930', null],
    ['1015', null],
    ['1400', 'PRESENCIAL'],
    ['1700', 'TELEATENDIMENTO'],
  ],
};

export const paulo: Doctor = {
  office: office(2, 'PAULO TAVARES', CARDIOLOGY, ['AV. DA PRAIA, 480', '', 'PRAIA DO CANTO'], {
    telemedicina: true,
  }),
  weekdays: [2, 4, 6],
  hours: [['0900'], ['1000'], ['1100'], ['1500']],
};

export const clara: Doctor = {
  office: office(
    4,
    'CLARA MENDES',
    DERMATOLOGY,
    ['RUA DAS FLORES, 72', 'SALA 305', 'JUCUTUQUARA'],
    {
      tipoIntegracaoAgenda: 'CLINICA',
    },
  ),
  weekdays: [1, 3, 5],
  hours: [['1330'], ['1430'], ['1530']],
};

/**
 * The third doctor is the one whose office doesn't permit online booking.
 */
export const doctors: Doctor[] = [
  ana,
  paulo,
  {
    office: office(3, 'IVO REIS', CARDIOLOGY, ['RUA DO PORTO, 215', '', 'BENTO FERREIRA'], {
      permitirAgendamentoOnline: false,
    }),
    weekdays: [3],
    hours: [['0900']],
  },
  clara,
  {
    office: office(5, 'BEATRIZ NUNES', PAEDIATRICS, ['AV. CENTRAL, 1200', 'SALA 14', 'CENTRO']),
    weekdays: [1, 2, 4],
    hours: [['0830'], ['0900'], ['0930'], ['1600']],
  },
];
