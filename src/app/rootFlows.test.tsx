/*
 * Walks through the pages that stand between signing in and Home: a blocked account, an
 * unconfirmed e-mail or phone, and an identity check. Each test draws the app as a prepared
 * member, acts on the page it opens at, and checks where that leads. Codes are read from the
 * outbox of the simulated back end, whose answers can be held, failed or rewritten to play a
 * record that lags behind.
 */
import { getState } from '@/core/store';
import {
  advance,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

/**
 * Reads the outbox at the time of the call, so call it after the step that sends the code, or it
 * yields an earlier one.
 */
const lastCode = () => backend.world.outbox.at(-1)?.code ?? '';

it.each([
  ['marina', 'Home'],
  ['semcodigo', 'Home'],
  ['desligado', 'Home'],
  ['vencido', 'ConfirmacaoIdentidade'],
  ['tentativas', 'ConfirmacaoIdentidade'],
  // Also lacks a document: the account comes first.
  ['bloqueado', 'DesbloquearConta'],
  ['email', 'ConfirmarEmailToken'],
  ['sms', 'ConfirmarDadosOperadora'],
])('opens for %s at %s', async (as, first) => {
  await renderApp(undefined, { as });
  await isAt(first);
});

it.each(['bloqueado', 'email', 'sms'])('signs %s out on the way back', async (as) => {
  await renderApp(undefined, { as });
  await press('Voltar');
  await isAt('Login');
  // Leaving the page is not enough: the store must have let go of the member as well.
  expect(getState().beneficiario).toEqual({});
});

it('signs out with the back key of a blocked account, but not from a later step', async () => {
  await renderApp(undefined, { as: 'bloqueado' });
  await press('Trocar senha');
  await isAt('ConfirmarDados');
  await back();
  await isAt('DesbloquearConta');
  await back();
  await isAt('Login');
  // At Login the app leaves the back key unhandled, so the system may act on it.
  expect(phone.emit('appEvents.onBack')).toBe(false);
});

it('lets in who has a new password, though their record hears of it late', async () => {
  await renderApp(undefined, { as: 'bloqueado' });
  await isAt('DesbloquearConta');
  const usuario = { situacao: 'ATIVO', situacaoCadastroDocumento: 'APROVADO' };
  // Changes the back end alone. The open page has to find out by asking again, and each try of
  // waitFor moves the clock on by 3 seconds.
  backend.change(511, { record: { usuario } });
  await waitFor(async () => {
    await advance(3000);
    expect(currentRoute().name).toBe('Home');
  });
});

it('opens a new account with the code that was sent to its corrected address', async () => {
  await renderApp(undefined, { as: 'email' });
  await press('Alterar e-mail');
  await type('Novo email', 'certo@example.com');
  await type('Repita seu novo email', 'certo@example.com');
  await press('Alterar');
  await isAt('ConfirmarEmailToken');
  await press('Não recebeu o e-mail, toque aqui');
  await press('OK, ENTENDI');
  expect(backend.world.outbox.at(-1)?.to).toBe('certo@example.com');
  // The code is preceded by an invisible left-to-right mark, which copied text may carry. It must
  // not make the right code fail.
  await type('Insira o código Token enviado no email', `\u200e${lastCode()}`);
  await press('Entrar');
  await isAt('Home');
});

it('opens a new account with the code that was sent to its phone', async () => {
  await renderApp(undefined, { as: 'sms' });
  await press('Receber código por SMS');
  await type('Código de validação', 'ERRADO');
  // The wrong code brings one message and leaves the field usable. The right one then leads on
  // without a button.
  await waitFor(() => expect(getState().toast).toHaveLength(1));
  await type('Código de validação', lastCode());
  await isAt('Home');
});

/**
 * The two ways differ: the e-mail code needs a press on Entrar and must have been sent before,
 * while the SMS way requests its own code and goes on once it is typed.
 */
const enterCode = {
  async email() {
    await type('Insira o código Token enviado no email', lastCode());
    await press('Entrar');
  },
  async sms() {
    await press('Receber código por SMS');
    await type('Código de validação', lastCode());
  },
};

it.each(['email', 'sms'] as const)('loads the record again after the right %s code', async (as) => {
  await renderApp(undefined, { as });
  if (as === 'email') {
    await press('Não recebeu o e-mail, toque aqui');
    await press('OK, ENTENDI');
  }
  // Set before the code is entered, so that the code is accepted but the record that follows
  // fails. Trying again must load the record alone, without asking for another code.
  backend.answer({ method: 'GET', path: '/jwt/app/v1/configuracao/BENEFICIARIO', status: 500 });
  await enterCode[as]();
  await screen.findByText(/Seu código foi aceito/);
  expect(toasts()).toEqual([]);
  await press('Tentar novamente');
  await isAt('Home');
});

/** For the next answers, the record says of the account that it still waits. */
function lag(answers: number) {
  let left = answers;
  backend.rewrite = (body) => {
    const { usuario } = Object(body);
    // Answers without a usuario pass unchanged and do not count. With lag(3), the first three
    // records say PENDENTE and the fourth shows the real state; with Infinity the count never runs
    // out.
    return usuario && left-- > 0 ? { ...Object(body), usuario: { ...usuario, ...PENDING } } : body;
  };
}
const PENDING = { situacao: 'PENDENTE' };

it('opens a new account though its record hears late of the right code', async () => {
  await renderApp(undefined, { as: 'sms' });
  lag(3);
  await enterCode.sms();
  await waitFor(async () => {
    await advance(3000);
    expect(currentRoute().name).toBe('Home');
  });
  // A record that is merely late is no reason to bother the member with a message.
  expect(toasts()).toEqual([]);
});

it.each([
  ['email', 'Insira o código Token enviado no email'],
  ['sms', 'Código de validação'],
] as const)(
  'takes another %s code where the account still waits after the right one',
  async (as, field) => {
    await renderApp(undefined, { as });
    if (as === 'email') {
      await press('Não recebeu o e-mail, toque aqui');
      await press('OK, ENTENDI');
    }
    lag(Infinity);
    await enterCode[as]();
    await waitFor(async () => {
      await advance(3000);
      // Once the app gives up waiting it says so, and the same page has to accept a further code.
      expect(toasts()).toEqual([expect.stringMatching(/continua pendente/)]);
    });

    // Whatever the code: the account has been opened meanwhile.
    backend.rewrite = undefined;
    // This code was never sent. It gets through because the record, no longer rewritten, shows the
    // account as open.
    await type(field, 'ABC123');
    if (as === 'email') await press('Entrar');
    await isAt('Home');
  },
);

it('opens the account of who went back while the right code was checked', async () => {
  await renderApp(undefined, { as: 'sms' });
  const answer = holdAnswers(/validar-chave-acesso/);
  await enterCode.sms();
  // Voltar would sign out here, but the check is already under way. When its held answer accepts
  // the code, the account opens all the same.
  await press('Voltar');
  await answer();
  await isAt('Home');
});

it('leaves nothing of the former contract in reach while another one is loaded', async () => {
  await renderApp(undefined, { as: 'marina' });
  await screen.findByText('Gerar token');
  const answer = holdAnswers(/contrato\/login/);
  await press(/Olá Marina/);
  await press(/CORVIA FAMÍLIA/);
  await screen.findByText('Aguarde');
  // While the answer is held, the card token button of the former contract must be gone, or a tap
  // could still act for that contract. It returns once the new one has loaded.
  expect(screen.queryByText('Gerar token')).toBeNull();
  await answer();
  expect(await screen.findByText('Gerar token')).toBeVisible();
});
