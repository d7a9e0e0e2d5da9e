import { formatDate, instantOf } from '@/core/format';
import { apiClient, seenIn, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { topic } from '@/core/topic';
import { clock } from '@/platform/clock';
import type { MedicoQrCode } from '../routes';

/** The doctors who may read the member's record. */
export const autorizados = topic();

/** One doctor's access to the record. */
export type AutorizacaoMedico = Received<{
  idMedico?: number | string;
  idUsuario?: number | string;
  nomeMedico?: string;
  dataAtualizacao?: string;
  /** Clock time where the member is, written as if it were that of Greenwich. */
  dataExpiracao?: string;
}>;

/** What opens an access, and ends it. */
interface Autorizacao {
  idMedico: AutorizacaoMedico['idMedico'];
  idPessoa: AutorizacaoMedico['idUsuario'];
  nomeMedico: AutorizacaoMedico['nomeMedico'];
  dataExpiracao: AutorizacaoMedico['dataExpiracao'];
}

const HOUR = 3_600_000;

/** The back end reads the clock time alone. The offset is part of how it must be written. */
export const expiracaoEm = (horas: number) =>
  formatDate(new Date(clock.now() + horas * HOUR), 'YYYY-MM-DDTHH:mm:ss-0003');

/** The moment in which the doctor can no longer read the record. */
export const fimDoAcesso = ({ dataExpiracao }: AutorizacaoMedico) =>
  instantOf(dataExpiracao).getTime() + 3 * HOUR;

/** For how long an access was given. */
export function horasDeAcesso(medico: AutorizacaoMedico) {
  const horas = (fimDoAcesso(medico) - instantOf(medico.dataAtualizacao).getTime()) / HOUR;
  return Math.round(Math.abs(horas)) || 0;
}

export const FALHA_TOKEN = 'Erro ao compartilhar token';

const MEDICO = 'res/app/v1/autorizador-medico';

export const getConsultarAutorizadorMedico = service(`${MEDICO}/consultar`, (url) =>
  apiClient.post<AutorizacaoMedico[]>(url, { expects: Array.isArray, ifLost: 'again' }),
);

/** An access is known by its doctor and its end, however the end is written. */
const isOf =
  ({ idMedico, dataExpiracao }: Autorizacao) =>
  (listed: AutorizacaoMedico) =>
    String(listed.idMedico) === String(idMedico) &&
    listed.dataExpiracao?.slice(0, 19) === dataExpiracao?.slice(0, 19);

const postAutorizarTokenMedico = service(
  `${MEDICO}/autorizar`,
  (url, autorizacao: Autorizacao, horas: number) =>
    apiClient.post(url, {
      data: autorizacao,
      expects: 'nothing',
      // A second try ends a little later, and is the same all the same.
      same: [autorizacao.idMedico, horas],
      ifLost: seenIn(getConsultarAutorizadorMedico, (now) => now.some(isOf(autorizacao))),
    }),
  { changes: autorizados },
);

/** A mistyped token is nothing that support could help with, but the member reads what is wrong. */
const postValidarTokenMedico = service(
  `${MEDICO}/validar-token-medico`,
  (url, authorizationCode: string, horas: number) =>
    apiClient.post<{ autorizacaoMedico?: AutorizacaoMedico }>(url, {
      data: { authorizationCode, dataExpiracao: expiracaoEm(horas) },
      expects: ({ autorizacaoMedico }) => autorizacaoMedico,
      refusal: () => FALHA_TOKEN,
      ifLost: 'again',
      hideSupport: true,
    }),
);

const autorizacaoOf = ({ idUsuario, ...medico }: AutorizacaoMedico): Autorizacao => ({
  idMedico: medico.idMedico,
  idPessoa: idUsuario,
  nomeMedico: medico.nomeMedico,
  dataExpiracao: medico.dataExpiracao,
});

/** Opens the record to the doctor whose QR code was read. */
export const compartilharPorQrCode = ({ codMedico, nomeMedico }: MedicoQrCode, horas: number) =>
  postAutorizarTokenMedico(
    { idMedico: codMedico, idPessoa: null, nomeMedico, dataExpiracao: expiracaoEm(horas) },
    horas,
  );

/** Opens it to the doctor whose token was typed, until the end that the back end answers. */
export async function compartilharPorToken(token: string, horas: number) {
  const medico = await postValidarTokenMedico(token, horas);
  if (!medico.ok) return medico;
  return postAutorizarTokenMedico(autorizacaoOf(medico.data.autorizacaoMedico ?? {}), horas);
}

/** Whether an access is still listed: it may have been ended on another phone. */
export const isListed = (medico: AutorizacaoMedico, medicos: AutorizacaoMedico[]) =>
  medicos.some(isOf(autorizacaoOf(medico)));

/** Ends an access before its time. */
export const postDesautorizarTokenMedico = service(
  `${MEDICO}/desautorizar`,
  (url, medico: AutorizacaoMedico) =>
    apiClient.post(url, {
      data: autorizacaoOf(medico),
      expects: 'nothing',
      ifLost: seenIn(getConsultarAutorizadorMedico, (now) => !isListed(medico, now)),
    }),
  { changes: autorizados },
);
