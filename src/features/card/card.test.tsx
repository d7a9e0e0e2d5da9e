import { Dimensions, StyleSheet, Text } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { openFromAnywhere } from '@/core/navigation';
import { say } from '@/core/say';
import { dispatch, getState } from '@/core/store';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
  within,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../backend/accounts';
import { CardBack } from './faces/CardBack';
import { CardFront } from './faces/CardFront';
import { Popover } from './faces/Popover';
import { transformarNomeCorvia } from './faces/transformarNomeCorvia';
import { HomeCard } from './home/HomeCard';
import { token } from './slice';
import { qrToken } from './token/qrToken';

const MARINA = 501;
const CARD = '01000000000123458';
const TOKEN = '/cartaovirtual/app/v1/cartoes/token/{cartao}';
const FAILED = 'Não foi possível gerar o token!';

const askForFaceCheck = () =>
  backend.change(MARINA, {
    authorities: [...BASE_AUTHORITIES, F.FUNC_CARTAO_VIRTUAL_TOKEN_POSITIVACAO],
  });

/** Each is asked for once more before it counts as failed. */
const failTokens = (count: number) =>
  backend.answer({ method: 'POST', path: TOKEN, drop: true, times: 2 * count });

const tokenCalls = () =>
  backend.log.filter(({ path }) => path.includes('/cartoes/token/')).map(({ body }) => body);

/** Time goes on in steps: what a timer sets off needs its turn before the next one is due. */
async function pass(...steps: number[]) {
  for (const ms of steps) await advance(ms);
}

async function openTokenTab() {
  phone.clock.pause();
  await renderApp('CartaoVirtual', { as: 'marina' });
  await press('Marina Souza Prado');
  await pass(500);
  await press(/QRCode\/Token/);
}

it.each([
  [undefined, '123', ''],
  ['', undefined, ''],
  ['QR1', undefined, '3QR1          '],
  ['QR1', '123456', '2QR1123456    '],
  ['QR1', '12345678901', '2QR112345678901'],
])('writes card %p and token %p into the QR code', (qrcode, text, payload) => {
  expect(qrToken(qrcode, text)).toBe(payload);
});

it.each([
  [{ tempoExpiracao: 5000 }, 5000],
  [{ tempoExpiracao: '5000' as never }, 5000],
  [{ tempoExpiracao: 5000, expiracaoPositivacaoMinutos: 2 }, 120_000],
  [{ tempoExpiracao: 5000, expiracaoPositivacaoMinutos: 0 }, 5000],
  [{ tempoExpiracao: 0 }, undefined],
  [undefined, undefined],
])('keeps a token of %p for %p ms', async (record, lifetime) => {
  await renderApp();
  phone.clock.pause();
  phone.clock.set('2026-03-01T12:00:00Z');
  dispatch(token({ cartao: CARD, token: record }));
  const { dataExpiracao } = getState().cartaoVirtual.token[CARD] ?? {};
  expect(dataExpiracao && Date.parse(dataExpiracao) - Date.parse('2026-03-01T12:00:00Z')).toBe(
    lifetime,
  );
});

it('counts down by the clock, also after the phone has slept, and then gets a new token', async () => {
  await openTokenTab();
  expect(await screen.findByText('00:05:00')).toBeVisible();
  expect(tokenCalls()).toEqual([{ lat: null, lng: null, precisao: null }]);
  await pass(1, 1000, 500);
  expect(screen.getByText('00:04:58')).toBeVisible();

  const end = Date.parse(getState().cartaoVirtual.token[CARD]?.dataExpiracao ?? '');
  const wakeUp = () => act(async () => void phone.emit('appEvents.onState', 'active'));
  phone.clock.set(end - 9300);
  await wakeUp();
  expect(screen.getByText('00:00:09')).toBeVisible();

  phone.clock.set(end + 60_000);
  await wakeUp();
  expect(await screen.findByText('00:05:00')).toBeVisible();
  expect(tokenCalls()).toHaveLength(2);
});

it('shows for a minute that no token could be had, or until the next try', async () => {
  failTokens(2);
  await openTokenTab();
  expect(await screen.findByRole('alert')).toHaveTextContent(FAILED, { exact: false });
  expect(screen.getByText('00:01:00')).toBeVisible();
  await advance(60_000);
  await waitFor(() => expect(tokenCalls()).toHaveLength(4));
  expect(await screen.findByText(FAILED)).toBeVisible();

  backend.answer({ method: 'POST', path: TOKEN, delay: 1000 });
  await press('Meu cartão');
  await press(/QRCode\/Token/);
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(await screen.findByText('Token gerado com sucesso!')).toBeVisible();
});

it('keeps the token that still holds when there is no signal for a new one', async () => {
  await openTokenTab();
  await screen.findByText('Token gerado com sucesso!');
  const text = getState().cartaoVirtual.token[CARD]?.token ?? '';
  failTokens(1);
  await press('Meu cartão');
  await press(/QRCode\/Token/);
  await waitFor(() => expect(tokenCalls()).toHaveLength(3));
  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(toasts()).toEqual([]);
});

it('asks for the face check only once the phone is known to be online', async () => {
  askForFaceCheck();
  phone.hang('network.online');
  await openTokenTab();
  expect(screen.queryByText('Confirmação de identidade')).toBeNull();
  expect(tokenCalls()).toHaveLength(0);

  await act(async () => phone.release('network.online', true));
  expect(await screen.findByText('Confirmação de identidade')).toBeVisible();
  // A phone may take a weak signal for none.
  await act(async () => void phone.emit('network.onOnline', false));
  expect(await screen.findByText('Token gerado com sucesso!')).toBeVisible();

  await act(async () => {
    dispatch(token({ cartao: CARD, token: { token: 'F4CE', positivacaoFacial: true } }));
    phone.set({ online: true });
  });
  expect(await screen.findByText('Confirmação de identidade')).toBeVisible();
  const checked = { token: 'F4CE', positivacaoFacial: true, expiracaoPositivacaoMinutos: 30 };
  await act(async () => void dispatch(token({ cartao: CARD, token: checked })));
  expect(screen.getByText('F4CE')).toBeVisible();
});

it('opens the token over the home and closes it when its time is up', async () => {
  phone.clock.pause();
  await renderApp(<HomeCard />, { as: 'marina' });
  await pass(500);
  const named = screen.getAllByText('Marina Souza Prado').length;
  // Who stands at a reception desk waits for the token alone.
  holdAnswers(/configuracao\/BENEFICIARIO$/);
  await press('Gerar token');
  expect(await screen.findByText('Token gerado com sucesso!')).toBeOnTheScreen();
  expect(screen.getAllByText('Marina Souza Prado')).toHaveLength(named + 1);
  await pass(300_000, 500);
  await waitFor(() =>
    expect(screen.queryByText('Token gerado com sucesso!')).not.toBeOnTheScreen(),
  );
});

it('stays open for the new token that was asked for shortly before the old one ended', async () => {
  phone.clock.pause();
  await renderApp(<HomeCard />, { as: 'marina' });
  await pass(500);
  await press('Gerar token');
  await screen.findByText('Token gerado com sucesso!');
  const former = getState().cartaoVirtual.token[CARD]?.token ?? '';
  await press('OK');
  await pass(298_000);
  const answer = holdAnswers(/cartoes\/token/);
  await press('Gerar token');
  expect(screen.getByText(former)).toBeOnTheScreen();
  await pass(2000, 500);
  expect(screen.queryByText(former)).toBeNull();
  await answer();
  expect(await screen.findByText('Token gerado com sucesso!')).toBeOnTheScreen();
  await pass(300_000, 500);
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull());
});

it('says that there is no new token once the old one ends, where it was asked for in vain', async () => {
  phone.clock.pause();
  await renderApp(<HomeCard />, { as: 'marina' });
  await pass(500);
  await press('Gerar token');
  await screen.findByText('Token gerado com sucesso!');
  await press('OK');
  await pass(290_000);
  failTokens(2);
  await press('Gerar token');
  await pass(5000);
  expect(screen.getByText('Token gerado com sucesso!')).toBeOnTheScreen();
  await pass(5000, 500);
  expect(await screen.findByText(FAILED)).toBeOnTheScreen();
  await pass(60_000, 500);
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull());
});

const touch = (pageX: number) => ({ nativeEvent: { changedTouches: [{ pageX }] } });

it('lets the cards move once no finger is on them, then follows a swipe that came too early', async () => {
  phone.clock.pause();
  await renderApp(<HomeCard />, { as: 'marina' });
  const button = await screen.findByText('Gerar token');
  fireEvent(button, 'touchStart', touch(300));
  await pass(500, 500, 1000);
  expect(screen.queryByRole('adjustable')).toBeNull();

  fireEvent(button, 'touchEnd', touch(100));
  await pass(100, 500);
  expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: 'Cartão 2 de 3' });
});

it('opens the token that a face check has brought to the home, each time once', async () => {
  await renderApp(undefined, { as: 'marina' });
  const [abrirToken] = getState().beneficiario.cartoes ?? [];
  for (const _ of ['the first check', 'the next']) {
    await open('Home', { abrirToken });
    await advance(300);
    await press('OK');
    await waitFor(() => expect(screen.queryByText('OK')).toBeNull());
  }
  expect(currentRoute().params).not.toHaveProperty('abrirToken', abrirToken);
});

it('shows what a face check has brought, and asks for another one where that has ended', async () => {
  askForFaceCheck();
  await renderApp(undefined, { as: 'marina' });
  const [abrirToken] = getState().beneficiario.cartoes ?? [];
  const checked = { token: 'F4CE', expiracaoPositivacaoMinutos: 30 };
  await act(async () => void dispatch(token({ cartao: CARD, token: checked })));
  await open('Home', { abrirToken });
  await advance(300);
  await screen.findByText('F4CE');
  await press('OK');
  await advance(31 * 60_000);
  await open('Home', { abrirToken });
  await advance(300);
  expect(await screen.findByText('Confirmação de identidade')).toBeVisible();
});

it.each([
  [{ drop: true, times: 2 }, /^Verifique sua conexão/],
  [{ status: 400, body: { errorCode: 'CVT-1', errorMessage: 'Cartão vencido' } }, 'Cartão vencido'],
])("says in the token's dialog why there is none: %j", async (answer, why) => {
  backend.answer({ method: 'POST', path: TOKEN, ...answer });
  await renderApp(<HomeCard />, { as: 'marina' });
  await press('Gerar token');
  await screen.findByText(FAILED);
  expect(screen.getByText(why)).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

it('offers neither token nor number of a blocked card', async () => {
  await renderApp(<HomeCard />, { as: 'cartaobloqueado' });
  expect(await screen.findByText('Cartão bloqueado')).toBeVisible();
  expect(screen.queryByText('Gerar token')).toBeNull();
  fireEvent.press(screen.getByText('0 100 000000519000 5'));
  expect(phone.calls('clipboard.copy')).toHaveLength(0);
});

it('draws what a card has and leaves out what it has not', async () => {
  await renderApp(<CardFront cartao={{ numero: '12', nome: 'ANA' }} />, { as: 'marina' });
  expect(screen.getByText('12')).toBeVisible();
  expect(screen.getByText('Vale')).toBeVisible();
  expect(screen.queryByText('Nome Social do Beneficiário')).toBeNull();
  const singular = { telefoneAtendimento: '0800 123 4567', telefoneAtendimento2: '-' };
  await renderApp(<CardBack cartao={{ numero: '12', nome: 'ANA', singular }} />);
  expect(screen.getByText('0800 123 4567')).toBeVisible();
  expect(screen.queryByText('-')).toBeNull();
});

it("shows toasts over the card's popover, whose window hides the app's own", async () => {
  const anchor = { right: 300, top: 500 };
  await renderApp(
    <Popover anchor={anchor} height={90} label="Mais" onClose={() => {}} width={220}>
      {null}
    </Popover>,
  );
  await act(async () => void say('error', 'Sem conexão'));
  expect(within(screen.getByLabelText('Mais')).getByText('Sem conexão')).toBeTruthy();
});

it("takes the card's popover away while another page covers the card", async () => {
  await renderApp(
    <Popover
      anchor={{ right: 300, top: 500 }}
      height={90}
      label="Mais"
      onClose={() => {}}
      width={220}
    >
      {null}
    </Popover>,
    { routes: ['Home'] },
  );
  const isThere = () => screen.queryByLabelText('Mais', { includeHiddenElements: true }) !== null;
  expect(isThere()).toBe(true);
  await act(async () => openFromAnywhere('Home', undefined));
  expect(isThere()).toBe(false);
  await back();
  expect(isThere()).toBe(true);
});

it.each([
  ['left', -40],
  ['right', 5000],
])('keeps the popover of a card that slides in from the %s on the screen', async (_, right) => {
  await renderApp(
    <Popover anchor={{ right, top: 500 }} height={90} label="Mais" onClose={() => {}} width={220}>
      <Text>Via</Text>
    </Popover>,
  );
  let sheet = screen.getByText('Via').parent;
  while (sheet && String(sheet.type) !== 'View') sheet = sheet.parent;
  const place = StyleSheet.flatten(sheet?.props.style).right;
  expect(place).toBeGreaterThan(0);
  expect(place).toBeLessThan(Dimensions.get('window').width - 220);
});

it('names cooperatives without the brand', () => {
  expect(transformarNomeCorvia('CORVIA VALE DO CORVIA')).toBe('Vale Do Corvia');
});
