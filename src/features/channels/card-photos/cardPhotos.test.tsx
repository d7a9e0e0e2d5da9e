/*
 * Drives the card photo screen from choosing a photo to its upload and removal, against a fake
 * backend and a fake phone. A card is opened by its name, which brings up a sheet with the actions
 * for its photo; the tests then read the outcome from the images drawn, the changes logged and the
 * toasts shown. Held and lost answers put the screen into states between a request and its result.
 * What a test sets on `backend` or `phone` must be in place before the press that needs it.
 */
import { Image } from 'expo-image';
import { atualizarCartoes } from '@/core/slices';
import { dispatch } from '@/core/store';
import {
  act,
  back,
  backend,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { EditarFotos } from './EditarFotos';

const MARINA = '01000000000123458';
const PHOTO = '/cartaovirtual/app/v1/cartoes/foto/{cartao}';

/**
 * Shortens each change to its method and the last five characters of the path, so the card
 * 01000000000123458 gives 'DELETE 23458'.
 */
const changes = () =>
  backend.log
    .filter(({ method, path }) => method !== 'GET' && path.includes('/cartoes/foto/'))
    .map(({ method, path }) => `${method} ${path.slice(-5)}`);
/**
 * The query gives an empty array where no image is drawn, so a test can expect 0 without an
 * exception.
 */
const photos = () => screen.UNSAFE_queryAllByType(Image).length;

/**
 * Needs the sheet to be closed at the start: the name must then stand exactly twice, which proves
 * that the sheet belongs to the card pressed.
 */
async function openCard(name = /^Marina/) {
  await press(name);
  await screen.findByText('ENVIAR FOTO');
  // In its row, and in the sheet.
  expect(screen.getAllByText(name)).toHaveLength(2);
}

const photo = () => new File(['x'], 'eu.jpg', { type: 'image/jpeg' });

beforeEach(() => {
  phone.answer('files.download', async () => ({ status: 200, uri: 'file:///photo.png' }));
});

it('gives a card a photo, and takes it away again', async () => {
  phone.answer('pickers.choosePhoto', photo());
  await renderApp('EditarFotos', { as: 'marina' });
  await openCard();
  expect(screen.queryByText('Remover foto atual')).toBeNull();
  // The upload reaches the backend but its answer does not come back, and yet the photo must show
  // and no toast may appear by the end of the test.
  loseAnswer(/cartoes\/foto/);
  await press('Escolher foto');
  await waitFor(() => expect(photos()).toBe(1));
  const stored = ['profile-photo', `${MARINA}_${MARINA}.png`];
  // The home beneath keeps the card's logo as well.
  const kept = () => phone.calls('files.download').map(({ args }) => args.slice(1, 3));
  // Other downloads are logged too, so the pair of the second and third argument only has to be
  // among them.
  await waitFor(() => expect(kept()).toContainEqual(stored));

  await openCard();
  await press('Remover foto atual');
  await waitFor(() => expect(photos()).toBe(0));
  await openCard();
  expect(screen.queryByText('Remover foto atual')).toBeNull();
  expect(changes().at(-1)).toBe('DELETE 23458');
  expect(toasts()).toEqual([]);
});

it('leaves everything as it was without a photo, and where it is refused', async () => {
  // The picker gives back nothing, as when it is closed without a choice; no change may be sent
  // then.
  phone.answer('pickers.choosePhoto', undefined);
  await renderApp(<EditarFotos />, { as: 'marina', routes: ['Suporte'] });
  await openCard();
  await press('Escolher foto');
  await waitFor(() => expect(phone.calls('pickers.choosePhoto')).toHaveLength(1));
  expect(changes()).toEqual([]);

  const body = { errorCode: 'CAR-1', errorMessage: 'Envie uma foto.' };
  backend.answer({ method: 'POST', path: PHOTO, status: 422, body });
  phone.answer('pickers.choosePhoto', photo());
  await openCard();
  await press('Escolher foto');
  await isAt('Suporte');
  await back();
  // Once the refusal has led to the support screen and back, neither the refused photo nor its
  // loading sign may be left.
  expect(photos()).toBe(0);
  expect(screen.queryByLabelText('Carregando')).toBeNull();
});

it('tells of no failure once the photo is there', async () => {
  phone.answer('pickers.choosePhoto', photo());
  await renderApp('EditarFotos', { as: 'marina' });
  const path = '/jwt/app/v1/configuracao/BENEFICIARIO';
  backend.answer({ method: 'GET', path, status: 500, times: 9 });
  // The failing answers are held until the upload is logged, so the failure arrives after the
  // change and not before it.
  const release = holdAnswers(/BENEFICIARIO$/);
  await openCard();
  await press('Escolher foto');
  await waitFor(() => expect(changes()).toHaveLength(1));
  await release();
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
  expect(toasts()).toEqual([]);
});

it('sends one photo after the other, and says so', async () => {
  const release = holdChanges(/cartoes\/foto/);
  phone.answer('pickers.choosePhoto', photo());
  await renderApp(<EditarFotos />, { as: 'marina' });
  await openCard();
  await press('Escolher foto');
  await screen.findByLabelText('Carregando');
  await openCard(/^Rui/);
  await press('Escolher foto');
  // The second card is turned away before the picker opens, which is why the picker is counted
  // once at the end.
  expect(toasts()).toEqual(['Aguarde: uma foto ainda está sendo atualizada.']);
  await release();
  await waitFor(() => expect(photos()).toBe(1));
  expect(phone.calls('pickers.choosePhoto')).toHaveLength(1);
});

it('says that there is no card', async () => {
  await renderApp(<EditarFotos />, { as: 'marina' });
  await act(async () => void dispatch(atualizarCartoes([])));
  expect(screen.getByText('Nenhum cartão encontrado')).toBeVisible();
});
