/*
 * Drives the check-in screens through the rendered app, against a backend, phone and clock that
 * the tests control. A test queues its answers before it renders, since the screens load on
 * mounting, then plays the face check with followInstructions and waitForPhoto. It judges by the
 * text on the screen, the requests logged and the check-in in the store. That store is shared by
 * the screens, so several tests mount two of them together or replace its content midway.
 */
import { act, waitFor } from '@testing-library/react-native';
import type { Usuario } from '@/core/member';
import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { clock } from '@/platform/clock';
import {
  advance,
  away,
  backend,
  holdAnswers,
  isAt,
  phone,
  press,
  pull,
  renderApp,
  screen,
} from '@/testing';
import type { Checkin } from '../services';
import { followInstructions, see, waitForPhoto } from '../testFaces';
import { addressLine } from './addressLine';
import { isPositivado } from './expiry';
import { PositivacaoFacialCheckin } from './PositivacaoFacialCheckin';
import { PositivacaoFacialHome } from './PositivacaoFacialHome';
import { PositivacaoFacialStack } from './PositivacaoFacialStack';
import { Positivar } from './Positivar';

const STATE = '/positivacao/app/v1/positivacao/beneficiario';
const PLACES = `${STATE}/{cartao}/enderecos`;
const CHECK = `${STATE}/atendimento`;
const MINUTE = 60_000;

/**
 * Cuts the milliseconds off, so 10:00:00.500Z becomes 10:00:00Z. The expiry can lie up to a second
 * earlier than asked for.
 */
const inMinutes = (minutes: number) =>
  `${new Date(clock.now() + minutes * MINUTE).toISOString().slice(0, 19)}Z`;

const checkedIn = (minutes: number) => ({
  positivado: true,
  cadastroRealizado: true,
  expiracao: inMinutes(minutes),
});

it('checks a member in at a place of care', async () => {
  await renderApp(<PositivacaoFacialStack />, { as: 'fabio', routes: ['Home'] });
  await press('Continuar');
  await press(/Clínica Batel/);
  await advance(1000);
  await screen.findByText('Escolha um local iluminado');
  await press('Continuar');
  await followInstructions();
  await waitForPhoto();
  // This wording belongs to the end of the face check. ProgressoPositivacao has a colon after "em"
  // and would write the time like "29m 59s".
  await screen.findByText(/expira em 29 minutos/);

  const geolocalizacaoPrestador = {
    login: 'clinica.batel',
    nome: 'Clínica Batel',
    crm: '12345',
    prestador: '77',
    idEndereco: 501,
    geolocalizacao: { lat: -25.4428, lng: -49.2875 },
  };
  // Compares only the place within the request. If no request went out, the body is undefined and
  // the expectation fails as well.
  expect(backend.log.find(({ path }) => path === CHECK)?.body).toEqual(
    expect.objectContaining({ geolocalizacaoPrestador }),
  );
  await press('Fechar');
  await isAt('Home');
  // The name got into the store from the place chosen, which Positivar merges into the check-in.
  expect(getState().positivacao).toMatchObject({ positivado: true, nome: 'Clínica Batel' });
});

it('takes no photo when the face goes away during the countdown', async () => {
  await renderApp(<Positivar />, { as: 'fabio' });
  await followInstructions();
  await advance(1000);
  // The face is lost after the countdown began and before the photo is due.
  await see(undefined);
  await waitForPhoto();
  expect(screen.getByText('Precisamos recomeçar o reconhecimento facial')).toBeTruthy();
  expect(phone.calls('faceCamera.take')).toEqual([]);
});

it('begins anew when the app was left, and when the camera gives no photo', async () => {
  await renderApp(<Positivar />, { as: 'fabio' });
  await followInstructions();
  await act(async () => phone.emit('appEvents.onState', 'background'));
  await waitForPhoto();
  // Must be checked before the next round, which does ask the camera for a photo.
  expect(phone.calls('faceCamera.take')).toEqual([]);

  // The camera yields nothing once. The round after that gets a photo and succeeds.
  phone.answer('faceCamera.take', undefined, 1);
  await followInstructions();
  await waitForPhoto();
  expect(screen.getByText('Vamos começar o reconhecimento facial')).toBeTruthy();
  await followInstructions();
  await waitForPhoto();
  expect(await screen.findByText('Tudo certo!')).toBeTruthy();
});

// The first and last codes have texts of their own in place of the backend's message. POS-13 shows
// the message itself, and the anchors in its pattern prove that the code before it was cut off.
it.each([
  ['POS-2', 'POS-2: Rosto não reconhecido', /Não conseguimos te identificar/],
  ['POS-13', 'POS-13: A foto ficou escura', /^A foto ficou escura$/],
  ['POS-99', 'POS-99: Falha', /O sistema está instável/],
])('explains %s and lets the member try again', async (errorCode, errorMessage, shown) => {
  backend.answer({ method: 'POST', path: CHECK, status: 422, body: { errorCode, errorMessage } });
  await renderApp(<Positivar />, { as: 'fabio', routes: ['Home'] });
  await followInstructions();
  await waitForPhoto();
  expect(await screen.findByText(shown)).toBeTruthy();
  // A refused photo must leave no check-in behind, whatever the screen says.
  expect(isPositivado(getState().positivacao)).toBe(false);

  await press('Ok, tentar novamente');
  await followInstructions();
  await waitForPhoto();
  expect(await screen.findByText('Tudo certo!')).toBeTruthy();
});

it('counts an empty answer as a failure', async () => {
  backend.answer({ method: 'POST', path: CHECK, body: '', times: 2 });
  await renderApp(<Positivar />, { as: 'fabio' });
  await followInstructions();
  await waitForPhoto();
  expect(await screen.findByText('O sistema está instável')).toBeTruthy();
  expect(isPositivado(getState().positivacao)).toBe(false);
});

it('offers the extension in the last 15 minutes and ends the check-in by itself', async () => {
  // The button is due 15 minutes before the end, so with 16 minutes it comes about one minute
  // after loading.
  backend.answer({ method: 'GET', path: STATE, body: checkedIn(16) });
  backend.answer({ method: 'GET', path: PLACES, body: {} });
  await renderApp(<PositivacaoFacialCheckin />, { as: 'fabio' });
  await screen.findByText(/expira em/);
  expect(screen.queryByText('Estender')).toBeNull();

  await advance(MINUTE + 1000);
  expect(screen.getByText('Estender')).toBeTruthy();
  // Together with the step before, 16 minutes and 1 second have passed, just beyond the expiry.
  await advance(15 * MINUTE);
  await waitFor(() => expect(screen.queryByText(/expira em/)).toBeNull());
  expect(screen.getByText('Continuar')).toBeTruthy();
  // Nobody pressed anything: the countdown itself took the check-in back.
  expect(getState().positivacao.positivado).toBe(false);
});

it('stands though the state from before it comes late', async () => {
  // Holds the first request for the state until release() is called. The $ leaves the requests for
  // places and for the face check alone, as their paths go on after "beneficiario".
  const release = holdAnswers(/positivacao\/beneficiario$/, 1);
  backend.answer({ method: 'GET', path: PLACES, body: {}, times: 3 });
  backend.answer({
    method: 'GET',
    path: STATE,
    body: { cadastroRealizado: true, positivado: false },
  });
  await renderApp(
    <>
      <PositivacaoFacialHome />
      <Positivar />
    </>,
    { as: 'fabio' },
  );
  await followInstructions();
  await waitForPhoto();
  await screen.findByText('Tudo certo!');
  // The older answer, with positivado: false, now arrives after the face check has succeeded and
  // must not undo it.
  await release();
  expect(isPositivado(getState().positivacao)).toBe(true);
});

it('names no place where it was not made', async () => {
  // An expired check-in that still names its place. The later positivado: false overrides the true
  // from checkedIn.
  const atPlace = { ...checkedIn(0), positivado: false, idEndereco: 501, nome: 'Clínica Batel' };
  backend.answer({ method: 'GET', path: STATE, body: atPlace });
  await renderApp(
    <>
      <PositivacaoFacialHome />
      <Positivar />
    </>,
    { as: 'fabio' },
  );
  // Waits until the old place is in the store. Otherwise the test could pass without there being a
  // name to remove.
  await waitFor(() => expect(getState().positivacao).toMatchObject(atPlace));
  await followInstructions();
  await waitForPhoto();
  await screen.findByText(/Positivação facial expira em/);
  expect(screen.queryByText('Clínica Batel')).toBeNull();
});

const SOUTH = {
  idEndereco: 500,
  nome: 'Clínica Sul',
  logradouro: 'Rua A',
  numero: '9',
  bairro: 'Sul',
};
/**
 * Has neither numero nor bairro on purpose: if those of SOUTH were left in the store, the address
 * would read "Rua B, 9 - Sul" instead of "Rua B".
 */
const NORTH = { login: 'norte', idEndereco: 502, nome: 'Clínica Norte', logradouro: 'Rua B' };

it('follows check-ins that were made elsewhere, and keeps nothing of the places before', async () => {
  backend.answer({ method: 'GET', path: PLACES, body: {}, times: 3 });
  // Each call gives other minutes and so another expiracao, by which updateCheckin recognises
  // another check-in and clears the place before adding the new one.
  const answerWith = (minutes: number, place?: object) =>
    backend.answer({ method: 'GET', path: STATE, body: { ...checkedIn(minutes), ...place } });
  answerWith(10, SOUTH);
  await renderApp(<PositivacaoFacialCheckin />, { as: 'fabio' });
  await screen.findByText('Rua A, 9 - Sul');
  answerWith(20, NORTH);
  await pull();
  await screen.findByText('Rua B');
  // No place at all this time, so the name of the one before has to go while the countdown stays.
  answerWith(25);
  await pull();
  await waitFor(() => expect(screen.queryByText('Clínica Norte')).toBeNull());
  expect(screen.getByText(/expira em/)).toBeTruthy();
});

it('says of the chosen place what is known of it, also once the check-in is loaded', async () => {
  // With 10 minutes left the check-in is already within the last 15, so "Estender" is there at
  // once.
  backend.answer({ method: 'GET', path: STATE, body: { ...checkedIn(10), ...SOUTH } });
  backend.answer({ method: 'GET', path: PLACES, body: { enderecos: [NORTH] } });
  await renderApp(<PositivacaoFacialStack />, { as: 'fabio', routes: ['Home'] });
  await press('Estender');
  await press(/Clínica Norte/);
  await advance(1000);
  await press('Continuar');
  await followInstructions();
  await waitForPhoto();
  await screen.findByText(/expira em 29 minutos/);
  await press('Fechar');
  await isAt('Home');
  const checkin: Checkin = getState().positivacao;
  // Only the street is known of the new place; number and district of SOUTH must not fill the
  // gaps.
  expect(addressLine(checkin)).toBe('Rua B');
});

it('never counts for another member', async () => {
  backend.answer({ method: 'GET', path: STATE, body: checkedIn(30) });
  backend.answer({ method: 'GET', path: PLACES, body: {} });
  await renderApp(<PositivacaoFacialHome />, { as: 'fabio' });
  await screen.findByText(/expira em/);
  expect(isPositivado(getState().positivacao)).toBe(true);

  const { usuario, ...record } = getState().beneficiario;
  const dependant = { ...record, usuario: { ...usuario, id: 999, cartao: undefined } as Usuario };
  // The reload fails, so no fresh state can reset the check-in. That it no longer counts must come
  // from the change of member alone.
  backend.answer({ method: 'GET', path: STATE, status: 500 });
  await act(async () => dispatch(beneficiario(dependant)));
  expect(isPositivado(getState().positivacao)).toBe(false);
  expect(await screen.findByRole('alert')).toHaveTextContent(/erro ao verificar/);
  expect(screen.queryByText(/expira em/)).toBeNull();
});

it('is asked for again for who comes back to a home that could not tell of it', async () => {
  backend.answer({ method: 'GET', path: STATE, status: 500 });
  await renderApp(<PositivacaoFacialHome />, { as: 'fabio' });
  await screen.findByRole('alert');
  // The failing answer was used up by the first load, so the one after coming back succeeds.
  await away(MINUTE);
  expect(await screen.findByText('Check-in para atendimento')).toBeTruthy();
});

it('keeps nobody waiting for a phone that cannot tell whether it may be located', async () => {
  // The request for the permission ends in an error instead of a yes or no, and the screen still
  // has to get past waiting.
  phone.fail('permissions.request', 'timeout');
  await renderApp(<PositivacaoFacialCheckin />, { as: 'fabio' });
  expect(await screen.findByText('Permissão para usar localização')).toBeTruthy();
});

it('tells a member whose cooperative asks for no face check', async () => {
  await renderApp(<PositivacaoFacialCheckin />, { as: 'marina' });
  expect(await screen.findByText('Você não precisa fazer o check-in')).toBeTruthy();
  // Not only the text matters: nothing may be requested, since useCadastroDocumento hands useLoad
  // false instead of arguments.
  expect(backend.log.filter(({ path }) => path.includes('positivacao'))).toEqual([]);
});

it('says that the places could not be loaded, and asks for them again', async () => {
  backend.answer({ method: 'GET', path: PLACES, status: 500 });
  await renderApp(<PositivacaoFacialCheckin />, { as: 'fabio' });
  await press('Continuar');
  await screen.findByText('Não foi possível carregar os locais de atendimento');
  // The failure is told in its place on the screen and must not appear a second time as a toast.
  // loadCheckin reports it by leaving out enderecos, whereas an empty list means that there are no
  // places.
  expect(getState().toast).toEqual([]);
  await press('Tentar novamente');
  expect(await screen.findByText(/Clínica Batel/)).toBeTruthy();
});
