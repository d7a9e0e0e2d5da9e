import { readHtml } from './htmlBlocks';

const texts = (html: string) =>
  readHtml(html).map((block) =>
    block.type === 'text' ? block.runs.map((run) => run.text).join('') : block.type,
  );

it.each([
  ['<script>alert(1)</script><p onclick="steal()">Olá</p>', ['Olá']],
  ['<iframe src="https://x.com">fora</iframe><style>p{}</style><svg><a>x</a></svg>', []],
  ['Guia <b>negada</b>.<br>Fale com a Corvia', ['Guia negada.\nFale com a Corvia']],
  ['<p>um</p>\n  <div>dois <i>três</i> </div><br/>', ['um', 'dois três']],
  ['<p>1 &lt; 2 &amp; &ccedil;</p>', ['1 < 2 & ç']],
  ['<img src="javascript:x" onerror="steal()"><img src="https://a.b/c.png">', ['image']],
  [
    '<!-- <p>oculto</p> --><P title="a > b">2 < 3<p>sem fim</i></div><SCRIPT>x',
    ['2 < 3', 'sem fim'],
  ],
  [
    'Maria <maria@exemplo.com>, <https://corvia.com.br><o:p></o:p>',
    ['Maria <maria@exemplo.com>, <https://corvia.com.br>'],
  ],
  [
    'Envie o <CPF> e a <data do exame>,<BR>ou <b>ligue</b>',
    ['Envie o <CPF> e a <data do exame>,\nou ligue'],
  ],
])('keeps of %s what can be shown', (html, expected) => {
  expect(texts(html)).toEqual(expected);
});

it.each([
  ['https://corvia.com.br', true],
  ['mailto:a@b.c', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['data:text/html,x', false],
  ['file:///etc/passwd', false],
  ['intent://x', false],
])('follows the link %s: %s', (href, followed) => {
  const [block] = readHtml(`<a href="${href}">aqui</a>`);
  expect(block).toMatchObject({ runs: [{ text: 'aqui' }] });
  expect(block?.type === 'text' && block.runs[0]?.address).toBe(followed ? href : undefined);
});

it('takes known inline styles only, and never the family or size of the markup', () => {
  const css = 'color: red; font-size: 40px; font-family: X; background-color: red}body{color:blue';
  const run = (allowed?: string[]) => {
    const [block] = readHtml(`<span style="${css}">a</span>`, allowed);
    return block?.type === 'text' ? block.runs[0]?.style : undefined;
  };
  expect(run()).toEqual({ color: 'red' });
  expect(run([])).toEqual({});
});

it.each([
  '<ol><li>um<ul><li>a</li></ul></li><li>dois</li></ol><table><tbody><tr><th colspan=2>x</th></tr></tbody></table>',
  '<ol><li>um<ul><li>a</ul><li>dois</ol><table><tr><th colspan="2">x</table>',
])('reads lists and tables, nested ones and missing end tags too', (html) => {
  expect(readHtml(html)).toMatchObject([
    {
      type: 'list',
      items: [
        { marker: '1.', blocks: [{ type: 'text' }, { type: 'list', items: [{ marker: '•' }] }] },
        { marker: '2.', blocks: [{ runs: [{ text: 'dois' }] }] },
      ],
    },
    { type: 'table', rows: [[{ span: 2, blocks: [{ runs: [{ text: 'x' }] }] }]] },
  ]);
});

it.each([
  ['tags that never end', '<a'.repeat(2000), '<a'.repeat(2000)],
  ['a thousandfold nesting', `${'<b>'.repeat(20_000)}fundo${'</i>'.repeat(20_000)}`, 'fundo'],
])('reads a long text with %s in no time', (_, html, expected) => {
  const before = process.cpuUsage();
  expect(texts(html)).toEqual([expected]);
  expect(process.cpuUsage(before).user).toBeLessThan(2_000_000);
});
