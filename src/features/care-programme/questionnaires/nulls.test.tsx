import { open, press, renderApp, see, takesNulls } from '@/testing';

takesNulls('questionnaires and orientations', {
  needs: [
    'list',
    'mensagemAplicativo',
    'titulo',
    'idAplicacaoPessoa',
    'respondido',
    'perguntas',
    'enunciado',
    'tipoResposta',
  ],
  async go() {
    await renderApp('Questionarios', { as: 'marina' });
    await see('Saúde do coração');
    await press('Respondido');
    await press('Alimentação');
    await see(/^Conforme suas respostas/);
    await press('Voltar');
    await press('Em Aberto');
    await press('Saúde do coração');
    await press('responder');
    await see(/^Como você avalia/);
    await open('Orientacoes');
    await press(/^Caminhe mais/);
    await see(/^Caminhe mais/);
  },
});
