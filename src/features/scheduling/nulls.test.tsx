/*
 * Walks through two journeys, requesting an appointment and booking one online, and hands each to
 * takesNulls with a list of field names. Each go starts the app afresh as the same member and
 * waits for a text of every page before it moves on.
 */
import { getState } from '@/core/store';
import { choose, open, phone, press, renderApp, screen, see, takesNulls, type } from '@/testing';

takesNulls('appointments by request', {
  needs: [
    'cartoes',
    'cartao',
    'listEmAndamento',
    'txNumCarteira',
    'cdInternoAtendimento',
    'cdInternoPaciente',
    'txDescEspecialidade',
    'listAgendas',
    'txSiglaSituacaoAtendimento',
    'medicos',
  ],
  async go() {
    await renderApp('AgendaOnline', { as: 'marina' });
    await see('Cardiologia');
    await press('Cardiologia');
    await screen.findAllByLabelText(/^Ver no mapa/);
    await see('Especialidade:');
    // Read after the page has rendered, because the store has the cards only once the member is
    // signed in; a null list leaves cartao undefined.
    const [cartao] = getState().beneficiario.cartoes ?? [];
    const params = { cartao, cidade: { cdCidade: 9 }, especialidade: null, medico: 'Paiva' };
    await open('SolicitarAgendaSelecao', params);
    await screen.findByRole('checkbox');
    await see('Paiva');
  },
});

takesNulls('appointments and their booking', {
  needs: [
    ...['cartoes', 'cartao', 'singular', 'cidades', 'codigoIbge', 'corvia'],
    ...['horarioAtendimento', 'prestadores', 'permitirAgendamentoOnline', 'codigoConsultorio'],
    ...['dataDisponibilidade', 'horaDisponibilidade'],
  ],
  async go() {
    // Set before the app starts: index 1 is the "Continuar" button in wantsToGoOn, and any other
    // answer would lead back from the free times.
    phone.answer('alerts.show', 1);
    await renderApp('AgendaMedica', { as: 'marina' });
    await press('Agendar consulta');
    await see('BUSCAR');
    await choose('Cidade', 'Vitória - ES');
    await choose('Médico', 'Informar outro médico');
    await type('Informar nome do médico', 'Clara');
    await press('BUSCAR');
    await see('Agendamento online');
    await press('Agendamento online');
    await press(/, 13:30$/);
    await press('AGENDAR');
    await see('CONFIRMAR AGENDAMENTO');
    await open('AgendaMedica');
    // The history button is pressed only if it is on the page, so the walk works with and without
    // it.
    if (screen.queryByText('Histórico de consultas')) await press('Histórico de consultas');
    await see(/^Marcado para/);
    await press(/^Marcado para/);
    await see('Identificação');
  },
});
