import { files } from '@/platform/files';
import { advance, press, renderApp, screen, see, takesNulls, type } from '@/testing';
import { openStep } from './wizard/testWizard';

takesNulls('authorizations and their pending items', {
  needs: ['cartoes', 'cartao', 'autorizacao', 'situacao', 'protocolo'],
  async go() {
    await renderApp('Autorizacao', { as: 'marina' });
    await see(/900001/);
    await press(/5002/);
    await see('Concluída');
    await press('Pendente envio foto');
    await see('ENVIAR');
  },
});

takesNulls('a guide that is read, sent and decided', {
  needs: ['cartao', 'response', 'texto', 'ok', 'automatizado', 'autorizacao'],
  async go() {
    const uri = await files.write('temporary', 'guia.jpg', new Uint8Array([1]));
    await openStep('FormAnexosGuias', {
      cartao: { numero: '01000000000123458', nome: 'MARINA' },
      singular: {
        cardapios: [{ nome: 'ben_solicitacao_liberacao_remover_fotos_invalidas', ativado: true }],
      },
      solicitante: { conselho: 'CRM', conselhoNumero: '12', conselhoUf: 'ES', nome: 'ANA' },
      automatizado: true,
      fotosGuia: [{ uri }],
      procedimentos: [{ codigo: '403' }],
    });
    for (const title of ['Dados do procedimento', 'Anexos', 'Estamos quase lá!']) {
      await press('Próximo');
      await see(title);
    }
    await press('Confirmo os dados');
    await press('Enviar');
    await type('Telefone / celular', '41999990001');
    await type('E-mail', 'marina@example.com');
    await press('Confirmar');
    await see('Ver detalhes');
  },
});

takesNulls('guide releases, their detail and messages', {
  needs: ['cartoes', 'cartao', 'solicitacao', 'autorizacao', 'situacao', 'protocolo'],
  async go() {
    await renderApp('LiberacaoGuia', { as: 'marina' });
    await see('Protocolo: 5001');
    await press('Protocolo: 5001');
    await press('Descrição do procedimento');
    await see(/^Código do procedimento/);
    await press('Voltar');
    await press('Protocolo: 5071');
    await press('Acompanhamento');
    await see('Sua resposta');
    await see('Histórico');
  },
});

takesNulls('city, doctor and place of a guide release', {
  needs: ['ok', 'codigoSingular', 'cardapios', 'nome', 'ativado', 'crm', 'conselho'],
  async go() {
    await openStep('NovaLiberacaoSelecionarCidade', {});
    await see('Vitória - ES');
    await advance(500);
    await see('Iniciar');
    if (screen.queryByText('Terapias')) await press('Terapias');
    await press('Iniciar');
    if (screen.queryByText('Horário de atendimento')) await press('Ok');
    await type('Número no conselho', '12345');
    await press('Próximo');
    await see(/^CRM 12345/);
    await press('Confirmar');
    await see(/^HOSPITAL AURORA/);
  },
});

takesNulls('a procedure of a guide release', {
  async go() {
    await openStep('FormProcedimentos', {
      cartao: { numero: '1', nome: 'RUI' },
      singular: { codigoSingular: '0100' },
    });
    await press('Cadastrar');
    await type('Código', '40302040');
    await press('Confirmar');
    await see(/\(1\)$/);
  },
});
