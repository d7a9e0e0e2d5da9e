import { press, renderApp, see, takesNulls } from '@/testing';

takesNulls('the record, and the doctors who see it', {
  needs: ['statusConsentimento'],
  async go() {
    await renderApp('Res', { as: 'marina' });
    await see('Listagem');
    await press('Compartilhar com médico');
    await see(/^COMPARTILHAMENTO ATIVO/);
    await press('TOKEN');
    await see('Insira o token');
  },
});
