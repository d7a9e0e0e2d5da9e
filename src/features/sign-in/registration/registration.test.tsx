/*
 * Drives the registration through the rendered app, by pressing and typing as a person would,
 * against a scripted backend. Each test opens one step with the parameters that earlier steps
 * would have gathered, then looks at the route reached, the values shown or the requests logged.
 * Answers for particular paths are queued before the action that needs them. Where timing matters,
 * an answer is held back and released after the person has moved on.
 */
import { getState } from '@/core/store';
import {
  act,
  advance,
  back,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  type,
  waitFor,
} from '@/testing';

/** Opens the registration at one of its steps, with what those before have gathered. */
async function openStep(step: string, params?: object) {
  await renderApp();
  await open('Cadastro', { screen: step, params });
}

/**
 * Matches by the end of the path, so '/registrar' counts neither 'registrar-visitante' nor
 * 'validar-registro'.
 */
const requests = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));

/**
 * How 09020000000010018 looks in a card field: one digit, three for the rest of the cooperative's
 * code, twelve, and the last one.
 */
const CORRECTED = '0 902 000000001001 8';
const card = { numero: '09010000000008019', nome: 'Gabriela' };

// No card found and SEG-25 lead to the same place, the search by cooperative. One card skips the
// choice, and an unexpected refusal must leave the person where they are.
it.each([
  ['an empty answer', { body: { cartoes: [] } }, 'SelecionarSingular'],
  ['a person it does not know', refusal('SEG-25'), 'SelecionarSingular'],
  ['one card', { body: { cartoes: [card] } }, 'ConfirmarDados'],
  ['two cards', { body: { cartoes: [card, { ...card, numero: '2' }] } }, 'Carteirinhas'],
  ['any other refusal', refusal('SEG-99'), 'CPF'],
])('the look-up of a CPF leads on after %s', async (_, answer, next) => {
  // With the CPF given as a parameter the field is filled in already, so pressing Continuar is
  // enough.
  await openStep('CPF', { cpf: '82292302420' });
  const path = '/seguranca/private/v1/registro/cartoes/cpf/{cpf}';
  backend.answer({ method: 'GET', path, ...answer });
  await press('Continuar');
  await isAt(next);
});

/**
 * The shape in which the backend says no; the screens choose their way by the code, not by the
 * message.
 */
function refusal(errorCode: string) {
  return { status: 400, body: { errorCode, errorMessage: `${errorCode}: não` } };
}

it('goes on by itself once a cooperative is chosen, and asks a visitor for everything', async () => {
  await openStep('SelecionarSingular', { cpf: '12822933030' });
  await press('Selecione sua Corvia');
  // A card number in its printed form and a name in capitals without its accent must both narrow
  // the list to 0901.
  for (const text of ['0 901 000000001001 3', 'AZEITAO']) {
    await type('Pesquise por nome ou número da carteirinha', text);
    await advance(500);
    expect(screen.queryByText('0902 - Corvia São Bento')).toBeNull();
  }
  // Continuar isn't pressed in between: the form submits itself 150 ms after the choice.
  await press('0901 - Corvia Vale do Azeitão');
  await isAt('CadastroVisitante');

  // The number has to pass the general card check, whose message would come first, so that the
  // mismatch of 0902 with the chosen 0901 is what shows.
  await type('Número da carteirinha', '09020000000010018');
  await press('Continuar');
  expect(await screen.findByText('Cartão não confere com a Corvia selecionada')).toBeVisible();
});

it('asks a visitor anew for all of a card once it is to be one of another cooperative', async () => {
  await openStep('SelecionarSingular', { cpf: '12822933030' });
  await press('Selecione sua Corvia');
  await press('0901 - Corvia Vale do Azeitão');
  await isAt('CadastroVisitante');
  // All of this belongs to the card and must go with it, unlike the name typed alongside.
  const ofCard = { 'Número da carteirinha': '09010000000010013', Rede: 'NA07', Plano: 'VIDA' };
  await type('Nome', 'Iara Monteiro');
  for (const [field, text] of Object.entries(ofCard)) await type(field, text);

  await press('Voltar');
  await press('Selecione sua Corvia');
  await press('0902 - Corvia São Bento');
  await isAt('CadastroVisitante');
  const shown = ['Nome', ...Object.keys(ofCard)].map(
    (field) => screen.getByLabelText(field).props.value,
  );
  // The old number doesn't begin with 0902, so only the new code is left in its field, and network
  // and plan are empty.
  expect(shown).toEqual(['Iara Monteiro', '0 902', '', '']);

  // What came filled in gives way to the card as it is printed.
  const field = screen.getByLabelText('Número da carteirinha');
  // The prefilled 0 902 followed by a typed 0 arrives as 0 9020. The prefix is dropped as a whole
  // and just the new digit remains.
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '0 9020');
  expect(field).toHaveProp('value', '0');
});

it('lets a member complete the number of a card that the cooperative has not on file', async () => {
  const path = '/seguranca/private/v1/registro/validar-adesao';
  // An answer without cards is no refusal: the person counts as a member whose number isn't on
  // file.
  backend.answer({ method: 'POST', path, body: {} });
  await openStep('SelecionarSingular', { cpf: '82292302420' });
  await press('Selecione sua Corvia');
  await press('0901 - Corvia Vale do Azeitão');
  // The card is the bare code 0901 here, the same as its cooperative, which is why the button for
  // another card is missing.
  expect(await screen.findByLabelText('Número do cartão')).toHaveProp('value', '0 901');
  expect(screen.queryByText('Adicionar outra carteirinha')).toBeNull();
});

it('says that the cooperatives could not be loaded, and asks for them again', async () => {
  const path = '/seguranca/private/v1/registro/singulares';
  // Two failures are queued, and the list must still appear once the person asks again.
  backend.answer({ method: 'GET', path, status: 500, times: 2 });
  await openStep('SelecionarSingular', { cpf: '82292302420' });
  await press('Selecione sua Corvia');
  await screen.findByText('Não foi possível carregar a lista');
  await press('Tentar novamente');
  expect(await screen.findByText('0902 - Corvia São Bento')).toBeOnTheScreen();
});

it('takes no other cooperative while one is being asked', async () => {
  await openStep('SelecionarSingular', { cpf: '12822933030' });
  const answer = holdAnswers(/validar-adesao/);
  await press('Selecione sua Corvia');
  await press('0901 - Corvia Vale do Azeitão');
  // Once the request is out, the short pause after the choice is over, so it is the loading flag
  // that has to keep the field closed.
  await waitFor(() => expect(requests('validar-adesao')).toHaveLength(1));
  // The press must not open the list, so the other cooperative can't be found.
  await press('Selecione sua Corvia');
  expect(screen.queryByText('0902 - Corvia São Bento')).toBeNull();
  // Released at the end, to show that the first choice still leads on.
  await answer();
  await isAt('CadastroVisitante');
});

it('does not go on with a card that was given up while it was checked', async () => {
  const person = { cpf: '82292302420', nascimento: '1990-03-05' };
  const path = '/seguranca/private/v1/registro/dados-seguranca/{singular}';
  backend.answer({ method: 'GET', path, body: {} });
  await openStep('ConfirmarDados', { ...person, cartao: card.numero });
  const check = '/seguranca/private/v2/registro/validar-registro';
  backend.answer({ method: 'POST', path: check, body: {} });
  // The held answer is a yes, which would lead to EmailSenha if anyone still listened to it.
  const answer = holdAnswers(/validar-registro/);
  await press('Continuar');
  await waitFor(() => expect(requests('validar-registro')).toHaveLength(1));

  // The CPF is known here, so this goes to the search by cooperative and not back to the first
  // step.
  await press('Adicionar outra carteirinha');
  const cartoes = [{ ...card, numero: '09020000000009028' }];
  const lookUp = '/seguranca/private/v1/registro/validar-adesao';
  backend.answer({ method: 'POST', path: lookUp, body: { cartoes } });
  await press('Selecione sua Corvia');
  await press('0902 - Corvia São Bento');
  await isAt('ConfirmarDados');
  // The second card has given Confirmation another key, so the one that asked is gone by now. Its
  // late answer must not move the person on from the new card.
  await answer();
  expect(currentRoute().name).toBe('ConfirmarDados');
});

describe('a card before the camera', () => {
  const show = (code: string) => act(async () => phone.emit('camera.onCode', code));
  // The codes sent to the backend, in order; a code the reader ignores leaves no trace here.
  const readings = () =>
    requests('validar-registro-qrcode').map(({ body }) => (body as { qrcode: string }).qrcode);

  beforeEach(async () => {
    await openStep('QRCode');
    await screen.findByText(/Posicione o quadrado/);
    await advance(1500);
  });

  // Both faults leave open whether the code is good, unlike a refusal, so the same code may be
  // asked about again.
  it.each([
    ['the connection', { drop: true }],
    ['the server', { ...refusal('GEN-1'), status: 500 }],
  ])('is asked about once, and again only after %s failed', async (_, fault) => {
    // An unusable code gets an answer, and the toast tells of it. Held before the camera still, it
    // must not be sent a second time.
    await show('lixo');
    await waitFor(() => expect(getState().toast).toHaveLength(1));
    await advance(2500);
    await show('lixo');
    expect(readings()).toEqual(['lixo']);

    const path = '/seguranca/private/v1/registro/validar-registro-qrcode';
    // The fault is queued only now, so that it meets the good code and not the one before.
    backend.answer({ method: 'POST', path, ...fault });
    await show('QR09010000000008019');
    await advance(2500);
    await show('QR09010000000008019');
    await isAt('ConfirmarDados');
    // One entry for the refused code and two for the one whose first request failed.
    expect(readings()).toEqual(['lixo', 'QR09010000000008019', 'QR09010000000008019']);

    await screen.findByText('05/03/1990');
    // The code on a card brings no CPF, so there is no person to search a cooperative for, and the
    // way leads to the first step.
    await press('Adicionar outra carteirinha');
    await isAt('CPF');
  });

  it('fills in the form of a visitor, who is then signed in', async () => {
    // The reading fills in the form, including the cooperative, which is found in the list by its
    // code 0902.
    await show('QR09020000000010018');
    await isAt('CadastroVisitante');
    await screen.findByText('0902 - Corvia São Bento');
    // The one thing on this form that the card didn't tell.
    await type('CPF', '128.229.330-30');
    await press('Continuar');
    await isAt('EmailSenha');
    await type('E-mail', ' iara@example.com ');
    await type('Confirme seu e-mail', 'iara@example.com');
    await type('Senha', 'abc12345');
    await press('Continuar');
    await isAt('Home');
    // The body is compared as a whole: the CPF has lost its punctuation and the e-mail its spaces,
    // the cooperative is reduced to its code, and the repeated e-mail isn't sent.
    expect(requests('registrar-visitante').map(({ body }) => body)).toEqual([
      {
        cartao: '09020000000010018',
        codigoSingular: '0902',
        cpf: '12822933030',
        email: 'iara@example.com',
        nascimento: '1995-06-15',
        nome: 'IARA MONTEIRO',
        plano: 'PLANO VIDA',
        rede: 'NA07',
        senha: 'abc12345',
        sexo: 'F',
        validade: '2030-12-31',
      },
    ]);
  });
});

describe('the access to a new account', () => {
  const person = { cpf: '92502612764', cartao: '09020000000009028', nascimento: '1970-10-10' };

  /** Who has nothing to say of the rules may send an empty yes. */
  async function reachAccess(rules: object | '' = '') {
    await openStep('ConfirmarDados', person);
    const check = '/seguranca/private/v2/registro/validar-registro';
    backend.answer({ method: 'POST', path: check, body: rules });
    // The rules used here name no places, so the step after the check follows without a question.
    await press('Continuar');
    await isAt('EmailSenha');
  }

  async function enterAccess(senha: string) {
    await type('E-mail', 'heitor@example.com');
    await type('Confirme seu e-mail', 'heitor@example.com');
    await type('Senha', senha);
    await press('Continuar');
  }

  it('is not reached where something on the way has answered the check', async () => {
    await openStep('ConfirmarDados', person);
    const check = { method: 'POST', path: '/seguranca/private/v2/registro/validar-registro' };
    // A page put in by the network instead of the backend's answer. It must not pass for the empty
    // yes that the other tests rely on.
    backend.answer({ ...check, body: '<html>Wi-Fi</html>', times: 2 });
    await press('Continuar');
    await waitFor(() => expect(toasts()).toHaveLength(1));
    // The toast alone wouldn't prove that the person stayed.
    expect(currentRoute().name).toBe('ConfirmarDados');
  });

  it('is refused through a provider, who is signed out, and then given by password', async () => {
    // The phone is called mandatory but not shown, so the form has to go through without one.
    await reachAccess({ habilitarSenhaForte: true, validarObrigatorioCelularCadastro: true });
    const path = '/seguranca/private/v2/registro/registrar';
    backend.answer({ method: 'POST', path, ...refusal('SEG-5') });
    await press('Google');
    // The account was refused, so the provider's session must not stay behind.
    await waitFor(() => expect(phone.calls('socialSignIn.signOut')).toHaveLength(1));
    expect(requests('/registrar')[0]?.body).toMatchObject({ tipo: 'google', cpf: person.cpf });

    // Too weak under the strict rule: the count of requests stays at the one made through Google.
    await enterAccess('Abc12345');
    expect(requests('/registrar')).toHaveLength(1);
    // The same password with a space in it is accepted.
    await type('Senha', 'Abc 12345');
    await press('Continuar');

    await screen.findByText('Termo de consentimento RES');
    // The account exists at this point, but nobody is signed in until the term has been dealt
    // with.
    expect(getState().auth.isAuthenticated).toBeFalsy();
    await press('Autorizar acesso');
    await press('Confirmar');
    await isAt('ConfirmarEmailToken');
    expect(requests('/autorizar')).toHaveLength(1);
  });

  const CONSENT = '/singular/app/v1/res/{card}/status';

  // A missing term only means that it isn't shown. Without the member's record there is no session
  // to enter, so the person is sent to sign in.
  it.each([
    ['the consent term', CONSENT, { status: 500 }, 'ConfirmarEmailToken'],
    ['its text', CONSENT, { body: { consentimento: false } }, 'ConfirmarEmailToken'],
    [
      'the record of the new member',
      '/jwt/app/v1/configuracao/BENEFICIARIO',
      { status: 500 },
      'Entrar',
    ],
  ])('leads on although %s cannot be had', async (_, path, answer, next) => {
    await reachAccess();
    backend.answer({ method: 'GET', path, ...answer });
    await enterAccess('abc12345');
    await isAt(next);
  });

  it('leaves nothing to come back to when it is there', async () => {
    await reachAccess();
    const path = '/jwt/app/v1/configuracao/BENEFICIARIO';
    backend.answer({ method: 'GET', path, status: 500 });
    await enterAccess('abc12345');
    await isAt('Entrar');
    // Going back must not reopen a registration that is already complete.
    await back();
    await isAt('Login');
  });

  it('is told of to who has gone back', async () => {
    await reachAccess();
    // Held so that the person can leave the screen while the account is being created.
    const answer = holdAnswers(/registrar$/, 1);
    await enterAccess('abc12345');
    await press('Voltar');
    await isAt('ConfirmarDados');
    await answer();
    // A toast carries the news because the screen that would have led on has been left; the route
    // stays as it is.
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Sua conta foi criada/)]));
    expect(currentRoute().name).toBe('ConfirmarDados');
  });

  it('takes the app from nobody who has signed in since', async () => {
    await reachAccess();
    const answer = holdAnswers(/registrar$/, 1);
    await enterAccess('abc12345');
    await press('Voltar');
    await isAt('ConfirmarDados');
    // Somebody else signs in while the registration is still unanswered.
    await act(() => signIn('marina'));
    await isAt('Home');
    await answer();
    // That nothing happens can't be waited for, so the late answer gets a second to do harm before
    // the checks.
    await advance(1000);
    // The session is still that of the second person, and no toast tells them of an account that
    // isn't theirs.
    expect(getState().beneficiario.usuario?.email).toBe('marina@example.com');
    expect(toasts()).toEqual([]);
  });

  it('is given once though the answer is lost', async () => {
    await reachAccess();
    // The request arrives and only its answer goes missing, so sending it again would register the
    // person twice.
    loseAnswer(/\/registrar$/);
    await enterAccess('abc12345');
    await press('Fechar');
    await isAt('ConfirmarEmailToken');
    expect(requests('/registrar')).toHaveLength(1);
    expect(toasts()).toEqual([]);
  });
});

it('leads who has an account to the sign-in, where another person’s begins anew', async () => {
  const check = '/seguranca/private/v2/registro/validar-registro';
  // SEG-11 stands for a card whose holder has an account already.
  backend.answer({ method: 'POST', path: check, ...refusal('SEG-11') });
  await openStep('ConfirmarDados', { cartao: '09020000000009028', nascimento: '1970-10-10' });
  await press('Continuar');
  await isAt('Entrar');
  // Starting over from the sign-in must open the first step, not return to the card that was
  // refused.
  await press('Criar nova conta');
  await isAt('CPF');
});

it('goes on with the card as the visitor has corrected it on the later step', async () => {
  const check = '/seguranca/private/v2/registro/validar-registro';
  // The card is checked twice, before and after the correction, and is refused both times.
  backend.answer({ method: 'POST', path: check, ...refusal('SEG-7'), times: 2 });
  await openStep('ConfirmarDados', { cartao: '09020000000009028', nascimento: '1970-10-10' });
  await press('Continuar');
  await isAt('CadastroVisitante');
  await type('Número da carteirinha', '09020000000010018');
  await choose('Validade');

  await press('Voltar');
  // The route still names the old card, and the draft was kept for that one, so the corrected
  // number is shown rather than the parameter.
  expect(await screen.findByLabelText('Número do cartão')).toHaveProp('value', CORRECTED);
  await press('Continuar');
  await isAt('CadastroVisitante');
  expect(screen.getByLabelText('Número da carteirinha')).toHaveProp('value', CORRECTED);
  // The cooperative doesn't ask until when the card is valid.
  expect(requests('/validar-registro').at(-1)?.body).toEqual({
    cartao: '09020000000010018',
    nascimento: '1970-10-10',
    localizacao: expect.anything(),
  });
});

it('asks for each card where its holder heard of the app', async () => {
  const person = { cpf: '92502612764', nascimento: '1970-10-10' };
  const fields = '/seguranca/private/v1/registro/dados-seguranca/{singular}';
  backend.answer({ method: 'GET', path: fields, body: {}, times: 2 });
  const check = '/seguranca/private/v2/registro/validar-registro';
  // Both cooperatives give their place the id 1. An answer wrongly kept from the first card would
  // therefore show up as a checked Jornal.
  for (const local of ['Amigos', 'Jornal'])
    backend.answer({
      method: 'POST',
      path: check,
      body: { locaisConhecimento: [{ id: 1, local }] },
    });
  await openStep('ConfirmarDados', { ...person, cartao: '09020000000009028' });
  await press('Continuar');
  await press('Amigos');
  await press('Salvar');
  await isAt('EmailSenha');

  await press('Voltar');
  await press('Adicionar outra carteirinha');
  await press('Selecione sua Corvia');
  await press('0901 - Corvia Vale do Azeitão');
  await isAt('ConfirmarDados');
  await press('Continuar');
  await screen.findByText('Jornal');
  // No choice may be carried over, as the answer belonged to the card of the other cooperative.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

it('keeps what was entered whichever way the person goes, and asks before it is lost', async () => {
  // October 10, 1970, since months count from 0. The date picker is confirmed as it opens, and
  // this is the day that appears later on.
  phone.clock.set(new Date(1970, 9, 10, 12));
  const goOn = async () => {
    await press('Continuar');
    await press('Redes sociais');
    await press('Salvar');
    await isAt('EmailSenha');
  };
  await openStep('CPF', { cpf: '92502612764' });
  await press('Continuar');
  // This CPF has several cards, so the list comes in between and can be returned to.
  await press('Heitor Barros');
  await choose('Data de nascimento');
  await goOn();
  await type('E-mail', 'heitor@example.com');

  await press('Voltar');
  await press('Voltar');
  await isAt('Carteirinhas');
  // The same card again: the date of birth must come back from the draft without being chosen
  // anew.
  await press('Heitor Barros');
  await screen.findByText('10/10/1970');
  await goOn();
  // What was entered on the last step outlives leaving that screen, because the draft belongs to
  // the whole stack.
  expect(screen.getByLabelText('E-mail')).toHaveProp('value', 'heitor@example.com');

  // Going back takes the steps in reverse, without a question while the registration itself isn't
  // left.
  for (const step of ['ConfirmarDados', 'Carteirinhas', 'CPF']) {
    await press('Voltar');
    await isAt(step);
  }
  // From the first step the way back leads out of the registration, so the person has to confirm.
  await press('Voltar');
  await press('Sim, sair');
  await isAt('Login');
});
