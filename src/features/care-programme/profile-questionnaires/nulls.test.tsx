/*
 * Walks from the list through a first answer to the step showing 'Selecione', with `needs` naming
 * the fields concerned.
 */
import { press, renderApp, see, takesNulls } from '@/testing';

takesNulls('profile questionnaires', {
  needs: ['cartao', 'list', 'respondido', 'perguntas', 'tipoResposta', 'listAlternativas', 'texto'],
  async go() {
    await renderApp('PerfilSaude', { as: 'marina' });
    await press(/não respondido$/);
    await press('Sim');
    await press('PRÓXIMA');
    await see('Selecione');
  },
});
