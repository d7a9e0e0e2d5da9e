/*
 * Drives two flows of the health record through the rendered app: the opening chat, whose messages
 * arrive as time is advanced, and the allergy selects shared by two routes. Steps build on one
 * another, so their order matters.
 */
import { advance, choose, press, renderApp, screen, waitFor } from '@/testing';

it('greets the member, and asks about one topic at a time', async () => {
  await renderApp('ChatInicial', { as: 'marina' });
  await screen.findByText('Vamos começar!');
  // Checked before time moves on, to prove that the greeting waits.
  expect(screen.queryByText(/Olá/)).toBeNull();
  await advance(2000);
  expect(screen.getByText(/^Olá Marina!/)).toBeVisible();
  for (const _ of [3, 4, 5]) await advance(1000);
  await press('Histórico de doenças');
  await press('Exames');
  expect(screen.queryByText('Hipertensão arterial')).toBeNull();
  expect(screen.getByText('Mamografia')).toBeVisible();
});

it.each(['CriseAlergica', 'OcorrenciasForm'] as const)(
  'offers the allergies of one category at %s',
  async (route) => {
    await renderApp(route, { as: 'marina', params: { screen: route } });
    await choose('Categoria', 'Alergia medicamentos');
    await choose('Alergia', 'Outros');
    expect(screen.getByLabelText('Descrição')).toBeVisible();
    await choose('Categoria', 'Alergia a insetos');
    expect(screen.queryByLabelText('Descrição')).toBeNull();
    await press('SALVAR');
    // getByText throws on several matches, so exactly one field may complain.
    await waitFor(() => expect(screen.getByText('Campo obrigatório')).toBeVisible());
  },
);
