import {
  back,
  backend,
  currentRoute,
  isAt,
  loseAnswer,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';

const PATH = '/beneficiario/app/v1/indicacoes';

const sent = () =>
  backend.log.flatMap(({ method, path, body }) =>
    method === 'POST' && path === PATH ? [body] : [],
  );

it('recommends the plan, and lists to whom the member has done so', async () => {
  await renderApp('IndiqueCorvia', { as: 'marina' });
  await screen.findByText('Jose lima');
  expect(screen.getByText('Telefone: (27) 99999-1111')).toBeVisible();
  expect(screen.getByText('Telefone: (27) 3344-5566')).toBeVisible();

  await type('Telefone', '2733445566');
  await type('E-mail', 'rosa@');
  await press('Indicar');
  await screen.findByText('Número inválido!');
  expect([screen.queryByText('E-mail inválido'), sent()]).toEqual([expect.anything(), []]);

  await type('Nome', 'Rosa');
  await type('Telefone', '27988887777');
  await type('E-mail', 'rosa@example.com');
  await press('Indicar');
  await waitFor(() => expect(toasts()).toContain('Indicado com sucesso.'));
  const rosa = { nome: 'Rosa', telefone: '27988887777', email: 'rosa@example.com' };
  expect(sent()).toEqual([rosa]);
  expect(screen.getByDisplayValue('Rosa')).toBeVisible();
  await back();
  expect(currentRoute().name).not.toBe('IndiqueCorvia');
});

it('asks before a recommendation is lost', async () => {
  await renderApp('IndiqueCorvia', { as: 'marina' });
  await type('Nome', 'Rosa');
  await back();
  await screen.findByText('Deseja sair?');
  expect(currentRoute().name).toBe('IndiqueCorvia');
});

it('sends an untouched form as it is', async () => {
  await renderApp('IndiqueCorvia', { as: 'marina' });
  await press('Indicar');
  await waitFor(() => expect(toasts()).toEqual(['Indicado com sucesso.']));
  expect(sent()).toEqual([{}]);
});

it('tells a list that failed from an empty one', async () => {
  backend.answer({ method: 'GET', path: PATH, status: 500 });
  backend.answer({ method: 'GET', path: PATH, body: [] });
  await renderApp('IndiqueCorvia', { as: 'marina' });
  await isAt('Suporte');
  await back();
  expect(screen.queryByText('Nenhuma indicação')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Nenhuma indicação');
});

it('finds a recommendation whose answer was lost, and sends it once', async () => {
  loseAnswer(/indicacoes$/);
  await renderApp('IndiqueCorvia', { as: 'marina' });
  await type('Nome', 'João Sá');
  await press('Indicar');
  await waitFor(() => expect(toasts()).toEqual(['Indicado com sucesso.']));
  expect(sent()).toHaveLength(1);
});

takesNulls('recommendations', {
  needs: ['indicado'],
  async go() {
    await renderApp('IndiqueCorvia', { as: 'marina' });
    await see('Jose lima');
  },
});
