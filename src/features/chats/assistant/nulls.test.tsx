import { advance, press, renderApp, see, takesNulls, type } from '@/testing';

takesNulls('the assistant', {
  needs: ['singular', 'cartoes', 'cartao', 'nome'],
  async go() {
    await renderApp('Chatbot', { as: 'marina' });
    await see('Para quem deseja o atendimento?');
    await press('Marina Souza Prado');
    await advance(1000);
    await type('Envie sua mensagem', 'Bom dia');
    await press('Enviar');
    await advance(1000);
    await see(/^Entendi/);
  },
});
