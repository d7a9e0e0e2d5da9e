/*
 * Follows the shield that covers a newly opened page for a moment, with the clock stopped, and the
 * cases that go without it.
 */
import { touch } from '@/core/calm';
import { advance, back, fireEvent, open, press, renderApp, screen, see, stopTime } from '@/testing';

const shield = () => screen.queryByTestId('shield');

it('no tap goes through to a page that has just come, but each counts as the app opens and on tabs', async () => {
  await renderApp(undefined, { as: 'marina' });
  await see('Financeiro');
  expect(shield()).toBeNull();

  await stopTime();
  await open('Perfil');
  await advance(0);
  expect(shield()).toBeNull();

  touch();
  await open('GerenciamentoCompartilhamento');
  await see('Meus dependentes');
  // The shield lasts 400 ms: it still stands at 399 and is gone 1 later, so the touch in between
  // does not start the time anew.
  await advance(399);
  // Who taps on and on gets through.
  fireEvent(screen.getByTestId('shield'), 'touchStart');
  await advance(1);
  expect(shield()).toBeNull();

  await press('Meus dependentes');
  await see('Rui está pedindo a visualização.');
  expect(shield()).toBeNull();

  await back();
  expect(shield()).toBeVisible();
});
