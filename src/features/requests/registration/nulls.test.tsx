/*
 * Walks four paths through the registration screens and hands each to `takesNulls`, with the
 * record keys that the path depends on in `needs`. Each `go` renders the app at the list of
 * records as a given user, opens a card by part of its text, and then presses and waits in the
 * order in which the screens follow one another.
 */
import { phone, press, renderApp, see, takesNulls } from '@/testing';

const NEEDED = ['cartoes', 'cartao', 'situacao', 'solicitacaoAnalise', 'idSolicitacao'];

takesNulls('a returned change of registration data, corrected with a document', {
  needs: [...NEEDED, 'anexos', 'documentos', 'camposCorrecao', 'nomeMae'],
  async go() {
    // Both answers are set before the app is rendered, so they are ready when a step asks for a
    // choice.
    phone.answer('alerts.choose', 1);
    phone.answer('alerts.show', 1);
    await renderApp('AlteracaoCadastral', { as: 'cadastro' });
    await press(/584000/);
    await see(/^Solicitação para/);
    await press('Corrigir alteração');
    await see(/^Envie ao menos/);
    await press(/anexar foto$/);
    await see(/^Escolha o documento/);
  },
});

takesNulls('new documents for a rejected change', {
  needs: [...NEEDED, 'atendimento', 'reenviarAnexo'],
  async go() {
    phone.answer('alerts.choose', 1);
    await renderApp('AlteracaoCadastral', { as: 'marina' });
    await press(/67890/);
    await press('Reenviar anexo');
    await see(/^Solicitação para/);
    await press('ADICIONAR FOTO');
    await see('Continuar');
    await press('Continuar');
    await press('Enviar');
    await see('Solicitação reenviada');
  },
});

takesNulls('a change of registration data', {
  needs: ['cartoes', 'cartao', 'editavel', 'enderecos'],
  async go() {
    await renderApp('AlteracaoCadastral', { as: 'cadastro' });
    await press(/583000/);
    await see('Solicitar alteração');
    // This path ends at the addresses, without sending a change.
    await see(/^Endereço/);
  },
});

takesNulls('registration data that are asked for anew', {
  needs: ['cartoes', 'cartao', 'titular', 'situacao', 'obs', 'validarCadastro', 'editavel'],
  async go() {
    await renderApp('AlteracaoCadastral', { as: 'marina' });
    await press(/55501/);
    await press('Nova solicitação');
    await see('Detalhes');
    await press('Sim, confirmar dados');
    // Either wording ends the path: "Cadastro confirmado" or "Dados confirmados".
    await see(/^(Cadastro|Dados) confirmados?$/);
  },
});
