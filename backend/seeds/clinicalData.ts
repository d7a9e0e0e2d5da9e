// What laboratories and hospitals have reported of a card: two years of it, by rule.
import { brDay, compactDay, daysFrom } from '../dates';
import { nth } from './nth';

interface ClinicalDatum {
  data?: string;
  exame: string;
  medicoPrescritor?: string;
  entidadeExecutora?: string;
  linkDownload: string;
}

const EXAMS = ['Hemograma', 'Glicose', 'Raio X / tórax', 'TSH', 'Colesterol total e frações'];
const DOCTORS = ['Dr. Paulo Lima', 'Dra. Lia Monteiro', 'Dr. Otávio Reis'];
const PLACES = ['Laboratório Centro', 'Clínica Sul', 'Hospital Corvia Vitória'];

const DAYS_APART = 30;
const VISITS = 24;

/** Reporters write days in two ways, and some send no document, or no day. */
export function clinicalData(card: string, now: Date): ClinicalDatum[] {
  const visits = Array.from({ length: VISITS }, (_, visit) => {
    const day = daysFrom(now, -2 - visit * DAYS_APART);
    return [0, 1].map((exam) => ({
      data: visit % 2 ? brDay(day) : compactDay(day),
      exame: nth(EXAMS, visit + exam),
      medicoPrescritor: nth(DOCTORS, visit),
      entidadeExecutora: nth(PLACES, visit),
      linkDownload: (visit + exam) % 3 ? `/singular/app/v1/res/laudos/${card}-${visit}${exam}` : '',
    }));
  });
  return [...visits.flat(), { exame: 'Vacina contra a gripe', linkDownload: '' }];
}
