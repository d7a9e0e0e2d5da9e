/*
 * Walks from the list to a product's phone number, relying on the fields named in needs.
 */
import { press, renderApp, see, takesNulls } from '@/testing';

takesNulls('the products of a card', {
  needs: ['cartoes', 'cartao', 'nome', 'parametrosProduto', 'telefone'],
  async go() {
    await renderApp('Produtos', { as: 'marina' });
    await see(/^Registro na ANS/);
    await press('PLANO VIDA');
    await see(/^Ligar/);
  },
});
