import type { Beneficiario } from '@/core/member';
import { followRecord } from '@/core/session';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { act, advance, backend, phone, renderApp } from '@/testing';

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
