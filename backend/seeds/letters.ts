import { brDay, compactDay, daysFrom } from '../dates';
import type { Member } from '../member';
import { RISES } from './paidYears';
import { MARINA_ID } from './people';

export interface Letter {
  id: number;
  mensagem: string;
  /** "YYYYMMDD" */
  dataCancelamento?: string;
}

export const OPEN_LETTER = 41;
export const LAPSED_LETTER = 40;

/** One that can still be read, and one whose day has passed. */
export const overdueLetters = (_member: Member, now: Date): Letter[] =>
  [
    { id: OPEN_LETTER, day: daysFrom(now, 10) },
    { id: LAPSED_LETTER, day: daysFrom(now, -20) },
  ].map(({ id, day }) => ({
    id,
    mensagem: `Há mensalidades em aberto no seu plano. Leia a carta antes de ${brDay(day)} e veja como regularizar.`,
    dataCancelamento: compactDay(day),
  }));

export const PERMANENCE_LETTER = 51;

export const permanenceLetters = (): Letter[] => [
  { id: PERMANENCE_LETTER, mensagem: 'Sua carta de permanência está pronta.' },
];

/** The newest first. Marina has kept those of three years, everybody else the last. */
export const readjustmentLetters = ({ id }: Member, now: Date): Letter[] =>
  RISES.slice(0, id === MARINA_ID ? 3 : 1).map((rise, age) => ({
    id: age + 1,
    mensagem: `Reajuste de ${now.getFullYear() - age}: ${rise.toLocaleString('pt-BR')}% a partir do aniversário do contrato`,
  }));
