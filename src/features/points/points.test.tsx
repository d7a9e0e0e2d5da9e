import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PointsToast } from '@/app/PointsToast';
import { createStore } from '@/app/store';
import { phone } from '@/platform/phone';
import { announcePoints, type GamificacaoPontos } from '.';

const earn = (earned: GamificacaoPontos | null) => act(async () => announcePoints(earned));
const wait = (ms: number) => act(() => phone.clock.advance(ms));
const news = () => screen.queryByText(/^Você acaba de conquistar/)?.props.children;

beforeEach(() => phone.clock.pause());
afterEach(() => phone.clock.run());

test('points are announced once and for their time, and none are congratulated on without a number', async () => {
  const store = createStore([]);
  render(<PointsToast />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  await earn(null);
  await earn({ notificacao: false, totalPontuacaoAdicionada: 10 });
  await earn({ notificacao: true, totalPontuacaoAdicionada: 0 });
  await earn({ notificacao: true });
  expect(store.getState().gamificationToast.visible).toBe(false);

  await earn({ notificacao: true, totalPontuacaoAdicionada: 1 });
  await screen.findByText('Parabéns!');
  expect(news()).toBe('Você acaba de conquistar 1 ponto de vitalidade!');

  // A second notice changes the number and leaves the banner its time.
  await wait(1000);
  await earn({ notificacao: true, totalPontuacaoAdicionada: 20 });
  expect(news()).toBe('Você acaba de conquistar 20 pontos de vitalidade!');
  await wait(2299);
  expect(news()).toBeDefined();
  await wait(1);
  expect(news()).toBeUndefined();
});
