import { press, renderApp, see, takesNulls, type } from '@/testing';

takesNulls('the chat with a care team', {
  needs: ['singular', 'cartao', 'linhasCuidado', 'assuntos', 'titulo', 'nome', 'valor'],
  async go() {
    const params = { screen: 'ChatMonitoramentoMenu', params: { notification: { id: 22 } } };
    await renderApp('ChatMonitoramento', { as: 'marina', params });
    await press('Resultados de exames');
    await see('Olá! Como podemos ajudar?');
    await type('Envie sua mensagem', 'Bom dia');
    await press('Enviar');
    await see('Bom dia');
  },
});
