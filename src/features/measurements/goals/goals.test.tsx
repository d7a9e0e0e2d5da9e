import { HOUR } from '@/core/util/durations';
import { away, back, backend, isAt, press, renderApp, screen, toasts, type } from '@/testing';
import { ChartCardPassos } from '../dashboard/ChartCardPassos';
import { MetaPassosForm } from './MetaPassosForm';

const NO = { errorCode: 'ZELORA-1', errorMessage: 'Não foi possível.' };

const GOAL = '/zelora/app/v3/configuracoes-cliente';

const changes = () =>
  backend.log.filter(({ method, path }) => method !== 'GET' && path.includes('/zelora/'));

it('changes the goal of steps, but only when the back end has it', async () => {
  backend.answer({ method: 'PUT', path: `${GOAL}/meta-passos`, status: 422, body: NO });
  await renderApp(<MetaPassosForm />, {
    as: 'marina',
    params: { meta: 6000 },
    routes: ['Suporte'],
  });
  await type('Meta de passos diária', '0');
  await press('SALVAR');
  expect(toasts()).toEqual(['A meta de passos deve ser maior que zero.']);
  expect(changes()).toEqual([]);

  await type('Meta de passos diária', '8.0001234');
  await press('SALVAR');
  await isAt('Suporte');
  await back();
  expect(screen.getByDisplayValue('800012')).toBeVisible();
  await press('SALVAR');
  await isAt('Before');
  expect(toasts()).toEqual([]);
  expect(changes().map(({ body }) => body)).toEqual([
    { metaPassos: '800012' },
    { metaPassos: '800012' },
  ]);
});

it('gives nobody their old goal back', async () => {
  await renderApp(<MetaPassosForm />, { as: 'marina', params: { meta: 6000 } });
  await screen.findByDisplayValue('6000');
  backend.answer({ method: 'GET', path: GOAL, body: { metaPassos: 9000 } });
  await away(HOUR);
  await screen.findByDisplayValue('9000');
});

it('begins with none for a member whose programme has no settings', async () => {
  backend.answer({ method: 'GET', path: GOAL, status: 204 });
  await renderApp(<ChartCardPassos total={500} />, { as: 'marina' });
  await screen.findByText('0 PASSOS FALTANTES');
  expect(toasts()).toEqual([]);
});
