import { apiClient, keepAsker, seenIn, service } from '@/core/http';
import { expiracaoEm, fimDoAcesso } from './expiracao';
import type { AutorizacaoMedico, MedicoQrCode } from './records';
import { autorizados } from './topics';

export const FALHA_TOKEN = 'Erro ao compartilhar token';

const MEDICO = 'res/app/v1/autorizador-medico';

/** What opens an access, and ends it. */
const autorizacaoOf = ({ idMedico, idUsuario, nomeMedico, dataExpiracao }: AutorizacaoMedico) => ({
  idMedico,
  idPessoa: idUsuario,
  nomeMedico,
  dataExpiracao,
});

type Autorizacao = ReturnType<typeof autorizacaoOf>;

export const getConsultarAutorizadorMedico = service(`${MEDICO}/consultar`, (url) =>
  apiClient.list<AutorizacaoMedico>(url, { method: 'POST' }),
);

/** An access is known by its doctor and its end, however the end is written. */
export const isListed = (
  { idMedico, dataExpiracao }: Pick<AutorizacaoMedico, 'idMedico' | 'dataExpiracao'>,
  medicos: AutorizacaoMedico[],
) =>
  medicos.some(
    (listed) =>
      String(listed.idMedico) === String(idMedico) &&
      Object.is(fimDoAcesso(listed), fimDoAcesso({ dataExpiracao })),
  );

const postAutorizarTokenMedico = service(
  `${MEDICO}/autorizar`,
  (url, autorizacao: Autorizacao, horas: number) =>
    apiClient.post(url, {
      data: autorizacao,
      expects: 'nothing',
      // A second try ends a little later, and is the same all the same.
      same: [autorizacao.idMedico, horas],
      ifLost: seenIn(getConsultarAutorizadorMedico, (now) => isListed(autorizacao, now)),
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

/** Opens the record to the doctor whose QR code was read. */
export const compartilharPorQrCode = ({ codMedico, nomeMedico }: MedicoQrCode, horas: number) =>
  postAutorizarTokenMedico(
    { idMedico: codMedico, idPessoa: null, nomeMedico, dataExpiracao: expiracaoEm(horas) },
    horas,
  );

/**
 * Opens it to the doctor whose token was typed, until the end that the back end answers. Where that
 * names the doctor alone, the chosen hours hold, or the access would never end.
 */
export async function compartilharPorToken(token: string, horas: number) {
  const ask = keepAsker();
  const medico = await postValidarTokenMedico(token, horas);
  if (!medico.ok) return medico;
  const autorizacao = autorizacaoOf(medico.data.autorizacaoMedico ?? {});
  autorizacao.dataExpiracao ||= expiracaoEm(horas);
  return ask(() => postAutorizarTokenMedico(autorizacao, horas));
}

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
