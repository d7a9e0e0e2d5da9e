/*
 * Hands `takesNulls` a walk through the permanence letter and on to a card's photo sheet, with the
 * fields it needs.
 */
import { open, press, renderApp, see, takesNulls } from '@/testing';

takesNulls('permanence letter and card photos', {
  needs: ['cartao', 'cartoes', 'nome'],
  async go() {
    const params = { screen: 'CartaPermanencia', params: { id: 51 } };
    await renderApp('CartaPermanencia', { as: 'marina', params });
    await see('ABRIR PDF');
    await open('EditarFotos');
    await press(/^Marina/);
    await see('Tirar nova foto');
  },
});
