import { press, renderApp, see, takesNulls, type } from '@/testing';

const needs = ['list', 'titulo', 'acaoPossivel', 'idProgramaSaude'];

takesNulls('invitations and terms of care lines', {
  needs: [...needs, 'nomeProgramaSaude', 'situacaoConvite', 'situacaoTermo', 'termo', 'texto'],
  async go() {
    await renderApp('ProgramasSaude', { as: 'marina' });
    await see('Gestante');
    await press('ver convite');
    await press('Gestante');
    await see(/gostaria de cuidar da sua saúde/);
    await press('quero participar');
    await press('Li e aceito os termos acima');
    await see('aceitar');
    await press('aceitar');
    await press('ler e aceitar');
    await press('Coluna sem dor');
    await see('Pendente de confirmação');
  },
});

takesNulls('joining and leaving care lines', {
  needs: [...needs, 'tipoResposta', 'listAlternativas', 'texto', 'label', 'idQuestionario'],
  async go() {
    await renderApp('ProgramasSaude', { as: 'marina' });
    await press('Saúde mental');
    await press('QUERO PARTICIPAR');
    await see(/^No momento/);
    await press('ir para linha de cuidado');
    await press('Diabetes sob controle');
    await press('DEIXAR DE PARTICIPAR');
    await press('Falta de tempo');
    await press('PRÓXIMA');
    await type('Sua resposta', 'Nada');
    await press('ENVIAR');
    await see(/linha de cuidado/i);
  },
});
