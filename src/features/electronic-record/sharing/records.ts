import type { Received } from '@/core/maybe';

/** The doctor who shows a QR code. */
export type MedicoQrCode = { codMedico: number | string; nomeMedico: string };

/** One doctor's access to the record. */
export type AutorizacaoMedico = Received<{
  idMedico?: number | string;
  idUsuario?: number | string;
  nomeMedico?: string;
  dataAtualizacao?: string;
  /** Clock time where the member is, written as if it were that of Greenwich. */
  dataExpiracao?: string;
}>;
