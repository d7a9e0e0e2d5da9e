import type { Beneficiario } from '@/core/member';
import { followRecord } from '@/core/session';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { act, advance, backend, phone, renderApp } from '@/testing';

it('is followed after a look that failed, and told from no old copy meanwhile', async () => {
  await renderApp('Perfil', { as: 'marina' });
  phone.clock.pause();
  const path = '/jwt/app/v1/configuracao/BENEFICIARIO';
  const email = () => getState().beneficiario.usuario?.email;
  const before = email();
  backend.answer({ method: 'GET', path, status: 500 });
  let followed: { ok: boolean } | undefined;
  await act(async () => {
    followed = await followRecord(({ usuario }) => usuario?.email === 'new');
  });
  expect(followed?.ok).toBe(false);
  await advance(1000);
  expect(email()).toBe(before);
  backend.rewrite = (answer) => {
    const { usuario, ...record } = answer as Beneficiario;
    return usuario ? { ...record, usuario: { ...usuario, email: 'new' } } : answer;
  };
  await advance(3000);
  expect(email()).toBe('new');
});

it('ends with the later of two opposite changes, though services hear of each some seconds late', async () => {
  await renderApp('Perfil', { as: 'marina' });
  phone.clock.pause();
  const began = clock.now();
  backend.rewrite = (answer) => {
    const { usuario, ...record } = answer as Beneficiario;
    if (!usuario) return answer;
    const known = clock.now() - began - 3500;
    return {
      ...record,
      usuario: { ...usuario, email: known >= 0 && known < 1000 ? 'new' : 'old' },
    };
  };
  const changeTo = (email: string) =>
    act(async () => void followRecord(({ usuario }) => usuario?.email === email));
  await changeTo('new');
  await advance(1000);
  await changeTo('old');
  for (let seconds = 1; seconds < 15; seconds++) await advance(1000);
  expect(getState().beneficiario.usuario?.email).toBe('old');
});
