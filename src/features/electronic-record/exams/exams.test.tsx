/*
 * Walks the exam screens as a member would, from the search through the list to the PDF of a
 * request, against a simulated backend and phone. A test sets its answers, opens a screen and
 * presses, then reads the outcome from the screen, the request log, the toasts or the saved files.
 * An answer has to be set before the press that sends its request. The clock is fixed because
 * headings, availability and search periods count from today.
 */
import { DAY } from '@/core/util/durations';
import {
  away,
  back,
  backend,
  choose,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  pull,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { ResultadoExamesStack } from './ResultadoExamesStack';
import type { ExameOnline } from './services';

const E = '/beneficiario/app/v1/exames';
const MARINA = { numero: '01000000000123458', nome: 'Marina Souza Prado' };
const NOT_DOWNLOADED = 'Não foi possível baixar os Procedimentos selecionados, tente novamente!';

// Expected days follow from this Thursday: 11 March is "Ontem", and a result expected on 15 March
// is still three days off.
beforeEach(() => phone.clock.set(new Date('2026-03-12T14:00:00-03:00')));

const lastAsked = (piece: string) => backend.log.findLast(({ path }) => path.includes(piece));
const answerPdf = () =>
  backend.answer({ method: 'POST', path: `${E}/downloadAll`, status: 200, body: '%PDF-1.4' });
const openedFiles = () => phone.calls('files.open').length;
/**
 * Without a name the stack starts at its own first screen. With one it starts there, with Marina's
 * card unless the params bring another `cartao`, since they are spread after it.
 */
const open = (name?: string, params?: object) =>
  renderApp(<ResultadoExamesStack />, {
    as: 'marina',
    params: name ? { screen: name, params: { cartao: MARINA, ...params } } : undefined,
    routes: ['Suporte'],
  });

describe('the search', () => {
  it('finds the exams of a period, a type and a place, and opens all results of one', async () => {
    await open();
    await press('Buscar');
    await waitFor(() => expect(screen.getAllByText('Campo obrigatório')).toHaveLength(3));
    await choose('Realizado', '2025');
    await choose('Até');
    await choose('Tipo de exame', 'Sangue');
    await choose('Execução', 'Laboratório Lua');
    await press('Buscar');
    await screen.findByText('Qui . 05 mar 2026');
    // Choosing 2025 keeps today's day and month and gives 20250312; taking "Até" as it opens gives
    // 20260312. Type and place go out as codes, not as the labels that were pressed.
    expect(lastAsked('/online')).toMatchObject({
      path: `${E}/${MARINA.numero}/online`,
      query: { dataInicial: '20250312', dataFinal: '20260312', tipo: 'S', local: '1' },
    });

    await press('Guia 23452512021');
    await press('Todos');
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(1));
    const [file] = phone.files().filter(({ folder }) => folder === 'documents');
    expect(file?.name).toBe('resultado-exame-23452512021.pdf');
    // Latin-1 turns each byte into one character, so no byte of the PDF is lost; the `s` flag lets
    // the match run over line breaks between the two exams.
    const text = Buffer.from(file?.bytes ?? []).toString('latin1');
    expect(text).toMatch(/40302040 - GLICOSE.*40304361 - HEMOGRAMA/s);
  });

  it('does without a list that failed, for that card alone, and begins anew for another', async () => {
    // A 500 leaves the list undefined and its field is not drawn, while an empty list is still an
    // answer and keeps "Execução" on the screen. `buscarOpcoes` succeeds either way, so no toast
    // appears.
    backend.answer({ method: 'GET', path: `${E}/{cartao}/tipos`, status: 500 });
    backend.answer({ method: 'GET', path: `${E}/{cartao}/locais`, body: [] });
    await open();
    await choose('Realizado');
    expect(screen.queryByLabelText('Tipo de exame')).toBeNull();
    expect(screen.getByText('Execução')).toBeVisible();
    expect(toasts()).toEqual([]);

    // Holding the other card's types exposes the wait between two cards: the form must be gone
    // before the answer comes, and the day chosen for Marina must not return with it.
    const release = holdAnswers(/678905\/tipos/);
    await press(/Marina Souza Prado/i);
    await press(/Rui Prado/i);
    await waitFor(() => expect(screen.queryByText('Realizado')).toBeNull());
    await release();
    expect(await screen.findByText('Tipo de exame')).toBeVisible();
    expect(screen.queryByText('12/03/2026')).toBeNull();
  });
});

describe('the list', () => {
  const openList = (...body: ExameOnline[]) => {
    backend.answer({ method: 'GET', path: `${E}/{cartao}/online`, body });
    return open('ListaResultadoExames', { filtro: { dataInicial: '1', dataFinal: '2' } });
  };
  const exam = (categoria: string, solicitacao: string) => ({ categoria, solicitacao });

  it('keeps images and laboratory apart, and heads each change of the day', async () => {
    // The days run 10, 11, 10, so the 10th is headed twice: a heading marks a change from the row
    // before and does not gather rows. Category "P" belongs to neither tab, which is why January
    // appears nowhere.
    await openList(
      exam('I', '20260310'),
      exam('I', '20260311'),
      exam('I', '20260310'),
      exam('P', '20260101'),
    );
    await screen.findByText('Ontem');
    expect(screen.getAllByText('Ter . 10 mar 2026')).toHaveLength(2);
    expect(screen.queryByText(/jan 2026/)).toBeNull();
    await press('Laboratório');
    expect(await screen.findByText('Nenhuma informação encontrada')).toBeVisible();
  });

  it('opens on the first tab that has any, and leaves none by itself', async () => {
    await openList(exam('L', '20260311'));
    await screen.findByText('Ontem');
    const body = [exam('I', '20260310'), exam('L', '20260309')];
    backend.answer({ method: 'GET', path: `${E}/{cartao}/online`, body });
    await pull();
    await screen.findByText('Seg . 09 mar 2026');
    expect(screen.getByRole('button', { name: 'Laboratório' })).toBeSelected();
  });

  it('says that there is nothing, and only when that is so', async () => {
    // This failure is set before the empty list of `openList`, so the first request fails and the
    // retry gets the list.
    backend.answer({ method: 'GET', path: `${E}/{cartao}/online`, status: 500 });
    await openList();
    await isAt('Suporte');
    await back();
    expect(screen.queryByText('Nenhuma informação encontrada')).toBeNull();
    await press('Tentar novamente');
    await screen.findByText('Nenhuma informação encontrada');
    expect(screen.queryByText('Imagem')).toBeNull();
  });
});

describe('the results of a request', () => {
  const item = (codigo: string, dataPrevista = '') => ({
    codigo,
    descricao: 'Exame',
    dataPrevista,
  });
  // Three of these four can be downloaded on 12 March: A2 is expected on the 15th, and the zeros
  // of A4 count as no date.
  const itens = [item('A1'), item('A2', '20260315'), item('A3'), item('A4', '00000000')];
  const openExam = (exame?: ExameOnline) =>
    open('DetalhesResultadoExame', { exame: { numeroGuia: '998877', itens, ...exame } });
  const box = (name: string) => screen.getByRole('checkbox', { name });

  it('are asked for in the order chosen, all of them without a list', async () => {
    await openExam();
    await press('A3 - Exame, Disponível');
    await press('A1 - Exame, Disponível');
    expect(box('Todos')).not.toBeChecked();
    answerPdf();
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(1));
    // The ids keep the order of the presses, A3 before A1, not that of the list.
    expect(lastAsked('downloadAll')?.body).toEqual({
      numeroGuia: '998877',
      numeroCartao: MARINA.numero,
      idProcedimentos: ['A3', 'A1'],
    });

    await press('A4 - Exame, Disponível');
    expect(box('Todos')).toBeChecked();
    answerPdf();
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(2));
    expect(lastAsked('downloadAll')?.body).not.toHaveProperty('idProcedimentos');
    // Both downloads are named after the same guide, so the second replaces the first.
    expect(phone.files().filter(({ folder }) => folder === 'documents')).toHaveLength(1);
  });

  it('can only be chosen once they are there', async () => {
    await openExam({ itens: [item('A2', '20260315')] });
    await screen.findByText('15/03/2026');
    for (const each of screen.getAllByRole('checkbox')) expect(each).toBeDisabled();
    expect(screen.getByLabelText('Baixar selecionados')).toBeDisabled();
  });

  it('can be chosen by who comes back when they are there, and stay so at a pull', async () => {
    await open('ListaResultadoExames', {
      filtro: { dataInicial: '20260306', dataFinal: '20260306', tipo: 'S' },
    });
    await press('Laboratório');
    await press('Guia 23452603061');
    await screen.findByText('15/03/2026');
    // 12 March plus three days is the 15th, the day the result was expected, so the box can be
    // pressed without going back to the list.
    await away(3 * DAY);
    await press('40304361 - HEMOGRAMA COM CONTAGEM DE PLAQUETAS, Disponível');
    const asked = backend.log.length;
    await pull();
    await waitFor(() => expect(backend.log.length).toBeGreaterThan(asked));
    expect(box('40304361 - HEMOGRAMA COM CONTAGEM DE PLAQUETAS, Disponível')).toBeChecked();
  });

  it('are those of the request that was opened, and of no other on its guide', async () => {
    const request = {
      ...{ numeroGuia: '998877', categoria: 'L', solicitacao: '20260310' },
      nomeLocal: 'Laboratório Lua',
    };
    await openExam(request);
    // Each of the first three differs from the opened request in one field: category, day or
    // place. The last matches in all of them, and its items replace the old ones.
    const body = [
      { ...request, categoria: 'I', itens: [item('B1')] },
      { ...request, solicitacao: '20260311', itens: [item('B2')] },
      { ...request, nomeLocal: 'Clínica Sol', itens: [item('B3')] },
      { ...request, itens: [item('A2')] },
    ];
    backend.answer({ method: 'GET', path: `${E}/{cartao}/online`, body });
    await pull();
    expect(await screen.findByText(/^A2/)).toBeVisible();
    expect(screen.queryByText(/^A1|^B\d/)).toBeNull();

    // Nobody can say which of two is meant.
    const alike = [
      { ...request, itens: [item('B4')] },
      { ...request, itens: [item('A5')] },
    ];
    const asked = backend.log.length;
    backend.answer({ method: 'GET', path: `${E}/{cartao}/online`, body: alike });
    await pull();
    await waitFor(() => expect(backend.log.length).toBeGreaterThan(asked));
    // The first pull had replaced A1 by A2, so A1 coming back shows that an ambiguous answer is
    // dropped for the items the screen was opened with.
    expect(await screen.findByText(/^A1/)).toBeVisible();
    expect(screen.queryByText(/^B\d/)).toBeNull();
  });

  it('stay in their folder whatever the guide is called', async () => {
    // Dots, slash, percent sign and space are dropped; letters, digits, `_` and `-` stay.
    await openExam({ numeroGuia: '../a%2Fb 9_8-7' });
    await press('Todos');
    answerPdf();
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(1));
    expect(phone.files().map(({ name }) => name)).toContain('resultado-exame-a2Fb9_8-7.pdf');
  });

  it('do not open over another screen', async () => {
    await openExam();
    await press('Todos');
    // The answer is held until the member has gone back, so the PDF arrives with its screen closed
    // and must be neither saved nor opened.
    const release = holdAnswers(/downloadAll/);
    answerPdf();
    await press('Baixar selecionados');
    await back();
    await release();
    expect(phone.files().filter(({ folder }) => folder === 'documents')).toEqual([]);
    expect(openedFiles()).toBe(0);
  });

  it.each(['files.write', 'files.open'])(
    'say so when %s fails, and keep the choice',
    async (call) => {
      await openExam();
      await press('A1 - Exame, Disponível');
      phone.fail(call, 'failed', undefined, 1);
      answerPdf();
      await press('Baixar selecionados');
      await waitFor(() => expect(toasts()).toEqual([NOT_DOWNLOADED]));
      expect(box('A1 - Exame, Disponível')).toBeChecked();
      await waitFor(() => expect(screen.getByLabelText('Baixar selecionados')).toBeEnabled());
    },
  );

  it('are asked for again, unseen, when the answer was lost', async () => {
    await openExam();
    await press('Todos');
    // One answer is lost on its way and the other serves the repeat, which is why two are set.
    answerPdf();
    answerPdf();
    loseAnswer(/downloadAll/);
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(1));
    expect(toasts()).toEqual([]);
  });
});

takesNulls('exam results', {
  needs: ['cartoes', 'cartao', 'categoria', 'itens', 'numeroGuia'],
  // Starts at the list with a filter of its own, and is done once the PDF has been opened.
  async go() {
    await open('ListaResultadoExames', {
      filtro: { dataInicial: '20260101', dataFinal: '20260312' },
    });
    await see('Guia 23452602122');
    await press('Guia 23452602122');
    await see('Procedimentos');
    await press('Todos');
    await press('Baixar selecionados');
    await waitFor(() => expect(openedFiles()).toBe(1));
  },
});
