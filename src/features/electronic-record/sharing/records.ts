import type { Received } from '@/core/maybe';

/** The doctor who shows a QR code. */
export type MedicoQrCode = { codMedico: number | string; nomeMedico: string };

/** One doctor's access to the record. */
export type AutorizacaoMedico = Received<{
  idMedico?: number | string;
  idUsuario?: number | string;
  nomeMedico?: string;
  dataAtualizacao?: string | number;
  /** What clocks show in Brasília, written as if it were the time of Greenwich. */
  dataExpiracao?: string | number;
}>;
