import {
  backend,
  currentRoute,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { PerguntasFrequentes } from './PerguntasFrequentes';
import { filtrarPerguntas, formatPerguntasFrequentes } from './perguntas';

const MARINA = 501;
const FAQ = '/singular/app/v1/faq';
const HINT = 'Tente utilizar uma palavra mais comum para sua busca';
const SEARCH = 'Buscar por palavra';

const answer = (body: unknown) => backend.answer({ method: 'GET', path: FAQ, body });
const shown = (text: string | RegExp) => screen.queryByText(text) !== null;

describe('the groups', () => {
  const about = (funcionalidadeDescricao: string | null, tema: string | null) => ({
    funcionalidadeDescricao,
    tema,
  });
  const groups = formatPerguntasFrequentes([
    about('Guia Médico', 'Onde?'),
    about('Boletos', 'Quando falo com o médico?'),
    about('Guia Médico', null),
    about(null, 'O que é carência?'),
    about('Boletos', 'Quanto?'),
    about('Outro', 'Por quê?'),
  ]);

  it('stand as their first questions came, and hold what has no feature together', () => {
    const sizes = groups.map(({ title, data }) => [title, data.length]);
    expect(sizes).toEqual([
      ['Guia Médico', 2],
      ['Boletos', 2],
      ['Outro', 2],
    ]);
  });

  it.each([
    ['medico', ['Guia Médico', 'Boletos']],
    ['MÉDICO', ['Guia Médico', 'Boletos']],
    ['medico ', []],
    ['carência', ['Outro']],
    ['', ['Guia Médico', 'Boletos', 'Outro']],
  ])('are found by "%s"', (text, titles) => {
    expect(filtrarPerguntas(groups, text).map(({ title }) => title)).toEqual(titles);
  });
});

it('opens groups by hand and by a search, and closes them when it ends', async () => {
  await renderApp('PerguntasFrequentes', { as: 'marina' });
  await press('Boletos');
  expect(shown(/^Perdi o vencimento/)).toBe(true);
  expect(shown(/^O cartão virtual/)).toBe(false);

  await type(SEARCH, 'cartao');
  expect(shown(/^O cartão virtual/)).toBe(true);
  expect(shown('Boletos')).toBe(false);
  await press('Cartão virtual');
  await type(SEARCH, 'cartao v');
  expect(shown(/^O cartão virtual/)).toBe(false);

  // As a phone's keyboard writes what it suggests.
  await type(SEARCH, 'boletos ');
  expect(shown('Boletos')).toBe(true);

  await type(SEARCH, 'xyz');
  expect(shown(HINT)).toBe(true);
  await type(SEARCH, '');
  expect(shown('Boletos')).toBe(true);
  expect(shown(/^(Perdi o vencimento|O cartão virtual)/)).toBe(false);
});

it('shows a failure with a second try, and an empty list as one', async () => {
  backend.answer({ method: 'GET', path: FAQ, status: 500 });
  answer([]);
  await renderApp(<PerguntasFrequentes />, { as: 'marina' });
  await press('Tentar novamente');
  await screen.findByText('Não encontramos nenhuma informação cadastrada');
  await type(SEARCH, 'a');
  expect(shown(HINT)).toBe(true);
});

it.each([
  ['ContatoPage', 'EntreEmContato'],
  ['BoletosPage', 'Boletos'],
  ['SemRotaPage', undefined],
])('leads from an answer about %s to %s', async (funcionalidade, route) => {
  answer([{ tema: 'Como?', descricao: '<p>Assim</p>', funcionalidade }]);
  await renderApp('PerguntasFrequentes', { as: 'marina' });
  await press('Outro');
  await press('Como?');
  await screen.findByText('Assim');
  expect(shown('Ver anexo')).toBe(false);
  if (!route) return expect(shown('Acessar')).toBe(false);
  await press('Acessar');
  await isAt(route);
});

describe('an attached file', () => {
  const ANEXO = `${FAQ}/anexo`;

  async function openAnswer(anexo = 'prazos-de-liberacao.pdf') {
    answer([{ tema: 'Como?', anexo }]);
    await renderApp('PerguntasFrequentes', { as: 'marina' });
    await press('Outro');
    await press('Como?');
  }

  it('is fetched with a fresh token, and opened under a plain name', async () => {
    await openAnswer();
    backend.revoke(MARINA);
    await press('Ver anexo');
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
    expect(phone.calls('files.write')[0]?.args.slice(0, 2)).toEqual([
      'documents',
      'prazos-de-liberacao.pdf',
    ]);
    expect(phone.calls('links.open')).toEqual([]);
  });

  it('is told about where it can not be had', async () => {
    await openAnswer('../../sumiu?.pdf');
    await press('Ver anexo');
    await waitFor(() => expect(toasts()).toEqual(['Anexo não encontrado.']));
    backend.answer({ method: 'GET', path: ANEXO, body: '<html>Bem-vindo ao wi-fi</html>' });
    await press('Ver anexo');
    await waitFor(() => expect(toasts()).toEqual([expect.not.stringMatching(/não encontrado/)]));
    expect(phone.calls('files.open')).toEqual([]);
    expect(currentRoute().name).toBe('PerguntasFrequentesDetalhes');
  });
});
