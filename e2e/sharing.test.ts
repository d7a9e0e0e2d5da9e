/*
 * Follows the sharing of a virtual card between two accounts, and the guard on a term that has to
 * be accepted. The first journey switches accounts with `manageAs`: the owner shares, the receiver
 * validates with the mailed code, the owner ends it and the receiver no longer sees the card. The
 * second taps the accept button while the term is still opening, and checks that no permission
 * reaches the back end.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const MANAGE = /Gerenciar compartilhamento do cartão virtual/;

journey(
  'a member shares the card by CPF, and the other sees it until the owner ends that',
  async ({ choose, backend, page, press, sees, seesNo, signIn, type }) => {
    async function manageAs(name: string) {
      await page.goto('/');
      await press('Perfil');
      await press('Sair do aplicativo');
      await press('Sair');
      await signIn(name);
      await press(MANAGE);
    }

    await press(MANAGE);
    await press('Compartilhar o cartão de Marina Souza Prado');
    await press('Compartilhar com outra pessoa');
    await type('CPF', '39053344705');
    await press('Continuar');
    await type('Telefone', '41999990001');
    await choose('Grau de parentesco');
    await press('Continuar');
    await press('Aceitar');
    await sees('E-mail enviado!');
    await press('Fechar');
    const { to, code = '' } = backend.world.outbox.at(-1) ?? {};
    assert.equal(to, 'caio@example.com');
    // The owner's screen has to show the same code that was mailed to the receiver.
    await sees(code);

    await manageAs('caio');
    await press('Validar o compartilhamento de Marina Souza Prado');
    await type('Código de acesso', code);
    await press('Validar');
    await press('Ver cartão virtual de Marina Souza Prado');
    await sees('Nome do Beneficiário');

    await manageAs('marina');
    await press('Encerrar compartilhamento: Caio Dias');
    await press('Encerrar');
    await seesNo('Encerrar compartilhamento: Caio Dias');

    await manageAs('caio');
    await sees('Compartilhar o cartão de Caio Dias');
    await seesNo('Ver cartão virtual de Marina Souza Prado');
  },
  { as: 'marina' },
);

journey(
  'the second half of a double tap accepts no term',
  async ({ backend, page, press, sees, seesNo }) => {
    await press(MANAGE);
    await press('Compartilhar o cartão de Marina Souza Prado');
    // From inside the page, so that it comes in the term's first frames.
    const secondTap = page.waitForFunction(() => {
      const buttons = [...document.querySelectorAll<HTMLElement>('[aria-modal] button')];
      const accept = buttons.find(({ textContent }) => /^aceitar$/i.test(textContent));
      if (!accept) return false;
      const { x, y, width, height } = accept.getBoundingClientRect();
      const hit = document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement;
      // The topmost element at the button's middle has to lie in the same dialog. While something
      // else covers it, the function returns false and the wait tries again.
      if (!accept.closest('[aria-modal]')?.contains(hit)) return false;
      // `getBoundingClientRect` includes CSS transforms and `offsetWidth` doesn't: at a scale of
      // 0.9 a button of 200 measures 180, which is below 199, so the term is still growing. At
      // full size no second tap is made.
      const isGrowing = width < accept.offsetWidth - 1;
      if (isGrowing) hit.click();
      return true;
    });
    await press('Rui Prado');
    await secondTap;
    await sees('Termo individual');
    await press('Não aceito');
    await seesNo('Termo individual');
    assert(!backend.log.some(({ path }) => path.endsWith('/permissao')));
  },
  { as: 'marina' },
);
