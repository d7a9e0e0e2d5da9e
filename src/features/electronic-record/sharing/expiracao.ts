import { formatDate, instantOf } from '@/core/format';
import { fromBrasilia, inBrasilia } from '@/core/util/brasilia';
import { HOUR } from '@/core/util/durations';
import { clock, commonClock } from '@/platform/clock';
import type { AutorizacaoMedico } from './records';

/** The back end reads the clock time alone. The offset is part of how it must be written. */
export const expiracaoEm = (horas: number) =>
  `${inBrasilia(commonClock.now() + horas * HOUR)}-0003`;

/** The moment in which the doctor can no longer read the record. */
export const fimDoAcesso = ({ dataExpiracao }: AutorizacaoMedico) =>
  fromBrasilia(instantOf(dataExpiracao)).getTime();

/** What the phone's clock shows at that moment, such as "16:05", also where it is slow. */
export const horaDoFim = (medico: AutorizacaoMedico) =>
  formatDate(new Date(fimDoAcesso(medico) - commonClock.now() + clock.now()), 'HH:mm');

/** For how long an access was given. */
export function horasDeAcesso(medico: AutorizacaoMedico) {
  const horas = (fimDoAcesso(medico) - instantOf(medico.dataAtualizacao).getTime()) / HOUR;
  return Math.round(Math.abs(horas)) || 0;
}
