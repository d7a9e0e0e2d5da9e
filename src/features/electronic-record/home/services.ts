import { apiClient, keepAsker, presentAsker, quietly, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { dispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { setRevoked } from '../slice';
import { consentimento, registro } from '../topics';

type StatusConsentimentoRes = Received<{
  statusConsentimento?: boolean;
  /** Empty if it never was. */
  dataUltimaSincronizacao?: string;
  /** What is consented to, as HTML, whatever its name says. */
  termoBase64Texto?: string;
}>;

export const getStatusConsentimento = service('res/app/v1/status', (url) =>
  apiClient.get<StatusConsentimentoRes>(url),
);

/** As the back end last kept it: soon there, but it may be old. */
const getStatusConsentimentoCache = service('res/app/v1/status/cache', (url) =>
  apiClient.get<StatusConsentimentoRes>(url, { quiet: true }),
);

const atualizarDadosClinicos = service('res/app/v1/registros/atualizar-dados-clinicos', (url) =>
  apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);

/** Milliseconds: nobody waits longer for what may be new. */
const PATIENCE = 3000;

/**
 * Brings the record up to date. Until then, and where this fails, what was there before is shown:
 * who has the record open already is shown what is new however soon it comes.
 */
async function atualizarRegistro() {
  const update = atualizarDadosClinicos().then(({ ok }) => ok && registro.changed());
  await Promise.race([update, clock.sleep(PATIENCE)]);
}

/**
 * An old yes may have been taken back since: on another phone, or before the member signed out. Then
 * there is a term to accept anew. Without one, the record would be closed with no way back into it.
 */
async function confirmarConsentimento() {
  const status = await quietly(getStatusConsentimento);
  if (!status.ok || status.data.statusConsentimento || !status.data.termoBase64Texto) return;
  dispatch(setRevoked(true));
  consentimento.changed();
}

/** An old yes opens the record at once, an old no may have been changed since. */
export async function loadConsentimento() {
  const { isWanted } = presentAsker();
  const ask = keepAsker();
  const kept = getState().res.isRevoked ? undefined : await getStatusConsentimentoCache();
  const isOpen = kept?.ok && kept.data.statusConsentimento;
  if (isOpen) void confirmarConsentimento();
  const status = isOpen ? kept : await ask(getStatusConsentimento);
  // Who has withdrawn it meanwhile isn't shown the record again by an earlier yes.
  if (status.ok && status.data.statusConsentimento && isWanted()) {
    dispatch(setRevoked(false));
    await atualizarRegistro();
  }
  return status;
}

const CONSENT = { expects: 'nothing', ifLost: 'again', sets: 'consentimento' } as const;

export const autorizarConsentimento = service('res/app/v1/autorizar', async (url) => {
  const given = await apiClient.post(url, CONSENT);
  if (given.ok) {
    dispatch(setRevoked(false));
    await atualizarRegistro();
  }
  // It was withdrawn while this was on its way: what has been loaded meanwhile may be wrong.
  if (!given.ok && given.dropped) consentimento.changed();
  return given;
});

export const desautorizarConsentimento = service('res/app/v1/desautorizar', async (url) => {
  const withdrawn = await apiClient.post(url, CONSENT);
  if (withdrawn.ok) dispatch(setRevoked(true));
  return withdrawn;
});
