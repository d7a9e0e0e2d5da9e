import {
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  press,
  renderApp,
  screen,
  see,
  seeHandedOver,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { priceText } from './price';

const PATH = '/beneficiario/app/v1/sos-corvia';
const LOOKUP = '/viacep/ws/{cep}/json';
const CEP = 'CEP que deseja receber atendimento';
const INVALID = 'CEP Inválido! Verifique e tente novamente!';
const SENT = 'Solicitação enviada com sucesso!';
const STREET = 'Avenida Beira-Mar - Vitória - ES';

const sent = () => backend.log.flatMap(({ method, body }) => (method === 'POST' ? [body] : []));
const interests = () => sent().filter((body) => Object(body).cep);
const typeCep = (cep: string) => type(CEP, cep);

async function openSheet(as = 'marina') {
  await renderApp('SOSCorvia', { as });
  await press('TENHO INTERESSE');
}

it('offers care at an address, and registers the interest in it', async () => {
  await renderApp('SOSCorvia', { as: 'marina' });
  await screen.findByText('Por apenas\nR$ 29.90');
  await press('MAIS INFORMAÇÕES');
  await screen.findByText('Socorro onde você estiver');
  await seeHandedOver('webPage.load');
  await back();

  await press('TENHO INTERESSE');
  await typeCep('2905533');
  expect(backend.log.filter(({ path }) => path.includes('viacep'))).toEqual([]);
  await typeCep('29055330');
  await screen.findByText(STREET);
  expect(backend.log.findLast(({ path }) => path.includes('viacep'))).toMatchObject({
    path: '/viacep/ws/29055330/json',
    credential: 'none',
  });
  await press('SOLICITAR INFORMAÇÃO');
  await screen.findByText(SENT);
  expect(interests()).toEqual([{ logradouro: STREET, cep: '29055-330' }]);
  await press('OK');

  await press('TENHO INTERESSE');
  expect((await screen.findByLabelText(CEP)).props.value).toBe('');
  expect(screen.queryByText(STREET)).toBeNull();
});

it('keeps to the code in the field, whatever answers come for a former one', async () => {
  await openSheet();
  const release = holdAnswers(/29055330/);
  await typeCep('29055330');
  await typeCep('29260000');
  await screen.findByText(' - Domingos Martins - ES');
  await release();
  expect(screen.queryByText(STREET)).toBeNull();

  await typeCep('2926000');
  expect(screen.queryByText('SOLICITAR INFORMAÇÃO')).toBeNull();
  await typeCep('29260999');
  await screen.findByText(INVALID);
  expect(toasts()).toEqual([]);

  backend.answer({ method: 'GET', path: LOOKUP, status: 500 });
  await typeCep('29055330');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  expect(screen.getByText(INVALID)).toBeVisible();
  expect([currentRoute().name, screen.queryByText('SOLICITAR INFORMAÇÃO')]).toEqual([
    'SOSCorvia',
    null,
  ]);
  await press('Tentar novamente');
  await screen.findByText(STREET);
});

it('sends nothing for an address without a code', async () => {
  backend.answer({ method: 'GET', path: LOOKUP, body: { logradouro: 'Rua A' } });
  await openSheet();
  await typeCep('29055330');
  await press('SOLICITAR INFORMAÇÃO');
  await waitFor(() => expect(screen.queryByText('SOLICITAR INFORMAÇÃO')).toBeNull());
  expect([toasts(), interests()]).toEqual([['Por favor, confira o cep.'], []]);
});

it('tells of an interest that was refused, and lets it be sent again', async () => {
  const body = { errorCode: 'SOS-1', errorMessage: 'Não atendemos este endereço.' };
  backend.answer({ method: 'POST', path: PATH, status: 422, body });
  await openSheet();
  await typeCep('29055330');
  await press('SOLICITAR INFORMAÇÃO');
  await isAt('Suporte');
  await back();
  await press('SOLICITAR INFORMAÇÃO');
  await screen.findByText(SENT);
});

it('tells of an interest that was taken while a page covered its sheet', async () => {
  await openSheet();
  await typeCep('29055330');
  const release = holdAnswers(/sos-corvia$/);
  await press('SOLICITAR INFORMAÇÃO');
  await open('Noticias');
  await release();
  await back();
  await screen.findByText(SENT);
});

it('claims nothing of an interest whose answer is lost', async () => {
  loseAnswer(/sos-corvia$/);
  await openSheet();
  await typeCep('29055330');
  await press('SOLICITAR INFORMAÇÃO');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  expect([interests().length, screen.queryByText(SENT)]).toEqual([1, null]);
});

it('is an offer without content, but none with an empty body', async () => {
  backend.answer({ method: 'GET', path: PATH, status: 200 });
  await renderApp('SOSCorvia', { as: 'ana' });
  await screen.findByText('Serviço indisponível no momento.');
  expect(screen.queryByText('TENHO INTERESSE')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Por apenas\nR$ ');
  expect(screen.getByText('TENHO INTERESSE')).toBeVisible();
  expect(screen.queryByText('MAIS INFORMAÇÕES')).toBeNull();
});

it.each([
  [30, '30.00'],
  [29.9, '29.90'],
  ['29.99', '29.99'],
  [29.999, ''],
  [0, ''],
  [null, ''],
])('writes a price of %s as "%s"', (preco, text) => {
  expect(priceText(preco)).toBe(text);
});

takesNulls('the offer of emergency care', {
  needs: ['cep'],
  async go() {
    await openSheet();
    await see(/^Por apenas/);
    await typeCep('29055330');
    await press('SOLICITAR INFORMAÇÃO');
    await see(SENT);
    expect(JSON.stringify(interests())).not.toMatch(/null/);
  },
});
