import { formatarNumber } from '@/core/format';
import type { AgendamentoMedicamento } from './records';

type Dosage = Pick<AgendamentoMedicamento, 'dosagem' | 'unidadeDosagem'>;

/** "2 pílulas" or "0,25 mg", or as much of it as is known. */
export const dosageOf = ({ dosagem, unidadeDosagem }: Dosage) =>
  [typeof dosagem === 'number' && formatarNumber(dosagem), unidadeDosagem]
    .filter(Boolean)
    .join(' ');
