/*
 * Revokes the member's session during a reopening, once so that a renewal still works and once so
 * that it doesn't. In the first case no message may show; in the second a single one appears, and
 * signing in works again.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const MARINA = 501;

journey(
  'an expired token is renewed unseen',
  async ({ backend, page, press, reopen, sees }) => {
    await sees('Olá Marina');
    // The wait is set up before the reopening, as the renewal may come at its very start.
    const renewal = page.waitForResponse(/oauth\/token/);
    await reopen(() => backend.revoke(MARINA));
    await sees('Olá Marina');
    assert.equal((await renewal).status(), 200);

    await press('Perfil');
    await sees('Sair do aplicativo');
    assert.equal(await page.getByRole('status').count(), 0);
  },
  { as: 'marina' },
);

journey(
  'a member whose session has ended is told so once, and signs in again',
  async ({ backend, page, reopen, sees, signIn }) => {
    await sees('Olá Marina');
    await reopen(() => backend.revoke(MARINA, true));
    await sees('Sua sessão expirou. Entre novamente.');
    assert.equal(await page.getByRole('status').count(), 1);
    // It says so for five seconds, and lies over none of the ways in.
    await page.getByText('Criar nova conta').click({ trial: true, timeout: 2000 });
    await signIn('marina');
    await sees('Olá Marina');
  },
  { as: 'marina' },
);
