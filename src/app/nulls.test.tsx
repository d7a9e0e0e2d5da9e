import { CommonActions } from '@react-navigation/native';
import { topLevelNavigationRef } from '@/core/navigation';
import { getState } from '@/core/store';
import { Starts, startAnew } from '@/features/home/popups/testStarts';
import { Home } from '@/features/home/screens/Home';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import {
  act,
  advance,
  backend,
  currentRoute,
  fireEvent,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  type,
  waitFor,
} from '@/testing';

/** What names a record, and what the roads below can't be gone without. */
const NEEDED = ['access_token', 'refresh_token', 'usuario', 'id', 'numero', 'codigo'];

/** Whatever isn't needed is null at that depth of an answer. Lists don't count as a level. */
function withNulls(value: unknown, depth: number, needed: Set<string>): unknown {
  if (Array.isArray(value)) return value.map((item) => withNulls(item, depth, needed));
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, field]) => {
    if (depth > 1) return [name, withNulls(field, depth - 1, needed)];
    return [name, needed.has(name) ? field : null];
  });
  return Object.fromEntries(fields);
}

/** Waits for the text, and reads all that stands around it. */
async function see(text: string | RegExp) {
  await screen.findAllByText(text);
  const unwritten = /\b(null|undefined|NaN)\b/i;
  const found = [...screen.queryAllByText(unwritten), ...screen.queryAllByLabelText(unwritten)];
  expect(JSON.stringify(found)).toBe('[]');
}

const open = (name: string, params?: object) =>
  act(async () => topLevelNavigationRef.dispatch(CommonActions.navigate(name, params)));

interface Road {
  name: string;
  /** Fields that decide which way it takes. */
  needs?: string[];
  go(): Promise<void>;
}

const CHECK_IN = '/positivacao/app/v1/positivacao/beneficiario';
const FACE_CHECK = ['singular', 'cartao', 'verificacaoReconhecimentoFacial', 'cadastroRealizado'];

const roads: Road[] = [
  {
    name: 'home, card and profile',
    needs: ['cartoes'],
    async go() {
      await renderApp(undefined, { as: 'marina' });
      await see(/Olá/);
      await open('Perfil');
      await see('Sair do aplicativo');
      await open('HomeSubmenu', {});
      await see(/Cartão/);
      await open('HomeTelefones');
      await see('Contato com a Corvia');
      for (const cartao of getState().beneficiario.cartoes ?? []) {
        await open('Home');
        await open('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
        await see('VERSO');
      }
      await press(/QRCode\/Token/);
      await advance(1000);
      await see(/token/i);
    },
  },
  {
    name: 'contracts',
    needs: ['cartoes', 'cpf'],
    async go() {
      await renderApp('Multicontrato', { as: 'marina' });
      await screen.findAllByRole('radio');
      await see('Adicionar contrato');
      await press('Adicionar contrato');
      await see('Adicionar outro cartão');
      await press(/^0 902/);
      await see('Confirme os dados');
    },
  },
  {
    name: 'access of the family and linked accounts',
    needs: ['permissoes'],
    async go() {
      await renderApp('PermitirAcesso', { as: 'marina' });
      await see(/Beneficiário acima de 18 anos/);
      const body = [{ redeSocial: null }];
      backend.answer({ method: 'GET', path: '/seguranca/app/v1/redes-sociais', body });
      await open('RedeSocial');
      await screen.findByRole('checkbox', { name: 'Google', busy: false });
    },
  },
  {
    name: 'appointments by request',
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
      const [cartao] = getState().beneficiario.cartoes ?? [];
      const params = { cartao, cidade: { cdCidade: 9 }, especialidade: null, medico: 'Paiva' };
      await open('SolicitarAgendaSelecao', params);
      await screen.findByRole('checkbox');
      await see('Paiva');
    },
  },
  {
    name: 'bills',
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
  },
  {
    name: 'detailed invoice',
    needs: ['cartao', 'beneficiarios'],
    async go() {
      const params = { screen: 'ExtratoDetalhadoBoletos', params: { boleto: { doc: 4810320 } } };
      await renderApp('Boletos', { as: 'marina', params });
      await see(/^Gastos referentes/);
      await press(/^R\$ \d/);
      await screen.findByRole('button', { expanded: true });
      await see(/^R\$ \d/);
    },
  },
  {
    name: 'automatic debit',
    needs: ['cartao', 'habilitado', 'situacao'],
    async go() {
      await renderApp('DebitoAutomatico', { as: 'debito' });
      await see(/Solicitado em:/);
      const dados = { instituicao: null, dia: null, tipoDocumento: null, documento: null };
      const solicitacao = { situacao: 2, situacaoDesc: null, motivoReprovado: null };
      const body = { habilitado: true, solicitacao, dados, configuracoes: { instituicoes: null } };
      const path = '/beneficiario/app/v1/debito-automatico/{cartao}';
      backend.answer({ method: 'GET', path, body });
      await open('Home');
      await open('DebitoAutomatico');
      await see('Cancelar Solicitação');
    },
  },
  {
    name: 'change of the debit account',
    needs: ['singular', 'cartao', 'cartoes', 'formaPagamento', 'situacao', 'debitoConta'],
    async go() {
      await renderApp('Boletos', { as: 'debito' });
      await press('Visualizar');
      await see('Solicitação para:');
      await press('Alterar conta');
      await press(/^Banco(,|$)/);
      await see('Selecionar');
    },
  },
  {
    name: 'second copy of the card',
    needs: ['cartoes', 'cartao', 'motivos', 'formasEntrega', 'tipoEntrega', 'endereco'],
    async go() {
      const body = { mensagemProtocolo: null };
      backend.answer({ method: 'POST', path: '/beneficiario/app/v1/cartoes/segundavia', body });
      await renderApp('SegundaViaCartao', { as: 'marina' });
      await see(/^Protocolo/);
      await press('SOLICITAR');
      for (const field of ['Motivo', 'Forma entrega']) {
        await press(field);
        await press('Selecionar');
        await waitFor(() => expect(screen.queryByText('Selecionar')).toBeNull());
      }
      await see('Endereço para entrega');
      await press('CONTINUAR');
      if (currentRoute().name === 'SegundaViaCartaoAnexos') {
        await see(/^Alteração de/);
        await press(/anexar foto$/);
        await see('Escolha o documento que deseja enviar:');
        return;
      }
      await press(/^Aceito os termos/);
      await see('Endereço para entrega');
      await press('SOLICITAR');
      await see(/^Agora é só aguardar/);
    },
  },
  {
    name: 'card list and the request for a card',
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
      await press('Data de validade');
      await press('Selecionar');
      await type('CPF', '52998224725');
      await type('Celular', '41999998888');
      await press(/O titular do cartão está ciente/);
      await press('Continuar');
      await see('Solicitar');
    },
  },
  {
    name: 'card by access code',
    needs: ['cartao', 'expiracao'],
    async go() {
      await renderApp();
      await open('VerCartaoCompartilhado');
      await type('CPF', '11144477735');
      await type('Código de acesso', 'AB12CD');
      await press('Ver cartão virtual');
      await see(/Visualização expira em/);
    },
  },
  {
    name: 'card unblock',
    needs: ['cartao', 'dadosDesbloqueio', 'titular', 'enderecos'],
    async go() {
      await renderApp('DesbloqueioCartao', { as: 'cartaocadastro' });
      await see('Toque no cartão que deseja desbloquear.');
      await press(/^010000000056/);
      await see('DESBLOQUEAR');
      await press('DESBLOQUEAR');
      await see('CEP');
      expect(screen.queryByDisplayValue(/null|undefined/)).toBeNull();
    },
  },
  {
    name: 'appointments and their booking',
    needs: [
      ...['cartoes', 'cartao', 'singular', 'cidades', 'codigoIbge', 'corvia', 'atendimentoId'],
      ...['horarioAtendimento', 'prestadores', 'permitirAgendamentoOnline', 'codigoConsultorio'],
      ...['dataDisponibilidade', 'horaDisponibilidade'],
    ],
    async go() {
      phone.answer('alerts.show', 1);
      await renderApp('AgendaMedica', { as: 'marina' });
      await press('Agendar consulta');
      await see('BUSCAR');
      await press('Cidade');
      await press('Vitória - ES');
      await advance(1000);
      await press('Médico');
      await see('Informar outro médico');
      await press('Informar outro médico');
      await advance(1000);
      await type('Informar nome do médico', 'Clara');
      await press('BUSCAR');
      await see('Agendamento online');
      await press('Agendamento online');
      await press(/, 13:30$/);
      await press('AGENDAR');
      await see('CONFIRMAR AGENDAMENTO');
      await open('AgendaMedica');
      if (screen.queryByText('Histórico de consultas')) await press('Histórico de consultas');
      await see(/^Marcado para/);
      await press(/^Marcado para/);
      await see('Identificação');
    },
  },
  {
    name: 'notifications',
    needs: ['titulo', 'funcionalidadePush'],
    async go() {
      await renderApp('Notificacoes', { as: 'marina' });
      await see('Vacina da gripe');
      await press('Mantenha seu cartão à mão');
      await isAt('NotificacaoPage');
      await see('Mantenha seu cartão à mão');
    },
  },
  {
    name: 'card sharing',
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
  },
  {
    name: 'widgets and banners of the home',
    needs: ['cartao', 'resumo', 'situacao', 'banners'],
    async go() {
      await renderApp(<Home />, {
        as: 'avisos',
        routes: ['Autorizacao', 'Boletos', 'LiberacaoGuia'],
      });
      await see('Fatura vencida');
      await see(/^0\d$/);
      await see('Liberação de Guias');
    },
  },
  {
    name: 'authorizations and their pending items',
    needs: ['cartoes', 'cartao', 'autorizacao', 'situacao', 'protocolo'],
    async go() {
      await renderApp('Autorizacao', { as: 'marina' });
      await see(/900001/);
      await press(/5002/);
      await see('Concluída');
      await press('Pendente envio foto');
      await see('ENVIAR');
    },
  },
  {
    name: 'a guide that is read, sent and decided',
    needs: ['cartao', 'response', 'texto', 'ok', 'automatizado', 'autorizacao'],
    async go() {
      const uri = await files.write('temporary', 'guia.jpg', new Uint8Array([1]));
      const params = {
        cartao: { numero: '01000000000123458', nome: 'MARINA' },
        singular: {
          cardapios: [{ nome: 'ben_solicitacao_liberacao_remover_fotos_invalidas', ativado: true }],
        },
        solicitante: { conselho: 'CRM', conselhoNumero: '12', conselhoUf: 'ES', nome: 'ANA' },
        fotos: [{ uri }],
      };
      await renderApp('LiberacaoGuia', {
        as: 'marina',
        params: { screen: 'FormAnexosGuias', params },
      });
      await press('Próximo');
      await see('Estamos quase lá!');
      await open('FormConfirmacao', { automatizado: true, procedimentos: [{ codigo: '403' }] });
      await press('Confirmo os dados');
      await press('Enviar');
      await type('Telefone / celular', '41999990001');
      await type('E-mail', 'marina@example.com');
      await press('Confirmar');
      await see('Ver detalhes');
    },
  },
  {
    name: 'guide releases, their detail and messages',
    needs: [
      'cartoes',
      'cartao',
      'solicitacao',
      'autorizacao',
      'situacao',
      'protocolo',
      'numeroCartao',
    ],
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
  },
  {
    name: 'usage statement and data sheet',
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
  },
  {
    name: 'co-payment statement',
    needs: ['cartao', 'lancamentos'],
    async go() {
      await renderApp('ExtratoCoparticipacao', { as: 'marina' });
      await see('Total da coparticipação');
      await press(/Data da utilização:/);
      await see('Número do documento:');
    },
  },
  {
    name: 'online bill and letters',
    needs: ['cartao', 'cpf', 'ok', 'tsSolicitacao', 'cpfResponsavelFinanceiro'],
    async go() {
      await renderApp('ContaOnline', { as: 'marina' });
      await press('Email');
      await type('Email para lembrete', 'marina@example.com');
      await press('CONFIRMAR');
      await press('Li e aceito os Termos de uso');
      await press('ATUALIZAR');
      await type(/^Três dígitos/, '247');
      await see('529.982.');
      await press('CONFIRMAR');
      await see(/com sucesso/);
      await press('Ok');
      await open('CartaInadimplencia', { screen: 'CartaInadimplencia', params: { id: 41 } });
      await see(/ABRIR PDF|foi ultrapassada/);
      await open('CartaReajuste');
      await screen.findAllByRole('button', { name: /Reajuste/ });
      await open('CartaReajuste', { id: 1, titulo: null });
      await see('Abrir PDF');
    },
  },
  {
    name: 'grace periods',
    needs: ['cartoes', 'cartao', 'carencias', 'evento'],
    async go() {
      await renderApp('ConsultarCarencia', { as: 'marina' });
      await see('Carências plano');
      await press('BUSCAR');
      await type(/^Mínimo 5 letras/, '40302040');
      await see(/^40302040/);
      await press(/^40302040/);
      await see('Data fim da carência:');
      await press('COMPARTILHAR');
      expect(JSON.stringify(phone.calls('share.open'))).not.toMatch(/\b(null|undefined)\b/);
    },
  },
  {
    name: 'simulation of a released guide',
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
      expect(JSON.stringify(phone.calls('share.open'))).not.toMatch(/\b(null|undefined)\b/);
    },
  },
  {
    name: 'news and campaigns',
    needs: ['singular', 'cartao', 'avaliacao', 'compartilhamento', 'destaque'],
    async go() {
      await renderApp('Noticias', { as: 'marina' });
      await see('Lista de artigos');
      await open('DetalhesNoticia', { id: 5 });
      await see('Como você avalia essa campanha?');
      await open('Campanhas');
      await see('CAMPANHAS');
      await open('DetalhesCampanha', { id: 70 });
      await see('Como você avalia essa campanha?');
      await press('Compartilhar');
      const written = [...phone.calls('webPage.load'), ...phone.calls('share.open')];
      expect(JSON.stringify(written)).not.toMatch(/\b(null|undefined)\b/);
    },
  },
  {
    name: 'pop-ups of the home',
    needs: ['ok', 'deveExibirModalInadimplencia', 'boletosInadimplentes'],
    async go() {
      backend.answer({
        method: 'GET',
        path: '/beneficiario/app/v1/nps/habilitar',
        status: 204,
        times: 2,
      });
      const routes = ['Campanhas', 'LiberacaoGuia', 'Boletos'] as never[];
      await renderApp(<Starts />, { as: 'avisos', routes });
      for (const text of ['SAIBA MAIS', /^Solicitante:/]) {
        await see(text);
        await press('FECHAR');
        await startAnew();
      }
      await see('Titulos em atraso');
    },
  },
  {
    name: 'plan uses, their answer and rating',
    needs: ['idEvento', 'autorizacao', 'situacao', 'confirmar', 'avaliar', 'idPergunta', 'tipo'],
    async go() {
      await renderApp('NotificacaoUsoPlano', { as: 'marina' });
      await see('Pendente');
      await act(async () => fireEvent.press(screen.getAllByText('Pendente')[0] as never));
      await see('Médico(a):');
      await press('Avaliar atendimento');
      await press('Sim, eu reconheço');
      await see('Finalizar avaliação');
    },
  },
  {
    name: 'city, doctor and place of a guide release',
    needs: ['ok', 'codigoSingular', 'cardapios', 'nome', 'ativado', 'crm', 'conselho'],
    async go() {
      const params = { screen: 'NovaLiberacaoSelecionarCidade', params: { cartao: {} } };
      await renderApp('LiberacaoGuia', { as: 'marina', params });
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
  },
  {
    name: 'a procedure of a guide release',
    async go() {
      const dados = { cartao: { numero: '1' }, singular: { codigoSingular: '0100' } };
      const params = { screen: 'FormProcedimentos', params: dados };
      await renderApp('LiberacaoGuia', { as: 'marina', params });
      await press('Cadastrar');
      await type('Código', '40302040');
      await press('Confirmar');
      await see(/\(1\)$/);
    },
  },
  {
    name: 'tour, services and review',
    needs: ['servicosExternos'],
    async go() {
      await renderApp(undefined, { as: 'marina', tour: true });
      await see(/cara nova!|Notícias/);
      await press('Pular');
      await open('HomeSubmenu', { value: 'avalie' });
      await press('Avalie o app');
      await press('5 estrelas');
      await press('Confirmar');
      await see('Avaliar na Play Store');
      await open('ServicoExterno', { id: 31 });
      await see(/Portal Parceiro|Serviço não encontrado/i);
    },
  },
  {
    name: 'income-tax statement and discharge declaration',
    needs: ['cartoes', 'cartao', 'IR', 'beneficiarios'],
    async go() {
      await renderApp('DemonstrativoIR', { as: 'marina' });
      await see('Mensalidades');
      await open('DeclaracaoQuitacao');
      await see('Dados da operadora');
    },
  },
  {
    name: 'registration by CPF',
    async go() {
      await renderApp();
      await open('Cadastro', { screen: 'CPF', params: { cpf: '92502612764' } });
      await press('Continuar');
      await see(/Escolha a carteirinha|Selecione sua Corvia/);
    },
  },
  {
    name: 'registration at a cooperative',
    needs: ['singulares'],
    async go() {
      await renderApp();
      await open('Cadastro', { screen: 'SelecionarSingular', params: { cpf: '82292302420' } });
      await press('Selecione sua Corvia');
      await see(/^0902/);
      await press(/^0901/);
      await advance(1000);
      await see('Confirme os dados');
    },
  },
  {
    name: 'registration by QR code',
    needs: ['nascimento'],
    async go() {
      await renderApp();
      await open('Cadastro', { screen: 'QRCode' });
      await see(/Posicione o quadrado/);
      await advance(1500);
      await act(async () => phone.emit('camera.onCode', 'QR09020000000009028'));
      await see('Confirme os dados');
      await press('Continuar');
      await see(/Por onde você conheceu|Confirme seu e-mail/);
    },
  },
  {
    name: 'provider directory',
    needs: ['cartao', 'prestadores', 'enderecos', 'nomeFantasia'],
    async go() {
      await renderApp('GuiaMedico', { as: 'marina' });
      await press('Recentes');
      await press('Clínica São Lucas');
      await see('Contato');
      await press('Saber mais');
      await see('Planos atendidos:');
      await press(/^Compartilhar/);
      await press(/^Ver no mapa/);
      const written = [...phone.calls('share.open'), ...phone.calls('links.open')];
      expect(JSON.stringify(written)).not.toMatch(/\b(null|undefined)\b/);
      await press('Reportar dados incorretos');
      await press('Motivo');
      await press('Selecionar');
      await press('ENVIAR');
      await waitFor(() => expect(phone.calls('alerts.show')).toHaveLength(1));
      expect(JSON.stringify(phone.calls('alerts.show'))).not.toMatch(/\bnull\b/);
    },
  },
  {
    name: 'providers that a search finds',
    needs: ['enderecos', 'prestadorEspecialidades', 'nomeFantasia'],
    async go() {
      await renderApp('GuiaMedico', { as: 'marina' });
      await press('Médicos');
      await see('Vitória - ES');
      await type(/^Nome/, 'ana lima amaral');
      await waitFor(() => expect(screen.getByLabelText('BUSCAR')).toBeEnabled());
      await press('BUSCAR');
      await press(/^Ana Lima Amaral/);
      await see('Saber mais');
    },
  },
  {
    name: 'providers on the map',
    needs: ['enderecos', 'nomeFantasia'],
    async go() {
      const params = { screen: 'GuiaMedicoHomeResultado', params: { search: 'lucas' } };
      await renderApp('GuiaMedico', { as: 'marina', params });
      await press('Mostrar listagem');
      await see('Clínica São Lucas');
    },
  },
  {
    name: 'care in another city',
    needs: ['cidades', 'singulares', 'servicosExternos', 'titulo', 'singular', 'uf'],
    async go() {
      await renderApp('AtendimentoOutraCidade', { as: 'marina' });
      await press('Onde quero ser atendido');
      await press('Linhares - ES');
      await waitFor(() =>
        expect(screen.getByRole('button', { name: /^Local de atendimento/ })).toBeEnabled(),
      );
      await press('Local de atendimento');
      await press('Selecionar');
      await press('Próximo');
      await see('Portal Norte Capixaba');
    },
  },
  {
    name: 'check-in',
    needs: FACE_CHECK,
    async go() {
      await renderApp('PositivacaoFacial', { as: 'fabio' });
      await press('Continuar');
      await see(/1230|Batel|Nenhum local/);
    },
  },
  {
    name: 'a check-in that still counts',
    needs: FACE_CHECK,
    async go() {
      const expiracao = new Date(clock.now() + 600_000).toISOString();
      const body = {
        cadastroRealizado: true,
        positivado: true,
        expiracao,
        idEndereco: null,
        nome: 'Sem local',
      };
      backend.answer({ method: 'GET', path: CHECK_IN, body, times: 2 });
      await renderApp('PositivacaoFacial', { as: 'fabio' });
      await see(/expira em/);
      expect(screen.queryByText('Sem local')).toBeNull();
    },
  },
];

describe.each(roads)('$name', ({ needs = [], go }) => {
  it.each([1, 2, 3])('takes nulls at depth %i of every answer for absent values', async (depth) => {
    backend.rewrite = (answer) => withNulls(answer, depth, new Set([...NEEDED, ...needs]));
    await go();
    expect(phone.calls('crashReports.error')).toEqual([]);
  });
});
