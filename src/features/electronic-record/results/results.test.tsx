import {
  act,
  back,
  backend,
  choose,
  fireEvent,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { caixasDe } from './caixas';
import type { ResResultadoItem } from './records';

const RES = '/res/app/v1';
const LIST = `${RES}/registros`;
const PDF = `${LIST}/gerar-pdf`;

const asked = (path: string) =>
  backend.log.filter((request) => request.path === path).map(({ query }) => query);

const answer = (path: string, body: object) => backend.answer({ method: 'GET', path, body });

const opened = () =>
  phone.files().map(({ name, bytes }) => [name, new TextDecoder().decode(bytes)]);

beforeEach(() => {
  // The 31st: a month that is merely put in its place would spill over into the next.
  phone.clock.set(new Date(2026, 2, 31, 20));
  backend.reset();
});

it('lists the results by their days, three hours before the times that come', async () => {
  answer(LIST, {
    list: [
      { id: 'a', data: '2026-03-06T17:05:00', valor: 'Hemograma' },
      { id: 'b', data: '2026-03-06T02:30:00', valor: 'Radiografia' },
    ],
  });
  await renderApp('Res', { as: 'marina' });
  await screen.findByText('Sex, dia 6 de março de 2026');
  expect(screen.getByText('REALIZADO ÀS 14:05')).toBeVisible();
  expect(screen.getByText('Qui, dia 5 de março de 2026')).toBeVisible();
  expect(screen.getByText('REALIZADO ÀS 23:30')).toBeVisible();

  answer(`${LIST}/b`, { items: [{ type: 'TEXT', text: 'Pulmões normais' }] });
  await press('Radiografia');
  expect(await screen.findByText('Pulmões normais')).toBeVisible();
});

it('asks for a month and for kinds of care, and opens the same as a document', async () => {
  await renderApp('Res', { as: 'marina' });
  await choose('Mês', 'Fevereiro');
  await press('Filtrar por');
  await press('Alergias');
  await press('Documentos');
  await press('Exames físicos');
  await press('filtrar resultados');

  const february = { dataInicio: '2026-02-01', dataFim: '2026-02-28' };
  const chosen = {
    eventos: 'documentos,exame fisico,receituario',
    atributos: 'crise_alergica,atendimento',
    ...february,
  };
  await waitFor(() =>
    expect(asked(LIST)).toEqual([
      { size: '1', dataInicio: '2026-01-01', dataFim: '2026-12-31' },
      { size: '1', ...february },
      { size: '1', ...chosen },
    ]),
  );
  await screen.findByText('Sem resultados de exames e atendimentos');
  await press('Baixar resultados em PDF');
  expect(toasts()).toEqual(['Não possui dados para download nesta data.']);

  await press('Remover filtro Documentos');
  await press('Remover filtro Exames físicos');
  // The document need not wait for the list.
  const release = holdAnswers(/registros\?/);
  await press('Remover filtro Alergias');
  await press('Baixar resultados em PDF');
  await waitFor(() =>
    expect(opened()).toEqual([
      ['Exames e atendimentos 2-2026.pdf', expect.stringMatching(/^%PDF-.*Hemograma/s)],
    ]),
  );
  expect(asked(PDF)).toEqual([february]);
  await release();
  expect((await screen.findAllByText('Hemograma'))[0]).toBeVisible();
});

it('tells a failure from a period without results, and shows only the latest choice', async () => {
  backend.answer({ method: 'GET', path: LIST, status: 500 });
  await renderApp('Res', { as: 'marina' });
  await isAt('Suporte');
  await back();
  await screen.findByText(/Não foi possível carregar os resultados/);
  expect(screen.queryByText('Sem resultados de exames e atendimentos')).toBeNull();
  backend.answer({ method: 'GET', path: PDF, status: 500 });
  await press('Baixar resultados em PDF');
  await isAt('Suporte');
  await waitFor(() => expect(toasts()).toContain('Falha ao fazer download do pdf'));
  await back();

  const release = holdAnswers(/dataFim=2026-12-31/);
  await press('Tentar novamente');
  answer(LIST, { list: [{ id: 'x', data: '2026-01-05T17:00:00', valor: 'Só de janeiro' }] });
  await choose('Mês', 'Janeiro');
  await release();
  expect(await screen.findByText('Só de janeiro')).toBeVisible();
  expect(screen.queryByText('Hemograma')).toBeNull();
});

const text: ResResultadoItem = { type: 'TEXT' };
const line: ResResultadoItem = { type: 'DIVIDER' };

it.each([
  [
    [text, line, text],
    [[text], [text]],
  ],
  [[text, line], [[text]]],
  [[line, text], [[line, text]]],
  [
    [line, line, text],
    [[line], [text]],
  ],
  [
    [text, line, line, text],
    [[text], [line, text]],
  ],
  [[line], [[line]]],
  [[], []],
])('parts a result at its dividers (%#)', (items, boxes) => {
  expect(caixasDe(items)).toEqual(boxes);
});

/** Opens a result that is made of these elements. */
async function openResult(...items: object[]) {
  answer(`${LIST}/r1`, { items });
  await renderApp('Res', {
    as: 'marina',
    params: { screen: 'ResResultadoExamesAtendimentosResultado', params: { id: 'r1' } },
  });
}

takesNulls('the list of results', {
  needs: ['statusConsentimento', 'list'],
  async go() {
    await renderApp('Res', { as: 'marina' });
    await see('Ano');
    await see(/^REALIZADO ÀS|^Data não informada/);
  },
});

takesNulls('a result', {
  needs: ['type'],
  async go() {
    await openResult(
      { type: 'TEXT', text: 'Hemograma', style: 'TITLE', align: 'LEFT' },
      { type: 'LABEL_VALUE', list: [{ label: 'Hemoglobina', value: '13,5 g/dL' }] },
      { type: 'LINK', title: 'Ver laudo', target: 'FILE', url: 'laudo' },
    );
    await see('Resultado de exames e atendimentos');
    await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
    await see('Resultado de exames e atendimentos');
  },
});

it('shows a long finding whole at a press', async () => {
  await openResult({ type: 'TEXT_AREA', text: 'Laudo' }, { type: 'UNHEARD_OF' });
  const finding = await screen.findByText('Laudo');
  expect(screen.queryByText('Ver mais')).toBeNull();
  await act(async () => fireEvent(finding, 'layout', { nativeEvent: { layout: { height: 400 } } }));
  await press('Ver mais');
  expect(screen.queryByText('Ver mais')).toBeNull();
});

const file = { base64: btoa('%PDF-1.4') };

it('opens files of the back end with the token, and those of others without it', async () => {
  answer('/laudo', file);
  answer('/laudo', file);
  await openResult(
    { type: 'LINK', title: 'Daqui', target: 'FILE', url: 'laudo?codigoExame=AB12&x=../1' },
    { type: 'LINK', title: 'De fora', target: 'FILE', url: 'https://lab.example/api/laudo' },
  );
  await press('Daqui');
  await waitFor(() => expect(opened()).toEqual([['AB12.pdf', '%PDF-1.4']]));
  await press('De fora');
  await waitFor(() => expect(opened()).toContainEqual(['exame.pdf', '%PDF-1.4']));
  const [own, foreign] = backend.log.filter(({ path }) => path === '/laudo');
  expect(own?.headers.authorization).toMatch(/^Bearer /);
  expect(foreign?.headers).not.toHaveProperty('authorization');
});

it.each([
  ['BROWSER', 'javascript:alert(1)'],
  ['BROWSER', 'laudo'],
  ['FILE', 'file:///data/laudo.pdf'],
  ['FILE', '../adm/laudo'],
  ['FILE', 'https://lab.example/api/missing'],
  ['FILE', undefined],
])('says that a link of %s to %s cannot be opened', async (target, url) => {
  await openResult({ type: 'LINK', title: 'Ver laudo', target, url });
  await press('Ver laudo');
  await waitFor(() => expect(toasts()).toEqual(['Falha ao abrir arquivo.']));
  expect(backend.log.filter(({ path }) => /laudo/.test(path))).toEqual([]);
  expect(opened()).toEqual([]);
});
