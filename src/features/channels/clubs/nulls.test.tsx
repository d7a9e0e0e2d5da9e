/*
 * Hands `takesNulls` a walk through a benefit's details and then to the sign-up form, with the
 * fields it needs.
 */
import { open, press, renderApp, see, seeHandedOver, takesNulls } from '@/testing';

takesNulls('the clubs', {
  needs: ['nome', 'destaque', 'imagem'],
  async go() {
    await renderApp('ClubeCorvia', { as: 'marina' });
    await see('Outros benefícios.');
    await press('Cinema pela metade do preço');
    await seeHandedOver('webPage.load');
    await open('ClubeBeneficios');
    await press('Criar Conta');
    await see('REGISTRAR');
  },
});
