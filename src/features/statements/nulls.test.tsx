/*
 * Walks through the statement and plan-use screens by way of `takesNulls`, one case for each flow.
 * A case signs in as a test member, opens a screen and waits for a text before it presses on, so a
 * screen that fails to draw stops the walk there. All but the last also list field names under
 * `needs`.
 */
import {
  act,
  fireEvent,
  open,
  press,
  renderApp,
  screen,
  see,
  seeHandedOver,
  takesNulls,
  type,
} from '@/testing';

takesNulls('usage statement and data sheet', {
  needs: ['cartoes', 'cartao', 'lancamentos', 'totais'],
  async go() {
    await renderApp('ExtratoUtilizacao', { as: 'marina' });
    await see(/^Quantidade:/);
    await press(/^Quantidade:/);
    await see('Informações do prestador');
    await press('Voltar');
    await press('Dados do beneficiário');
    await see('Número do registro na ANS');
  },
});

takesNulls('co-payment statement', {
  needs: ['cartao', 'lancamentos'],
  async go() {
    await renderApp('ExtratoCoparticipacao', { as: 'marina' });
    await see('Total da coparticipação');
    await press(/Data da utilização:/);
    await see('Número do documento:');
  },
});

// The search field asks for five characters at least; the code typed has eight, and it must show
// up as a result before it can be pressed.
takesNulls('grace periods', {
  needs: ['cartoes', 'cartao', 'carencias', 'evento'],
  async go() {
    await renderApp('ConsultarCarencia', { as: 'joao' });
    await see('Carências plano');
    await press('BUSCAR');
    await type(/^Mínimo 5 letras/, '40302040');
    await see(/^40302040/);
    await press(/^40302040/);
    await see('Data fim da carência:');
    await press('COMPARTILHAR');
    await seeHandedOver('share.open');
  },
});

takesNulls('simulation of a released guide', {
  needs: [
    ...['cartoes', 'cartao', 'possuiCoparticipacao', 'preestabelecidos'],
    ...['autorizacao', 'eventos'],
  ],
  async go() {
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await see(/^Código:/);
    await press('GUIAS LIBERADAS');
    await see(/900001/);
    await press(/900001/);
    await see(/^Total da simulação/);
    await press('Compartilhar');
    await seeHandedOver('share.open');
  },
});

takesNulls('plan uses, their answer and rating', {
  needs: ['idEvento', 'autorizacao', 'confirmar', 'avaliar', 'idPergunta', 'tipo'],
  async go() {
    await renderApp('NotificacaoUsoPlano', { as: 'marina' });
    await see('Pendente');
    // Several notices may be pending, so the first is pressed directly, inside an async `act` that
    // lets the updates it sets off settle.
    await act(async () => fireEvent.press(screen.getAllByText('Pendente')[0] as never));
    await see('Médico(a):');
    await press('Avaliar atendimento');
    // Rating asks for recognition first: this is the confirm button of that question, and only
    // then does the rating open.
    await press('Sim, eu reconheço');
    await see('Finalizar avaliação');
  },
});

// One walk covers two screens, as the declaration is opened straight from the statement.
takesNulls('income-tax statement and discharge declaration', {
  needs: ['cartoes', 'cartao', 'IR', 'beneficiarios'],
  async go() {
    await renderApp('DemonstrativoIR', { as: 'marina' });
    await see('Mensalidades');
    await open('DeclaracaoQuitacao');
    await see('Dados da operadora');
  },
});

takesNulls('readjustment letters', {
  async go() {
    await renderApp('CartaReajuste', { as: 'marina' });
    await screen.findAllByRole('button', { name: /Reajuste/ });
    // The title comes as a route parameter, not from an answer, so its null is passed by hand.
    await open('CartaReajuste', { id: 1, titulo: null });
    await see('Abrir PDF');
  },
});
