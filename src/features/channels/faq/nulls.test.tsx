import { press, renderApp, see, takesNulls } from '@/testing';

takesNulls('frequently asked questions', {
  needs: ['funcionalidadeDescricao', 'tema', 'anexo'],
  async go() {
    await renderApp('PerguntasFrequentes', { as: 'marina' });
    await press('Liberação de guias');
    await press(/^Quanto tempo/);
    await see('Ver anexo');
  },
});
