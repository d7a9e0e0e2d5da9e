/*
 * Reads and changes the emergency contacts over HTTP. The one request that reads fetches the whole
 * list, and a single contact is searched for in it. The three changes name the contatosEmergencia
 * topic, so that loads bound to it are renewed, and each says how to settle a lost answer: adding
 * and removing check the list, while updating sends again, since the same full record put twice
 * ends in the same state.
 */
import isEqual from 'fast-deep-equal';
import { apiClient, newIn, seenIn, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { ContatoEmergencia, TelefoneContato } from './records';
import { canBeCalled } from './telefones';
import { contatosEmergencia } from './topics';

const CONTATOS = '/zelora/app/v3/contatos-emergencia';
const CONTATO = `${CONTATOS}/{id}`;

/**
 * A missing list becomes an empty array, so callers can search it at once. A failed outcome is
 * passed on as it is.
 */
export const buscarContatosEmergencia = service(CONTATOS, async (url) => {
  const outcome = await apiClient.page<ContatoEmergencia>(url);
  return outcome.ok ? success(outcome.data.list ?? []) : outcome;
});

/** One of them, as it is now; null when it has gone. */
export async function buscarContatoEmergencia(id: string) {
  const outcome = await buscarContatosEmergencia();
  return outcome.ok ? success(outcome.data.find((each) => each.id === id) ?? null) : outcome;
}

type NovoContato = Omit<ContatoEmergencia, 'id'>;

/**
 * Leaves out entries without digits, such as the empty kinds that comNumeros adds, so they can't
 * make two equal contacts look different.
 */
const callable = (telefones: Maybe<TelefoneContato[]>) =>
  (telefones ?? []).filter(canBeCalled).map(({ numero }) => numero);

/**
 * After a lost answer, a contact is taken for the new one when nome and the callable numbers, in
 * the same order, equal what was sent. The id can't be used, as NovoContato has none.
 */
export const createContatosEmergencia = service(
  CONTATOS,
  (url, data: NovoContato) =>
    apiClient.post(url, {
      data,
      expects: 'nothing',
      ifLost: newIn(
        buscarContatosEmergencia,
        ({ nome, contatos }) =>
          nome === data.nome && isEqual(callable(contatos), callable(data.contatos)),
      ),
    }),
  { changes: contatosEmergencia },
);

export const updateContatosEmergencia = service(
  CONTATO,
  (url, data: ContatoEmergencia) =>
    apiClient.put({ url, vars: { id: data.id } }, { data, expects: 'nothing', ifLost: 'again' }),
  { changes: contatosEmergencia },
);

export const deleteContatosEmergencia = service(
  CONTATO,
  (url, id: string) =>
    apiClient.delete(
      { url, vars: { id } },
      {
        expects: 'nothing',
        ifLost: seenIn(buscarContatosEmergencia, (list) => list.every((each) => each.id !== id)),
      },
    ),
  { changes: contatosEmergencia },
);
