import type { AgendamentoMedicamento } from './records';

type Dosage = Pick<AgendamentoMedicamento, 'dosagem' | 'unidadeDosagem'>;

/** "2 pílulas", or as much of it as is known. */
export const dosageOf = ({ dosagem, unidadeDosagem }: Dosage) =>
  [dosagem, unidadeDosagem].filter((part) => part || part === 0).join(' ');
