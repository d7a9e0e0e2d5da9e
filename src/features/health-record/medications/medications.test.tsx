import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  advance,
  away,
  back,
  choose,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const tags = () =>
  screen.queryAllByText(/^(TOMOU|ESQUECIDO|ESTÁ NA AGENDA)$/).map(({ props }) => props.children);

/** What is loaded or saved takes a second. */
const answered = () => advance(1000);

async function openTab(name: string, row: string) {
  await renderApp('Medicamentos', { as: 'marina' });
  await press(name);
  await waitFor(async () => {
    await answered();
    screen.getAllByText(row);
  });
}

describe('the agenda', () => {
  it('marks a dose of one day and one person, and lets them change their mind', async () => {
    phone.clock.set(new Date(2026, 2, 5, 10));
    await renderApp('Medicamentos', { as: 'marina' });
    await answered();
    await press('Tomei Medicamento 1');
    expect(tags()).toEqual(['TOMOU', 'ESQUECIDO', 'TOMOU']);

    await press('Alterar Medicamento 1');
    await screen.findByText('Agendado para às 11:00, hoje\n3 pílulas');
    await back();
    await press('Não tomei Medicamento 1');
    await waitFor(() => expect(tags()).toEqual(['TOMOU', 'ESQUECIDO', 'ESQUECIDO']));

    await press(/^06/);
    await answered();
    await screen.findByText('não tomei');
    await press('Alterar Medicamento 1');
    await screen.findByText('Agendado para às 11:20, 06/03/26\n2 pílulas');
    await press('fechar');
    await press(/^05/);
    await answered();
    await waitFor(() => expect(tags()).toEqual(['TOMOU', 'ESQUECIDO', 'ESQUECIDO']));

    await open('Perfil');
    await press('Trocar');
    await press('Contrato 222');
    await waitFor(() => expect(getState().beneficiario.usuario?.nome).toMatch(/rui/i));
    await waitFor(() => expect(getState().authLoading).toBe(false));
    await open('Medicamentos');
    await answered();
    await screen.findByText('não tomei');
  });

  it('takes an answer for the day that it was asked about, though midnight has come', async () => {
    phone.clock.set(new Date(2026, 3, 5, 23, 50));
    await renderApp('Medicamentos', { as: 'marina' });
    await answered();
    await press('Alterar Medicamento 1');
    await away(HOUR);
    await screen.findByText(/05\/04\/26/);
    await press('tomei');
    await answered();
    await waitFor(() => expect(tags()).toEqual(['TOMOU', 'ESQUECIDO']));
    await press(/^05/);
    await answered();
    await waitFor(() => expect(tags()).toEqual(['TOMOU', 'TOMOU']));
  });

  it('keeps the day within the month that is chosen', async () => {
    phone.clock.set(new Date(2026, 0, 31, 10));
    await renderApp('Medicamentos', { as: 'marina' });
    await choose('Janeiro', 'fevereiro');
    expect(screen.getByRole('radio', { name: /^28/, checked: true })).toBeVisible();
    expect(screen.queryByRole('radio', { name: /^29/ })).toBeNull();
  });
});

describe('medicines', () => {
  it('adds one to the agenda when all is said, and deletes it again', async () => {
    phone.clock.set(new Date(2026, 2, 5, 10));
    await openTab('Medicação', '2 pílulas');
    await press('adicionar');
    await type('Nome do medicamento', 'Losartana');
    await type('Concentração', '12,5');
    await choose('Dosagem', 'mg');
    const save = () => screen.getByRole('button', { name: 'Salvar' });
    expect(save()).toBeEnabled();

    await press('Adicionar na agenda');
    await choose('Início em');
    await choose('Frequência', '2 vez por dia');
    await choose('A cada', '3 horas');
    await choose('Lembrar', '1 hora antes');
    await press('Número em dias');
    expect(save()).toBeDisabled();
    await press('Todos os dias');
    expect(save()).toBeEnabled();
    await press('Diminuir a duração');
    await press('Aumentar a duração');
    await screen.findByText('2 dias');

    await press('Salvar');
    await answered();
    await screen.findByText('12,5 mg');
    expect(tags()).toEqual(['ESTÁ NA AGENDA']);

    await press('Excluir Losartana');
    expect(await screen.findAllByText('Losartana')).toHaveLength(2);
    await press('excluir');
    await answered();
    await waitFor(() => expect(screen.queryByText('Losartana')).toBeNull());
    expect(screen.getAllByText('Medicamento 1')).toHaveLength(2);
  });
});

describe('prescriptions', () => {
  it('begin with a picture; a picker that fails says so', async () => {
    phone.fail('pickers.choosePhoto', 'unavailable', undefined, 1);
    await openTab('Receitas', 'Receita 3');
    await press('adicionar');
    await press('Escolher foto da galeria');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível/)]));
    await isAt('Medicamentos');

    await press('adicionar');
    await press('Escolher foto da galeria');
    await type('Título da receita', 'Dermatologista');
    await press('Salvar');
    await answered();
    await press('Excluir Dermatologista');
    await press('excluir');
    await answered();
    await waitFor(() => expect(screen.queryByText('Dermatologista')).toBeNull());
  });

  it("can't be saved without their picture", async () => {
    await openTab('Receitas', 'Receita 3');
    await press('adicionar');
    await press('Escolher foto da galeria');
    await type('Título da receita', 'Dermatologista');
    await press(/^Remover foto/);
    await press('Sim, remover');
    await screen.findByText(/^Sem a foto/);
    expect(screen.getByRole('button', { name: 'Salvar' })).toBeDisabled();
  });
});
