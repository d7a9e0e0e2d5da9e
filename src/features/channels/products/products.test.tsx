/*
 * Checks the products and their detail page against a simulated backend and phone: which cards
 * open, how the photo is sized and asked for again, and what changing the card does. Photos never
 * load by themselves here; the tests fire the load and error events.
 */
import {
  act,
  back,
  backend,
  fireEvent,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';

const PRODUTOS = '/singular/app/v1/produtos/beneficiario/{cartao}';
/**
 * Twice as wide as high, so the style has to come out at a ratio of 2.
 */
const PHOTO = { source: { width: 1000, height: 500 } };
const EMPTY = 'Nenhum resultado encontrado.';

const open = () => renderApp('Produtos', { as: 'marina' });
const answer = (body: unknown) => backend.answer({ method: 'GET', path: PRODUTOS, body });

it('opens the products that have details, and draws the photo at its own proportions', async () => {
  // Stands first in parametrosProduto, so its phone is the one shown; the second entry, with phone
  // 1, is to be ignored.
  const vida = { telefone: '2733334444', textoPadrao: '<p>Cobertura</p>', imagem: 'a&b.png' };
  answer([
    { nome: 'PLANO VIDA', registroANS: '482001', parametrosProduto: [vida, { telefone: '1' }] },
    { nome: 'ODONTO', parametrosProduto: [] },
  ]);
  await open();
  await screen.findByText('Registro na ANS: 482001');
  expect(screen.getByText('Registro na ANS: -')).toBeVisible();
  // Its list of details is empty, so the press must leave the route as it is.
  await press('ODONTO');
  await isAt('Produtos');

  await press('PLANO VIDA');
  await isAt('DetalhesProduto');
  await screen.findByText('Cobertura');
  const photo = await screen.findByLabelText('Foto do produto');
  // Mounted but transparent until the load event tells its size.
  expect(photo).toHaveStyle({ opacity: 0 });
  await act(async () => fireEvent(photo, 'load', { nativeEvent: PHOTO }));
  const { width, height } = screen.getByLabelText('Foto do produto').props.style;
  expect(width / height).toBe(2);

  await press(/^Ligar/);
  // The number 2733334444 is dialled with a 0 put in front.
  await waitFor(() => expect(phone.calls('links.open')[0]?.args[0]).toBe('tel:02733334444'));
});

it('asks again for a photo that is all there is to a product', async () => {
  answer([{ nome: 'PLANO VIDA', parametrosProduto: [{ imagem: 'a.png' }] }]);
  await open();
  await press('PLANO VIDA');
  const photo = await screen.findByLabelText('Foto do produto');
  // With neither phone nor text the photo is alone, and so its failure shows the retry button.
  await act(async () => fireEvent(photo, 'error', { nativeEvent: { error: 'x' } }));
  await press('Tentar novamente');
  expect(await screen.findByLabelText('Foto do produto')).toBeOnTheScreen();
});

it('lists the products of another card, and tells a failure from none', async () => {
  await open();
  await screen.findByText('PLANO VIDA');
  // Set only after the first list has arrived, so that the failure hits the request for the other
  // card.
  backend.answer({ method: 'GET', path: PRODUTOS, status: 500 });
  await press(/Marina/i);
  await press(/Helena/i);
  // This failure leads to the support page. Behind it the list must offer a retry and not claim to
  // be empty.
  await isAt('Suporte');
  await back();
  expect(screen.queryByText(EMPTY)).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('VELTRINA MAIS');
});

it('asks for nothing without a card of the member', async () => {
  // Leaves the member with a card number that is none of theirs, so the page has to show the empty
  // text without any request for products.
  backend.change(501, { record: { usuario: { cartao: '1' } } });
  await open();
  await screen.findByText(EMPTY);
  expect(backend.log.filter(({ path }) => path.includes('/produtos/'))).toEqual([]);
});
