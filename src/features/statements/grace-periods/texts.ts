/*
 * Builds the texts of a grace period for the result page and for sharing. A missing code or
 * description turns into an empty text, not the word "undefined".
 */
import { SITE_URL } from '@/core/config';
import { dateBrToUs, formatDate } from '@/core/format';
import type { Carencia } from './services';

/** A day of another length is no day: its slashes stand alone. */
export function endDay({ carencia }: Carencia) {
  if (!carencia) return '';
  // A day that arrives as the number 20270210 becomes the same eight characters as the text would,
  // so both take one path.
  const day = String(carencia);
  return /^.{7,8}$/.test(day) ? dateBrToUs(day, true) : '//';
}

export const lookupDay = ({ dataConsulta }: Carencia) => formatDate(dataConsulta, 'DD/MM/YYYY');

export const sharedText = (carencia: Carencia) =>
  [
    'Consultar Carência:',
    'Código e descrição do procedimento:',
    `${carencia.evento ?? ''} - ${carencia.descricao ?? ''}`,
    'Data fim da Carência:',
    endDay(carencia),
    `Data da consulta: ${lookupDay(carencia)}`,
    SITE_URL,
  ].join(' \n ');
