import assert from 'node:assert/strict';
import { journey } from './journey';

journey('a visitor sees the landing screen', async ({ sees }) => {
  await sees('Criar nova conta');
});

journey(
  'a member stays signed in when the app is opened again',
  async ({ reopen, sees, signIn }) => {
    await signIn('marina');
    await sees('Olá Marina');
    await reopen();
    await sees('Olá Marina');
  },
);

/** Runs in the page: notes each place at which these buttons are drawn: of the menu, and below. */
function watchHome() {
  const places = new Set<string>();
  const look = () => {
    for (const item of document.querySelectorAll('[role=button]')) {
      const { textContent: name } = item;
      if ((name === 'Cartão Corvia' || name === 'Guia Médico') && item.checkVisibility())
        places.add(`${name} ${Math.round(item.getBoundingClientRect().top)}`);
    }
    requestAnimationFrame(look);
  };
  look();
  Object.assign(globalThis, { places });
}

journey(
  'what a member sees of the home stays in its place while the rest is loaded',
  async ({ page, reopen, sees }) => {
    await sees('Olá Marina');
    await page.addInitScript(watchHome);
    await reopen();
    await sees('VER MINHAS FATURAS');
    assert.equal(await page.evaluate('places.size'), 2);
  },
  { as: 'marina' },
);

journey(
  'nor does it move while the check-in, out of order, is asked for at each return',
  async ({ page, phone, press, sees, signIn }) => {
    const checkIn = '**/positivacao/beneficiario';
    const breakDown = () => page.route(checkIn, (route) => route.fulfill({ status: 500 }));
    async function comeBackTo(text: string) {
      await phone((phone) => phone.open('Perfil'));
      const answer = page.waitForResponse(checkIn);
      await press('Voltar');
      await answer;
      await sees(text);
    }
    await breakDown();
    await signIn('fabio');
    const failure = 'Ocorreu um erro ao verificar sua Positivação Facial';
    await sees(failure);
    await sees('VER MINHAS FATURAS');
    await page.evaluate(watchHome);
    await comeBackTo(failure);
    await page.unrouteAll();
    await comeBackTo('Check-in para atendimento');
    assert.equal(await page.evaluate('places.size'), 2);

    await breakDown();
    await phone((phone) => {
      phone.clock.set(Date.now() + 2 * 3_600_000);
      phone.emit('appEvents.onState', 'active');
    });
    const outdated = 'Não foi possível atualizar estas informações';
    await sees(outdated);
    await page.evaluate('places.clear()');
    await comeBackTo(outdated);
    assert.equal(await page.evaluate('places.size'), 2);
  },
);

journey(
  'a page whose code did not arrive opens at the next try',
  async ({ page, press, reopen, sees }) => {
    await page.route('**/Entrar-*.js', (script) => script.abort());
    await reopen();
    await press('Entrar');
    await sees('Verifique sua conexão e tente novamente.');
    await page.unrouteAll();
    await press('Tentar novamente');
    await sees('Sua senha');
  },
);

journey('a page whose code is slow to come can be left', async ({ page, press, reopen, sees }) => {
  await page.route('**/CadastroStack-*.js', () => {});
  await reopen();
  await press('Criar nova conta');
  await sees('Carregando');
  await press('Voltar');
  await sees('Criar nova conta');
});

journey('screens load ahead, without their heavy libraries', async ({ page, press, sees }) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  await page.waitForResponse('**/Suporte-*.js');
  assert.doesNotMatch(scripts.join(), /faceFinder|jsQR|lottie|ModalSearch/);

  await page.route('**/*.js', (script) => script.abort());
  await press('Criar nova conta');
  await sees('Registre-se por QRCode');
});

journey(
  'a call fails while the HTTP library cannot be loaded, and the next one loads it',
  async ({ page, reopen, sees, press, signIn }) => {
    let hasSignal = false;
    await page.route('**/index-*.js', (script) => (hasSignal ? script.continue() : script.abort()));
    await reopen();
    await signIn('marina');
    await sees(/^Ocorreu um erro/);

    hasSignal = true;
    await press('Entrar');
    await sees('Olá Marina');

    hasSignal = false;
    await reopen();
    await sees('Marina Souza Prado');
  },
);

journey(
  'nothing comes without a signal, and all by itself once there is one',
  async ({ phone, press, sees }) => {
    await sees('Olá Marina');
    await phone((phone) => phone.set({ online: false }));
    await phone((phone) => phone.open('Notificacoes'));
    await sees('Solicitar suporte');
    await press('Voltar');
    await sees('Tentar novamente');
    await phone((phone) => phone.set({ online: true }));
    await sees('Vacina da gripe');
  },
  { as: 'marina' },
);
