import { formatDate, instantOf, validDate } from '@/core/format';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import type { AutorizacaoMedico } from './records';

/** The back end reads the clock time alone. The offset is part of how it must be written. */
export const expiracaoEm = (horas: number) =>
  formatDate(new Date(clock.now() + horas * HOUR), 'YYYY-MM-DDTHH:mm:ss-0003');

/** The moment in which the doctor can no longer read the record. */
export const fimDoAcesso = ({ dataExpiracao }: AutorizacaoMedico) =>
  instantOf(dataExpiracao).getTime() + 3 * HOUR;

/** What clocks show at that moment, such as "16:05". */
export const horaDoFim = ({ dataExpiracao }: AutorizacaoMedico) =>
  validDate(instantOf(dataExpiracao))?.toISOString().slice(11, 16);

/** For how long an access was given. */
export function horasDeAcesso(medico: AutorizacaoMedico) {
  const horas = (fimDoAcesso(medico) - instantOf(medico.dataAtualizacao).getTime()) / HOUR;
  return Math.round(Math.abs(horas)) || 0;
}
