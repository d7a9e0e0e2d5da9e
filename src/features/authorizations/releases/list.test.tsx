import {
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  open as openRoute,
  press,
  pull,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { draft, openStep } from '../wizard/testWizard';

const SEARCH = '/autorizacao/app/v3/solicitacoes/pesquisar';
const OWN_CARD = '01000000000123458';

const open = (params?: object) =>
  renderApp('LiberacaoGuia', { as: 'marina', params: { screen: 'LiberacaoGuiaLista', params } });

const row = (name: RegExp) => screen.findByRole('button', { name });
const searches = () => backend.log.filter(({ path }) => path.endsWith(SEARCH));

async function search(chip: string, fill: () => Promise<void>) {
  await press(chip);
  await fill();
  await press('Pesquisar');
  await waitFor(() => expect(screen.queryByText('Pesquisar liberação')).toBeNull());
}

it('tells of each request what it needs, and marks the one of a notification', async () => {
  await open({ notification: { solicitacao: '71' } });
  expect(await row(/5001/)).toHaveTextContent(
    /^Autorizado.*Ana Lima.*Prazo para liberação.*Autorização: 900001.*Validade/,
  );
  expect(await row(/5071/)).toHaveTextContent(
    /^Aguardando informaçãoAtualizado.*A guia precisa ser complementada/,
  );
  expect(await row(/5003/)).toHaveTextContent(/^Negado.*Carta de negativa disponível/);
  expect(screen.getAllByText('Atualizado')).toHaveLength(1);
  expect(searches().map(({ query }) => query)).toEqual([
    { cartaoUsuario: OWN_CARD, ordenacao: '3' },
  ]);
});

it('filters by situation without asking, until the next load; the rest goes to the back end', async () => {
  await open();
  await row(/5001/);
  await press('Pesquisar');
  await search('Todas as situações', async () =>
    fireEvent.press(await screen.findByRole('radio', { name: 'Negado' })),
  );
  await screen.findByText('Situação: "Negado"');
  expect(screen.queryByText('Protocolo: 5001')).toBeNull();
  await search('Qualquer período', () => press('Qualquer'));
  expect(searches()).toHaveLength(1);

  await search('Qualquer período', () => press('Última semana'));
  await row(/5001/);
  await screen.findByText('Todas as situações');
  await search('Núm. Protocolo', () => type('Número de Protocolo', '9-'));
  await screen.findByText('No momento não existem solicitações para acompanhar');
  await press('Remover filtro Protocolo: "9"');
  await press('Ordenar liberações');
  await press('Status');
  await press('Ordenar');
  await waitFor(() =>
    expect(searches().at(-1)?.query).toEqual({
      cartaoUsuario: OWN_CARD,
      ordenacao: '1',
      qtdDias: '7',
    }),
  );
});

it('drops a search that would hide the request just sent', async () => {
  await open();
  await press('Pesquisar');
  await search('Núm. Protocolo', () => type('Número de Protocolo', '9'));
  await screen.findByText('No momento não existem solicitações para acompanhar');
  const sentFor = { id: 99 };
  await openRoute('LiberacaoGuia', { screen: 'LiberacaoGuiaLista', params: { sentFor } });
  await row(/5001/);
});

it("never shows one card's late answer under another's name", async () => {
  const release = holdAnswers(/pesquisar/);
  await open();
  await press(/Marina/i);
  await press(/Rui Prado/i);
  await release();
  await row(/5005/);
  expect(screen.queryByText('Protocolo: 5001')).toBeNull();
});

it('shows a failure in place of the filter, and tries again', async () => {
  backend.answer({ method: 'GET', path: SEARCH, status: 500 });
  await open();
  await screen.findByText('Tentar novamente');
  expect(screen.queryByText('Consultar liberações')).toBeNull();
  await press('Tentar novamente');
  await row(/5001/);
});

it('begins a request for the chosen person, and only when confirmed', async () => {
  await openStep('LiberacaoGuiaLista', {});
  await press('Solicitar nova liberação');
  await press(/Rui Prado/i);
  await press('Fechar');
  await waitFor(() => expect(screen.queryByText('Outros beneficiários')).toBeNull());
  expect(currentRoute().name).toBe('LiberacaoGuiaLista');

  await press('Solicitar nova liberação');
  await screen.findByRole('radio', { name: /Marina/, checked: true });
  await press(/Rui Prado/i);
  await press('Próximo');
  await isAt('NovaLiberacaoSelecionarCidade');
  expect(draft()).toEqual({ cartao: expect.objectContaining({ numero: '01000000000678905' }) });
});

describe("a notification of another card's request", () => {
  const MARINA = 501;
  const RUI = '01000000000678905';
  const LISTS = /solicitacoes\/pesquisar/;
  const openNotified = (solicitacao = '71') => open({ notification: { solicitacao } });
  const ofRui = () => row(/5005/);

  beforeEach(() => backend.change(MARINA, { record: { usuario: { cartao: RUI } } }));

  /** Rui's list has come, and those of the other cards are on their way. */
  async function openWaiting() {
    const arrive = holdAnswers(LISTS, 1);
    await openNotified();
    const release = holdAnswers(LISTS);
    await arrive();
    await waitFor(() => expect(searches()).toHaveLength(3));
    expect(screen.queryByText(/5005/)).toBeNull();
    return release;
  }

  it.each([{ solicitacao: '71' }, { protocolo: '5071' }])(
    'that says %j opens that card, and a request sent since then its own',
    async (notification) => {
      await open({ notification });
      expect(await row(/5071/)).toHaveTextContent(/Atualizado/);
      await screen.findByRole('button', { name: /^Marina Souza Prado/i });
      const sentFor = { id: 99, cartao: { numero: RUI, nome: 'Rui' } };
      await openRoute('LiberacaoGuia', { screen: 'LiberacaoGuiaLista', params: { sentFor } });
      await ofRui();
    },
  );

  it('leaves the own one open where none has it', async () => {
    await openNotified('999');
    await ofRui();
  });

  it('says that a card could not be asked, and finds it at the next try, unless one is chosen', async () => {
    const fail = () => {
      backend.answer({ method: 'GET', path: SEARCH, body: [] });
      backend.answer({ method: 'GET', path: SEARCH, status: 500, times: 2 });
    };
    fail();
    await openNotified();
    await screen.findByText('Problemas ao carregar');
    expect(toasts()).toEqual([]);
    await press('Tentar novamente');
    expect(await row(/5071/)).toHaveTextContent(/Atualizado/);

    fail();
    await openNotified();
    await screen.findByText('Problemas ao carregar');
    await press(/^Rui Prado/i);
    await screen.findByText(/^Há solicitações com pendência em outro cartão/);
  });

  it('takes nobody away who chooses a card meanwhile, or begins a request for one', async () => {
    let release = await openWaiting();
    await press('Solicitar nova liberação');
    await release();
    await screen.findByRole('radio', { name: /Rui/, checked: true });

    backend.log = [];
    release = await openWaiting();
    await press(/^Rui Prado/i);
    await press(/^Helena Souza/i);
    await release();
    await screen.findByText('No momento não existem solicitações para acompanhar');
    await screen.findByRole('button', { name: /^Helena Souza/i });
  });
});

it('says that other cards have pending requests, as a pull counts them, but not of a search', async () => {
  const HINT = /^Há solicitações com pendência/;
  const count = '/autorizacao/app/v1/solicitacoes/quantidade/pendentes';
  backend.answer({ method: 'GET', path: count, status: 500 });
  await open();
  await press('Pesquisar');
  await search('Núm. Protocolo', () => type('Número de Protocolo', '9'));
  await screen.findByText('No momento não existem solicitações para acompanhar');
  expect(screen.queryByText(HINT)).toBeNull();
  await press('Remover filtro Protocolo: "9"');
  await row(/5001/);
  await press(/^Marina/i);
  await press(/^Helena/i);
  await screen.findByText('No momento não existem solicitações para acompanhar');
  expect(screen.queryByText(HINT)).toBeNull();
  await pull();
  await screen.findByText(HINT);
});
