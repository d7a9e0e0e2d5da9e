import assert from 'node:assert/strict';
import type { Control } from '../backend/control';
import { PHONE } from '../scripts/browser';
import { journey } from './journey';

journey(
  'a member lets the phone remember the password, and returns with a finger',
  async ({ press, sees, seesNo, signIn, type }) => {
    await signIn('marina');
    await press('Sim');
    await sees('Olá Marina');

    await press('Perfil');
    await press('Sair do aplicativo');
    await press('Sair');
    await press('Entrar');
    await type('Seu e-mail ou CPF', 'marina@example.com');
    await seesNo('Sua senha');
    await press('Entrar');
    await sees('Olá Marina');
  },
  { phone: (phone) => phone.set({ biometrics: true }) },
);

journey('a refusal comes into view on a low screen, each time', async ({ page, press, type }) => {
  await page.setViewportSize({ width: 360, height: 400 });
  await press('Entrar');
  await type('Seu e-mail ou CPF', 'marina@example.com');
  await type('Sua senha', 'errada123');
  for (const _ of ['first', 'second']) {
    await page.getByText('Suporte do aplicativo').last().scrollIntoViewIfNeeded();
    await Promise.all([page.waitForResponse('**/oauth/token'), page.keyboard.press('Enter')]);
    await page.waitForFunction(() => {
      const { x = 0, y = 0 } =
        document.querySelector('[role=alert]')?.getBoundingClientRect() ?? {};
      return document.elementFromPoint(x + 9, y + 9)?.closest('[role=alert]');
    });
    await type('Sua senha', 'errada456');
  }
});

journey(
  'a link is taken once: a reload does not bring it again',
  async ({ page, reopen, sees }) => {
    await sees('Este link expirou. Peça um novo.');
    assert.equal(new URL(page.url()).search, '');
    await reopen();
    await sees('Criar nova conta');
  },
  { path: '/adm/recuperar-senha-cliente.jsf?token=gasto' },
);

/** The wheels of a date open at today: whoever was born today turns none. */
function bornToday({ world: { enrolled } }: Control, numero: string) {
  const nascimento = new Date().toLocaleDateString('sv', { timeZone: PHONE.timezoneId });
  const index = enrolled.findIndex((person) => person.numero === numero);
  Object.assign(enrolled, { [index]: { ...enrolled[index], nascimento } });
}

journey(
  'the owner of a blocked account opens it with a new password',
  async ({ choose, backend, press, sees, signIn, type }) => {
    bornToday(backend, '01000000005110001');
    await signIn('bloqueado');
    await press('Trocar senha');
    await choose('Data de nascimento');
    await press('Continuar');

    await type('Senha atual', 'abc12345');
    await type('Nova senha', 'segredo1');
    await type('Repita nova senha', 'segredo1');
    await press('Alterar');
    await sees('Sua senha foi alterada com sucesso!');
    await press('Entrar');
    await type('Seu e-mail ou CPF', 'bloqueado@example.com');
    await type('Sua senha', 'segredo1');
    await press('Entrar');
    await sees('Verificação de segurança');
  },
);
