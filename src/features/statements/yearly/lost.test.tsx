import { loseAnswer, renderApp, toasts } from '@/testing';
import { sendTo } from './testYears';

it.each([
  ['DemonstrativoIR', /impostorenda\/email$/],
  ['DeclaracaoQuitacao', /quitacao\/email$/],
] as const)('%s goes out by e-mail, though the answer is lost', async (document, address) => {
  await renderApp(document, { as: 'marina' });
  loseAnswer(address);
  await sendTo('contador@example.com');
  expect(toasts()).toEqual(['Email enviado com sucesso.']);
});
