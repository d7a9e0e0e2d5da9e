import { press, renderApp, see, takesNulls } from '@/testing';

const params = { screen: 'ResCompartilhamentoMedico', initial: false };

takesNulls('the doctors who see the record', {
  async go() {
    await renderApp('Res', { as: 'marina', params });
    await see(/^COMPARTILHAMENTO ATIVO/);
    await press('TOKEN');
    await see('Insira o token');
  },
});
