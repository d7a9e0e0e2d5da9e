import { act, backend, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { withLinks } from './withLinks';

const LINK = '/beneficiario/app/v1/reembolso-truv/{cartao}/consultar-paciente';

const loaded = () => phone.calls('webPage.load').map(({ args }) => args[0]);

it("opens the partner's site at the second try, and leaves WhatsApp's links to it", async () => {
  backend.answer({ method: 'GET', path: LINK, body: { link: 'javascript:alert(1)' } });
  await renderApp('ReembolsoTRUV', { as: 'marina' });
  await screen.findByText('Problemas ao carregar');
  expect(toasts()).toHaveLength(1);
  expect(loaded()).toEqual([]);
  await press('Tentar novamente');
  await waitFor(() =>
    expect(loaded()).toEqual([{ address: expect.stringMatching(/paciente=01000000000123458$/) }]),
  );

  const chat = 'https://api.whatsapp.com/send?phone=5527999990000';
  await act(async () => {
    expect(phone.emit('webPage.mayLoad', chat)).toBe(false);
  });
  expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([chat]);
});

it('explains why there is no site, with links that open outside', async () => {
  await renderApp('ReembolsoTRUV', { as: 'joao' });
  await screen.findByText(/pedido pelo titular do plano/);
  await press('https://reembolso.example/dependentes');
  expect(phone.calls('links.open')[0]?.args[0]).toBe('https://reembolso.example/dependentes');
});

it('says that there is nothing for who has no card', async () => {
  backend.change(501, { record: { usuario: { cartao: '' } } });
  await renderApp('ReembolsoTRUV', { as: 'marina' });
  await screen.findByText('Nenhuma informação encontrada');
});

it('makes links of addresses alone, and markup of nothing else', () => {
  expect(withLinks('Veja <b> http://a.example/?x=1&y=2. Ligue "já"')).toBe(
    'Veja &lt;b&gt; <a href="http://a.example/?x=1&amp;y=2.">http://a.example/?x=1&amp;y=2.</a> Ligue &quot;já&quot;',
  );
});
