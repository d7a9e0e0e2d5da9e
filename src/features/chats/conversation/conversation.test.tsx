import { signOut } from '@/core/session';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import {
  act,
  advance,
  backend,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { ConversaFooter, type ConversaFooterProps } from './ConversaFooter';
import { htmlOf } from './linked';
import { Mensagem } from './Mensagem';
import type { MensagemData } from './records';

const FIELD = 'Envie sua mensagem';

const link = (address: string, text = address) => `<a href="${address}">${text}</a>`;

test.each([
  ['site.example/a?b=1 agora', `${link('http://site.example/a?b=1', 'site.example/a?b=1')} agora`],
  ['em HTTPS://site.example.', `em ${link('HTTPS://site.example.')}`],
  ['(em http://site.example/a.b/).', `(em ${link('http://site.example/a.b/')}).`],
  ['httpbin.example', link('http://httpbin.example', 'httpbin.example')],
  ['Veja:\nsite.example', `Veja:<br>${link('http://site.example', 'site.example')}`],
  ['ana.maria@site.example', 'ana.maria@site.example'],
  ['<p>em site.example/x</p>', `<p>em ${link('http://site.example/x', 'site.example/x')}</p>`],
  ['<a href="tel:1" title="o site.example"> site.example</a>', undefined],
  ['a.b/"onclick="x', link('http://a.b/&quot;onclick=&quot;x', 'a.b/"onclick="x')],
])('finds the addresses in %j', (text, html = text) => expect(htmlOf(text)).toBe(html));

test('a long text that never ends its tag holds nobody up', () => {
  const text = `<${'a'.repeat(200_000)}`;
  const before = process.cpuUsage();
  expect(htmlOf(text)).toBe(text);
  expect(process.cpuUsage(before).user).toBeLessThan(1_000_000);
});

describe('a message', () => {
  const show = (data: MensagemData) =>
    renderApp(<Mensagem data={{ status: 'MESSAGE', received: true, ...data }} />, {
      as: 'marina',
      routes: ['Perfil'],
    });

  it('leads only where a link of a stranger may', async () => {
    const links = ['https://site.example', 'javascript:alert(1)', 'whatsapp://send', 'intent://x'];
    const body = links.map((address, place) => `<a href="${address}">L${place}</a> `).join('');
    await show({ message: 'unseen', elements: { body } });
    for (const place of links.keys()) await press(`L${place}`);
    expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([links[0]]);
    expect(toasts()).toEqual(['Não foi possível abrir este link']);
  });

  test.each([
    ['../../app/Laudo.PDF', 'application/pdf', 'Laudo.PDF', 'files.open'],
    ['laudo.pdf.apk', 'application/pdf', 'laudo.pdf.apk', 'share.open'],
    ['pagina.html', 'text/html', 'pagina.html', 'share.open'],
    [undefined, 'audio/mpeg', '1741179601.mp3', 'files.open'],
  ])('keeps the file %s inside its folder', async (fileName, mime_type, name, call) => {
    const file = `data:${mime_type};base64,${btoa('conteúdo')}`;
    await show({ file, fileName, mime_type, timestamp: '1741179601' });
    await press(fileName ? name : 'Visualizar anexo');
    await waitFor(() => expect(phone.calls(call)).toHaveLength(1));
    expect(phone.files().map((each) => [each.folder, each.name])).toEqual([['temporary', name]]);
  });

  it('shows its credential to the back end alone, and says when a file fails', async () => {
    phone.answer('files.download', { status: 404 });
    const file = 'https://site.example/laudo.pdf';
    await show({ file, fileName: 'laudo.pdf', mime_type: 'application/pdf' });
    await press('laudo.pdf');
    await waitFor(() =>
      expect(toasts()).toContain('Não foi possível abrir o arquivo, tente novamente'),
    );
    expect(phone.calls('files.download')[0]?.args.slice(0, 3)).toEqual([
      file,
      'temporary',
      'laudo.pdf',
    ]);
    expect(JSON.stringify(phone.calls('files.download'))).not.toContain('Bearer');
  });

  test.each([
    ['goes on', () => open('Perfil')],
    ['has left', () => act(signOut)],
  ])('opens no file over what whoever %s sees by then', async (_, leave) => {
    let arrive = (_: object) => {};
    phone.answer('files.download', () => new Promise((resolve) => (arrive = resolve)));
    await show({ file: 'https://site.example/laudo.pdf', fileName: 'laudo.pdf' });
    await press('laudo.pdf');
    await waitFor(() => expect(phone.calls('files.download')).toHaveLength(1));
    await leave();
    const uri = await files.write('temporary', 'laudo.pdf', { base64: 'AAAA' });
    await act(async () => arrive({ status: 200, uri }));
    await advance(1000);
    expect([phone.calls('files.open'), toasts()]).toEqual([[], []]);
  });
});

describe('the bar to write in', () => {
  const MB = 1024 * 1024;
  const onSendFile = jest.fn();

  async function attach(name: string, size: number, props: Partial<ConversaFooterProps> = {}) {
    onSendFile.mockClear();
    await renderApp(
      <ConversaFooter onSendFile={onSendFile} onSendMessage={jest.fn()} {...props} />,
      {
        as: 'marina',
      },
    );
    const file = new File([new Uint8Array(size)], name, { type: 'type/of-it' });
    phone.answer('pickers.chooseFile', file);
    phone.answer('alerts.choose', 2);
    await press('Anexar arquivo');
  }

  test.each([
    ['laudo.final.PDF', 1, {}, undefined],
    ['foto.jpeg', 10 * MB, {}, undefined],
    ['foto.jpeg', 10 * MB + 1, {}, 'O anexo deve ter no máximo 10MB'],
    ['planilha.XLS', 1, {}, 'Formato do anexo (XLS) inválido'],
    ['laudo.pdf', 0, {}, 'O arquivo está vazio'],
    ['voz.mp3', 1, { attachmentExtensions: ['mp3'] }, undefined],
  ])('takes %s of %i bytes, or says why not', async (name, size, props, refusal) => {
    await attach(name, size, props);
    if (refusal) await waitFor(() => expect(toasts()).toEqual([refusal]));
    else await waitFor(() => expect(onSendFile).toHaveBeenCalledTimes(1));
    expect(onSendFile).toHaveBeenCalledTimes(refusal ? 0 : 1);
  });

  it('makes a video smaller before it measures it', async () => {
    const told: unknown[] = [];
    phone.answer('media.compressVideo', async (uri: string, onProgress: (part: number) => void) => {
      for (const part of [0.104, 0.2, 0.5]) onProgress(part);
      await clock.sleep(350);
      onProgress(1);
      return uri;
    });
    await attach('queda.MOV', 2, {
      attachmentExtensions: ['mov'],
      setVideoLoadingPercentage: (percentage) => told.push(percentage),
    });
    await waitFor(() => expect(onSendFile).toHaveBeenCalledTimes(1));
    await advance(1000);
    expect(told).toEqual([10, 50, 100, undefined]);
    expect(onSendFile.mock.calls[0].slice(0, 3)).toEqual([
      'data:type/of-it;base64,AAA=',
      'queda.MOV',
      'type/of-it',
    ]);
    expect(phone.files()).toEqual([]);
  });

  it('takes PDFs alone where the cooperative has no rules', async () => {
    backend.change(501, { record: { singular: { configChatbot: undefined } } });
    await attach('foto.jpg', 1);
    await waitFor(() => expect(toasts()).toEqual(['Formato do anexo (jpg) inválido']));
    expect(screen.getByPlaceholderText('Envie sua mensagem')).toBeVisible();
  });
});

it('a message goes out as an iPhone corrects it at the press, and once', async () => {
  phone.os = 'ios';
  const onSendMessage = jest.fn();
  await renderApp(<ConversaFooter onSendFile={jest.fn()} onSendMessage={onSendMessage} />, {
    as: 'marina',
  });
  phone.clock.pause();
  await type(FIELD, 'Ainda nao');
  await press('Enviar');
  await press('Enviar');
  await type(FIELD, 'Ainda não');
  await advance(50);
  expect(screen.getByLabelText(FIELD).props.value).toBe('');
  await press('Enviar');
  await advance(50);
  expect(onSendMessage.mock.calls).toEqual([['Ainda não']]);
});
