import {
  act,
  backend,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { compartilharConteudo, plainText } from './compartilharConteudo';
import { HTMLWrapper } from './HTMLWrapper';
import { pageText } from './pageText';

const bodyOf = (page: string) => /<body[^>]*>(.*)<\/body>/s.exec(page)?.[1]?.trim();

it.each([
  ['nothing', { html: null, base64HeaderImg: '', classificacao: null }, ''],
  ['colours without a label', { classificacao: { corFundoClassificacao: 'red' } }, ''],
  ['markup', { html: '<p>a &amp; b</p>' }, '<p>a &amp; b</p>'],
  [
    'a chip that tries to be more',
    {
      classificacao: {
        descricaoClassificacao: '<a>',
        corFundoClassificacao: 'red"><form>',
        corTextoClassificacao: 'rgb(0, 0, 0)',
      },
    },
    '<div class="chip" style="color: rgb(0, 0, 0);">&#60;a&#62;</div>',
  ],
])('makes a page of %s', (_, parts, body) => {
  expect(bodyOf(pageText(parts))).toBe(body);
});

it('hands telephone numbers to the phone, and keeps web links', async () => {
  await renderApp(<HTMLWrapper html="<p>Olá</p>" />);
  expect(phone.emit('webPage.mayLoad', 'https://corvia.example/')).toBe(true);
  await act(async () => expect(phone.emit('webPage.mayLoad', 'tel:0800')).toBe(false));
  expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual(['tel:0800']);
});

it('enlarges its texts as the member has enlarged those of the phone', async () => {
  await renderApp(<HTMLWrapper html="<p>Olá</p>" />);
  const [page] = phone.calls('webPage.load')[0]?.args ?? [];
  expect(page).toMatchObject({ html: expect.stringContaining('font: 22.5px') });
});

it('offers a page that failed once more', async () => {
  phone.fail('webPage.load', 'failed', 'ERR_FAILED', 1);
  await renderApp(<HTMLWrapper html="<p>Olá</p>" />);
  await screen.findByText('ERR_FAILED');
  await press('Tentar novamente');
  await waitFor(() => expect(phone.calls('webPage.load')).toHaveLength(2));
  expect(screen.queryByText('ERR_FAILED')).toBeNull();
});

it('shares words and paragraphs apart, as they are read', () => {
  const html = '<style>p{}</style><p>Caf&eacute;&nbsp;às <b>8h</b>.</p>\n<ul><li>um<li>dois</ul>';
  expect(plainText(html)).toBe('Café às 8h.\num\ndois');
});

it('shares the text when its picture cannot be written, and never rejects', async () => {
  phone.fail('files.write', 'failed');
  phone.fail('share.open', 'failed');
  await compartilharConteudo({ title: 'A', message: 'b', image: 'AAAA' });
  expect(phone.calls('share.open')[0]?.args).toEqual([{ title: 'A', message: 'b' }]);
});

it.each([
  ['Noticias', 'DetalhesNoticia'],
  ['Campanhas', 'DetalhesCampanha'],
] as const)('shows all %s where %s is not told which', async (stack, page) => {
  await renderApp(stack, { as: 'marina', params: { screen: page } });
  await isAt(stack);
  expect(backend.log.filter(({ path }) => /-1|undefined/.test(path))).toEqual([]);
});

it.each([
  ['Noticias', 'DetalhesNoticia', 5],
  ['Campanhas', 'DetalhesCampanha', 70],
] as const)('rates once in %s though the answer is lost', async (stack, page, id) => {
  await renderApp(stack, { as: 'marina', params: { screen: page, params: { id } } });
  await press('5 estrelas');
  loseAnswer(/avaliacao\/\d/);
  await press('Enviar');
  await waitFor(() => expect(toasts()).toEqual(['Obrigado pela sua avaliação!']));
  expect(backend.log.filter(({ path }) => path.endsWith(`avaliacao/${id}`))).toHaveLength(1);
});
