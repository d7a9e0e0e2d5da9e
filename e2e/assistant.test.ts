import { journey } from './journey';

const SOCKET = '/sockets/assistente';

journey(
  'the assistant answers a text, a button and a photo, and goes on when the line has dropped',
  async ({ backend, page, press, sees, seesNo, type }) => {
    page.on('filechooser', (gallery) => gallery.setFiles('backend/pictures/guia.png'));
    await press('Falar com a assistente');
    await press('Rui Prado');
    await press('Exames e vacinas');
    await press('Foto anexada');
    await press('Fechar');
    await press('Anexar arquivo');
    await press('Escolher foto da galeria');
    await sees(/^Recebi o arquivo guia/);

    await type('Envie sua mensagem', 'Estou com febre');
    backend.sockets.command({ socket: SOCKET, cut: true });
    await press('Reiniciar conversa');
    await sees(/^Olá, Rui!/);
    await press('Enviar');
    await sees(/É uma emergência/);

    await press('Voltar');
    await press('Encerrar');
    await press('Rui Prado');
    await sees(/^Olá, Rui!/);
    await seesNo('Estou com febre');

    // An answer that is taller than the screen is read from its beginning.
    const message = `<p>Para começar</p>${'<p>Mais</p>'.repeat(60)}`;
    backend.sockets.command({ socket: SOCKET, send: { status: 'MESSAGE', message } });
    await sees('Para começar');
    await page.waitForFunction(() => {
      const texts = [...document.querySelectorAll('div')];
      const first = texts.find(({ textContent }) => textContent === 'Para começar');
      return first && first.getBoundingClientRect().top > 0;
    });
  },
  { as: 'marina' },
);
