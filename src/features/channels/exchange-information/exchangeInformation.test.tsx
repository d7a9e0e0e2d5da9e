import { back, backend, isAt, press, renderApp, screen, seeHandedOver } from '@/testing';

const PATH = '/beneficiario/app/v1/informacoes-intercambio';
const NONE = /^Não foi possível encontrar informações sobre intercâmbio/;

it("shows the cooperative's page, after a failure too", async () => {
  backend.answer({ method: 'GET', path: PATH, status: 500 });
  await renderApp('InformacoesIntercambio', { as: 'marina' });
  await isAt('Suporte');
  await back();
  expect(screen.queryByText(NONE)).toBeNull();
  await press('Tentar novamente');
  await seeHandedOver('webPage.load');
});

it.each([[{ texto: 'x' }], [undefined]])('says so when the answer is %j', async (body) => {
  backend.answer({ method: 'GET', path: PATH, status: 200, body });
  await renderApp('InformacoesIntercambio', { as: 'marina' });
  await screen.findByText(NONE);
});
