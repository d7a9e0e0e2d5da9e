/*
 * Seeds one member's appointment requests, and holds the lists of cities, specialties and offices.
 * The offices are computed once, when the module loads, by crossing each specialty's doctors with
 * the places. The requests are built anew at each call, with their dates counted from the `now`
 * passed in. They point to the shared office objects rather than to copies, so a change to an
 * office through a request would show everywhere.
 */
import { daysFrom } from '../dates';
import type { Member } from '../member';
import { MARINA_ID } from './people';

/** Not every one bears the public code that other systems know it by. */
export const cities = [
  { cdCidade: 7, txCidade: 'VITÓRIA', txCodigoIbge: '3205309' },
  { cdCidade: 9, txCidade: 'VILA VELHA' },
].map((city) => ({ ...city, cdEstado: 8, txSiglaEstado: 'ES' }));

export const specialties = [
  { cdEspecialidade: 34, txEspecialidade: 'PEDIATRIA' },
  { cdEspecialidade: 31, txEspecialidade: 'CARDIOLOGIA' },
  { cdEspecialidade: 33, txEspecialidade: 'ORTOPEDIA' },
  { cdEspecialidade: 32, txEspecialidade: 'DERMATOLOGIA' },
  { cdEspecialidade: 35, txEspecialidade: 'OFTALMOLOGIA' },
];

/**
 * The position of a place matters: it picks the doctor from each specialty's list and gives the
 * office its `cdLocalAtendimento`, counted from 1. A new place needs one more name in each list,
 * or its offices get an empty name.
 */
const places = [
  ['RUA SETE DE SETEMBRO', '120', '', 'CENTRO', 'VITÓRIA', -20.3186, -40.3376],
  ['AVENIDA RIO BRANCO', '845', 'SALA 304 ', 'PRAIA DO CANTO', 'VITÓRIA', -20.2951, -40.2945],
  ['RUA DAS PALMEIRAS', '58', '', 'SANTA LÚCIA', 'VITÓRIA', -20.3012, -40.3001],
  ['AVENIDA CHAMPAGNAT', '410', '', 'PRAIA DA COSTA', 'VILA VELHA', -20.3331, -40.2852],
] as const;

/** Each specialty has a doctor at each place, in the order of the places. */
const doctors = {
  CARDIOLOGIA: ['ANA LIMA', 'OTÁVIO MENDES', 'BEATRIZ FONTES', 'RENATO PAIVA'],
  DERMATOLOGIA: ['CLARA NOGUEIRA', 'HEITOR BRAGA', 'LÍVIA TAVARES', 'MÁRCIO ROCHA'],
  OFTALMOLOGIA: ['DÉBORA SALLES', 'IGOR VALENTE', 'NÁDIA CAMPOS', 'SÉRGIO MOTA'],
  ORTOPEDIA: ['EDUARDO PIRES', 'JÚLIA ANDRADE', 'PAULO SIQUEIRA', 'TÂNIA FREIRE'],
  PEDIATRIA: ['FERNANDA LEAL', 'GUSTAVO REIS', 'MÔNICA DUARTE', 'VÍTOR NUNES'],
};

export const offices = Object.entries(doctors).flatMap(([txEspecialidade, names], group) =>
  places.map(([street, number, complement, district, city, latitude, longitude], index) => {
    // Specialties count in the order of `doctors`, four places each, so the ids run without gaps
    // from 100 to 119. The second specialty at the second place gets 100 + 1 * 4 + 1 = 105. A
    // specialty inserted earlier shifts the ids of those after it.
    const id = 100 + group * places.length + index;
    return {
      txNomeCooperado: names[index] ?? '',
      txEspecialidade,
      txRazaoSocial: '',
      cdSingular: '0100',
      cdLocalAtendimento: index + 1,
      cdAtendimentoLogin: id,
      cdLogin: id,
      cdCooperado: id,
      txEnderecoLogin: street,
      txNumEnderecoLogin: number,
      txComplementoEnderecoLogin: complement,
      txBairroLogin: district,
      txCidade: city,
      txSiglaEstado: 'ES',
      nrLatitude: latitude,
      nrLongitude: longitude,
    };
  }),
);

/** As registers are: one doctor stands there twice. */
export const listed = [
  ...offices,
  ...offices.filter(({ txNomeCooperado }) => txNomeCooperado === 'CLARA NOGUEIRA'),
];

export type Office = (typeof offices)[number];

/** One doctor who was asked. Without a state they have not answered. */
export interface Asked {
  office: Office;
  state?: 'AC' | 'AU' | 'AP' | 'AR' | 'RA' | 'RP' | 'AD';
  date?: Date;
  note?: string;
}

export interface AppointmentRequest {
  id: number;
  card: string;
  specialty?: string;
  asked: Asked[];
  cancelled?: boolean;
  /** When the offices take their next step. The seeded ones take none. */
  due?: Date;
}

/** In the afternoon, in Brazil. */
export function proposedDate(now: Date, days: number) {
  const date = daysFrom(now, days);
  // 17:30 UTC is 14:30 in Brasília, which is three hours behind.
  date.setUTCHours(17, 30, 0, 0);
  return date;
}

const MARINA = '01000000000123458';
const RUI = '01000000000678905';

/** The newest first. */
export function appointmentRequests({ id }: Member, now: Date): AppointmentRequest[] {
  if (id !== MARINA_ID) return [];
  const request = (
    id: number,
    card: string,
    specialty: keyof typeof doctors,
    answers: Omit<Asked, 'office'>[],
  ) => {
    const ofSpecialty = offices.filter((each) => each.txEspecialidade === specialty);
    // Answers pair with offices by position: the first answer goes to the specialty's office at
    // the first place. Each specialty has four offices, and the cast hides that a fifth answer
    // would get none.
    const asked = answers.map((each, index) => ({ ...each, office: ofSpecialty[index] as Office }));
    return { id, card, specialty, asked };
  };
  const on = (days: number) => proposedDate(now, days);

  // An empty answer, `{}`, is an office that was asked and hasn't replied; request 9001 was
  // cancelled in that state.
  return [
    request(9006, MARINA, 'CARDIOLOGIA', [
      { state: 'AP', date: on(6) },
      { state: 'AR' },
      { state: 'AP', date: on(9), note: 'Agenda remanejada: você será atendido por outro médico.' },
    ]),
    request(9005, RUI, 'PEDIATRIA', [
      { state: 'AC', date: on(4) },
      { state: 'AD', date: on(8) },
    ]),
    request(9004, MARINA, 'OFTALMOLOGIA', [{}, {}]),
    request(9003, RUI, 'OFTALMOLOGIA', [
      { state: 'AU', date: on(12) },
      { state: 'AP', date: on(15) },
    ]),
    request(9002, MARINA, 'ORTOPEDIA', [{ state: 'RA' }, { state: 'RP' }]),
    { ...request(9001, MARINA, 'DERMATOLOGIA', [{}]), cancelled: true },
  ];
}
