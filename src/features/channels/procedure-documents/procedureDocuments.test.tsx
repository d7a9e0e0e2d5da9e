/*
 * Follows a search from the form to the shared text, against a simulated backend and phone. The
 * helpers at the top type a search, open the results directly and read the query that was sent
 * last. The cases cover the remembered search, grouping and sharing, results with nothing to
 * share, and a failed request.
 */
import { SITE_URL } from '@/core/config';
import {
  back,
  backend,
  currentRoute,
  phone,
  press,
  renderApp,
  screen,
  see,
  seeHandedOver,
  takesNulls,
  toasts,
  type,
} from '@/testing';

const PATH = '/autorizacao/app/v1/guia-facil/documentos/pesquisar';
const FIELD = 'O que você procura?';

/**
 * The newest request counts, as a test may search several times; undefined means that none was
 * sent.
 */
const lastSearch = () => backend.log.findLast(({ path }) => path === PATH)?.query;
const answer = (body: unknown) => backend.answer({ method: 'GET', path: PATH, body });

async function search(text: string) {
  await type(FIELD, text);
  await press('Buscar');
}

/**
 * Goes straight to the results, past the form. Without a body the backend gives its own answer.
 */
const openResult = (body?: unknown) => {
  if (body) answer(body);
  return renderApp('GuiaFacil', {
    as: 'marina',
    params: { screen: 'GuiaFacilResultado', params: { search: 'x' } },
  });
};

it('searches in the cooperative of the request, and remembers the last search alone', async () => {
  const params = { screen: 'GuiaFacil', params: { codigoSingular: '0901' } };
  await renderApp('GuiaFacil', { as: 'marina', params });
  // Submitting the empty form must stop at validation, with no request sent and nothing
  // remembered.
  await press('Buscar');
  await screen.findByText('Campo obrigatório');
  expect([lastSearch(), screen.queryByText('Buscas recentes')]).toEqual([undefined, null]);

  await search('4.03.04.36-1, glicose');
  await screen.findByText('Exames de laboratório');
  expect(lastSearch()).toEqual({ eventos: '40304361, glicose', codigoSingular: '0901' });
  await back();
  // The form stays mounted below the results, so its text survives the way back.
  expect(screen.getByDisplayValue('4.03.04.36-1, glicose')).toBeVisible();
  await search('fisioterapia');
  await screen.findByText('Terapias');
  await back();

  expect(screen.queryByText('4.03.04.36-1, glicose')).toBeNull();
  await press('fisioterapia');
  await screen.findByText('Terapias');
  // A remembered search carries no cooperative, although the form was opened with 0901.
  expect(lastSearch()).toEqual({ eventos: 'fisioterapia' });
  await back();
  await press('Limpar');
  expect(screen.queryByText('Buscas recentes')).toBeNull();
});

it('groups what was found, and shares what was ticked in that order', async () => {
  // The same code in two groups, to show that both rows follow one tick.
  const twice = { codigo: '40', descricao: 'GLICOSE', motivosRacionalizacao: 'Pedido' };
  await openResult([
    { ...twice, estrutura: 'Exames' },
    { codigo: '50', descricao: 'SESSÃO', estrutura: 'Terapias' },
    { mensagemErro: 'Nada para: xyz', estrutura: 'Exames' },
    { ...twice, estrutura: 'Outros' },
  ]);
  await screen.findByText('Resultado da busca');
  const texts = screen.getAllByText(/^(Exames|Terapias|Outros|Nada para: xyz|.+ \(\d+\))$/);
  // The message came third but belongs to Exames, so it moves up behind GLICOSE and ahead of
  // Terapias. Outros comes last, as its first entry did.
  const order = ['Exames', 'GLICOSE (40)', /^Nada/, 'Terapias', 'SESSÃO (50)', 'Outros', /^GLI/];
  for (const [place, text] of order.entries()) expect(texts[place]).toHaveTextContent(text);

  // With nothing ticked there is a warning, and the phone's share dialog is not called.
  await press('Compartilhar');
  expect(toasts()).toEqual(['Selecione ao menos um evento para ser compartilhado!']);
  expect(phone.calls('share.open')).toEqual([]);

  await press('SESSÃO (50)');
  await press('GLICOSE (40)');
  const [first, second] = screen.getAllByRole('checkbox', { name: 'GLICOSE (40)' });
  expect(first).toBeChecked();
  expect(second).toBeChecked();
  await press('Compartilhar');
  // SESSÃO was ticked first and leads, although GLICOSE stands higher on the page. GLICOSE appears
  // once despite its two checked rows, and the documents that SESSÃO lacks leave an empty place
  // after the label.
  expect(phone.calls('share.open')[0]?.args[0]).toEqual({
    title: 'Guia fácil - Resultado da pesquisa',
    subject: 'Guia fácil - Resultado da pesquisa',
    address: SITE_URL,
    message:
      'Resultado da pesquisa Terapias\nDescrição: SESSÃO\nCódigo: 50\n' +
      'Documentação mínima para a análise: \n\n\n' +
      'Resultado da pesquisa Outros\nDescrição: GLICOSE\nCódigo: 40\n' +
      'Documentação mínima para a análise: Pedido\n\n\nEnviado pelo App Corvia',
  });
});

// The footer depends on finding a procedure without a message, so a message alone, a lone record
// in place of a list and an empty list all have to hide the button.
it.each([
  ['only messages', [{ mensagemErro: 'Nada para: xyz' }], 'Nada para: xyz'],
  ['no list', { codigo: '40' }, 'Nenhum resultado encontrado'],
  ['an empty list', [], 'Nenhum resultado encontrado'],
])('offers nothing to share with %s', async (_, body, text) => {
  await openResult(body);
  await screen.findByText(text);
  expect(screen.queryByText('Compartilhar')).toBeNull();
});

it('tells a failed search from one that finds nothing', async () => {
  // Only the first request fails; the retry gets the backend's own answer. The route must still be
  // the results page then, with a single toast from the failure.
  backend.answer({ method: 'GET', path: PATH, status: 500 });
  await renderApp('GuiaFacil', { as: 'marina' });
  await search('glicose');
  await press('Tentar novamente');
  await screen.findByText('GLICOSE (40302040)');
  expect(currentRoute().name).toBe('GuiaFacilResultado');
  expect(toasts()).toHaveLength(1);
});

takesNulls('the documents of procedures', {
  // Walks the whole path from search to share, ticking by the brackets that end each label,
  // whatever the code in them.
  async go() {
    await renderApp('GuiaFacil', { as: 'marina' });
    await search('glicose');
    await see('Resultado da busca');
    await press(/\(.*\)$/);
    await press('Compartilhar');
    await seeHandedOver('share.open');
  },
});
