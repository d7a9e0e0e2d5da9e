import { isAt, press, renderApp, see, takesNulls } from '@/testing';

takesNulls('notifications', {
  needs: ['titulo', 'funcionalidadePush'],
  async go() {
    await renderApp('Notificacoes', { as: 'marina' });
    await see('Vacina da gripe');
    await press('Mantenha seu cartão à mão');
    await isAt('NotificacaoPage');
    await see('Mantenha seu cartão à mão');
  },
});
