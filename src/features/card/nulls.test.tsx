import {
  backend,
  choose,
  currentRoute,
  open,
  press,
  renderApp,
  see,
  takesNulls,
  type,
} from '@/testing';

takesNulls('second copy of the card', {
  needs: ['cartoes', 'cartao', 'motivos', 'formasEntrega', 'tipoEntrega', 'endereco', 'protocolo'],
  async go() {
    const body = { mensagemProtocolo: null };
    backend.answer({ method: 'POST', path: '/beneficiario/app/v1/cartoes/segundavia', body });
    await renderApp('SegundaViaCartao', { as: 'marina' });
    await see(/^Protocolo/);
    await press('SOLICITAR');
    for (const field of ['Motivo', 'Forma entrega']) {
      await choose(field);
    }
    await see('Endereço para entrega');
    await press('CONTINUAR');
    if (currentRoute().name === 'SegundaViaCartaoAnexos') {
      await see(/^(DOCUMENTO|BOLETIM DE OCORRÊNCIA)$/);
      await press(/anexar foto$/);
      await see('Escolha o documento que deseja enviar:');
      return;
    }
    await press(/^Aceito os termos/);
    await see('Endereço para entrega');
    await press('SOLICITAR');
    await see(/^Agora é só aguardar/);
  },
});

takesNulls('card list and the request for a card', {
  needs: ['cartoes', 'permissoes'],
  async go() {
    const path = '/seguranca/app/v2/cartoes/cartao-adicional';
    backend.answer({
      method: 'POST',
      path,
      status: 400,
      body: { errorCode: 'SEG-48', errorMessage: 'Peça o cartão.' },
    });
    await renderApp('CartaoVirtual', { as: 'marina' });
    await see('Adicionar cartão virtual');
    await press('Adicionar cartão virtual');
    await type('Número do cartão', '01000000000555013');
    await choose('Data de validade');
    await type('CPF', '52998224725');
    await type('Celular', '41999998888');
    await press(/O titular do cartão está ciente/);
    await press('Continuar');
    await see('Solicitar');
  },
});

takesNulls('card by access code', {
  needs: ['cartao', 'expiracao'],
  async go() {
    await renderApp();
    await open('VerCartaoCompartilhado');
    await type('CPF', '11144477735');
    await type('Código de acesso', 'AB12CD');
    await press('Ver cartão virtual');
    await see(/Visualização expira em/);
  },
});

takesNulls('card unblock', {
  needs: ['cartao', 'dadosDesbloqueio', 'titular', 'enderecos'],
  async go() {
    await renderApp('DesbloqueioCartao', { as: 'cartaocadastro' });
    await see('Toque no cartão que deseja desbloquear.');
    await press(/^010000000056/);
    await see('DESBLOQUEAR');
    await press('DESBLOQUEAR');
    await see('CEP');
  },
});

takesNulls('card sharing', {
  needs: [
    ...['cartoes', 'cartao', 'titular', 'configuracoesBeneficiario', 'configuracao'],
    ...['adicional', 'permissoes', 'solicitacoesRecebidas', 'tipo', 'codSituacao'],
  ],
  async go() {
    await renderApp('GerenciamentoCompartilhamento', { as: 'marina' });
    await see('Com quem estou compartilhando');
    await press(/^Validar o compartilhamento/);
    await see('Código de acesso');
    await press('Voltar');
    await press('Meus dependentes');
    await see(/alguém de fora do plano/);
    await press(/^Compartilhar o cartão/);
    await type('CPF', '11144477735');
    await press('Continuar');
    await see('Grau de parentesco');
  },
});
