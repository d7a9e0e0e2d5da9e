import type { RegistroTimeline } from '@/features/timeline';
import {
  act,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { MedicoesRecords } from './MedicoesRecords';

const TIMELINE = '/zelora/app/v3/timeline';

beforeEach(() => phone.clock.set(new Date('2026-05-02T14:30:00-03:00')));

const show = (atribute?: string) =>
  renderApp(<MedicoesRecords />, { as: 'marina', params: { atribute } });

/** Where they lead to other screens. */
async function showAmongOthers(atribute?: string) {
  await renderApp('Perfil', { as: 'marina' });
  await open('Medicoes', { screen: 'RegistrosMedicoes', params: { atribute } });
}

const answer = (...list: Partial<RegistroTimeline>[]) =>
  backend.answer({ method: 'GET', path: TIMELINE, body: { list, totalPages: 1 } });

it.each<[what: string, record: Partial<RegistroTimeline>, texts: string[]]>([
  [
    'steps with calories alone',
    { atributo: 'passos', valor: 500, camposAtributo: { caloriasKcal: 20.456 } },
    ['500', '0 km distância', '20,46 kcal calorias'],
  ],
  [
    'a weight of a late evening, without an index',
    { atributo: 'peso', data: '2026-05-02T01:15:00', valor: 72.3 },
    ['Ontem', '22:15', '72,3 kg'],
  ],
  [
    'a night by its stages',
    {
      atributo: 'sono',
      data: '2026-04-30T09:00:00',
      valor: 400,
      camposAtributo: {
        intervalos: [
          {
            estagio: 'SONO_PROFUNDO',
            dataInicio: '2026-04-30T02:00:00',
            dataFim: '2026-04-30T02:50:00',
          },
        ],
      },
      metadata: { dispositivo: { sdk: 'M1' } },
    },
    ['Qui . 30 abr 2026', '6h 40min', '12,5% sono profundo', 'VIA RELÓGIO'],
  ],
])('tells of %s', async (_, record, texts) => {
  answer({ id: 1, ...record });
  await show();
  for (const text of texts) expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText(/IMC/)).toBeNull();
});

it('shows one kind, whose latest record a new one begins with', async () => {
  await showAmongOthers();
  await screen.findAllByText('Tempo de sono');
  expect(screen.queryByText('Adicionar')).toBeNull();
  const asked = backend.log.findLast(({ path }) => path === TIMELINE);
  expect(asked?.query.atributos).toMatch(/^passos,glicemia,.*,sono$/);

  const release = holdAnswers(/timeline$/);
  await press('Peso');
  await press('Adicionar');
  await press('Altura');
  await press('Adicionar');
  await release();
  await isAt('Medicao');
  expect(currentRoute().params).toMatchObject({
    ...{ atribute: 'altura', isNew: true },
    record: { valor: 175 },
  });

  await press('Voltar');
  backend.answer({ method: 'GET', path: TIMELINE, status: 500 });
  await press('Adicionar');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  expect(currentRoute().name).toBe('RegistrosMedicoes');
});

it('a record goes only once it is deleted, and leads to its form', async () => {
  await showAmongOthers('altura');
  const edit = await screen.findByLabelText(/^Editar Altura/);
  // Pressed while the form of a new one still slides in.
  await press('Adicionar');
  await isAt('Medicao');
  await act(async () => fireEvent.press(edit));
  expect(currentRoute().params).toMatchObject({
    ...{ atribute: 'altura', isNew: false },
    record: { valor: 175 },
  });
  await press('Voltar');

  const body = { errorCode: 'ZELORA-1', errorMessage: 'Tente mais tarde.' };
  backend.answer({ method: 'DELETE', path: `${TIMELINE}/{id}`, status: 422, body });
  await press(/^Excluir Altura/);
  await screen.findByText('Tem certeza que você quer excluir essa medição?');
  await press('excluir');
  await isAt('Suporte');
  await back();
  await waitFor(() => expect(screen.queryByText('excluir')).toBeNull());
  expect(screen.getByText('1,75 m')).toBeVisible();

  // The row doesn't wait for the list to come anew.
  const release = holdAnswers(/timeline$/);
  await press(/^Excluir Altura/);
  await press('excluir');
  await waitFor(() => expect(screen.queryByText('1,75 m')).toBeNull());
  await release();
  expect(await screen.findByText('Nenhuma medição encontrada')).toBeVisible();
});

takesNulls('the list of measurements', {
  needs: ['atributo', 'list'],
  async go() {
    await show();
    await see('Dados Registrados');
    await see('Altura');
  },
});
