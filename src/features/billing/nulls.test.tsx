import { backend, open, press, renderApp, screen, see, takesNulls, type, waitFor } from '@/testing';

takesNulls('bills', {
  needs: ['cartao', 'codigoPixQrcode'],
  async go() {
    await renderApp('Boletos', { as: 'marina' });
    await see(/^R\$/);
    await press(/^Pagar R/);
    await press('Gerar QR Code');
    await see('Valor da fatura');
    await open('Boletos');
    await press('Histórico de pagamentos');
    await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
    await press(/^R\$/);
    await see('Valor pago:');
  },
});

takesNulls('detailed invoice', {
  needs: ['cartao', 'beneficiarios'],
  async go() {
    const params = { screen: 'ExtratoDetalhadoBoletos', params: { boleto: { doc: 4810320 } } };
    await renderApp('Boletos', { as: 'marina', params });
    await see(/^Gastos referentes/);
    await press(/^R\$ \d/);
    await screen.findByRole('button', { expanded: true });
    await see(/^R\$ \d/);
  },
});

takesNulls('automatic debit', {
  needs: ['cartao', 'habilitado', 'situacao'],
  async go() {
    await renderApp('DebitoAutomatico', { as: 'debito' });
    await see('Você já possui este serviço!');
    const dados = { instituicao: null, dia: null, tipoDocumento: null, documento: null };
    const solicitacao = { situacao: 2, situacaoDesc: null, motivoReprovado: null };
    const body = { habilitado: true, solicitacao, dados, configuracoes: { instituicoes: null } };
    const path = '/beneficiario/app/v1/debito-automatico/{cartao}';
    backend.answer({ method: 'GET', path, body });
    await open('Home');
    await open('DebitoAutomatico');
    await see('Cancelar Solicitação');
  },
});

takesNulls('change of the debit account', {
  needs: ['singular', 'cartao', 'cartoes', 'formaPagamento', 'situacao', 'debitoConta'],
  async go() {
    await renderApp('Boletos', { as: 'debito' });
    await press('Visualizar');
    await see('Solicitação para:');
    await press('Alterar conta');
    await press(/^Banco(,|$)/);
    await see('Selecionar');
  },
});

takesNulls('online bill and overdue letter', {
  needs: ['cartao', 'cpf', 'ok', 'tsSolicitacao', 'cpfResponsavelFinanceiro'],
  async go() {
    await renderApp('ContaOnline', { as: 'marina' });
    await press('Email');
    await type('Email para lembrete', 'marina@example.com');
    await press('CONFIRMAR');
    await press('Li e aceito os Termos de uso');
    await press('ATUALIZAR');
    await type(/^Três dígitos/, '789');
    await see('123.456.');
    await press('CONFIRMAR');
    await see(/com sucesso/);
    await press('Ok');
    await open('CartaInadimplencia', { screen: 'CartaInadimplencia', params: { id: 41 } });
    await see(/ABRIR PDF|foi ultrapassada/);
  },
});
