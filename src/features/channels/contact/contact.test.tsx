import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  back,
  backend,
  choose,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { EntreEmContato } from './EntreEmContato';
import { TelefonesContato } from './TelefonesContato';

const MARINA = 501;
const CARD = '01000000000123458';
const RUI = '01000000000678905';
const REASONS = '/singular/app/v1/contato/motivoContatoBeneficiario';
const CONTACTS = '/beneficiario/app/v1/contatos';
const SENT = 'Contato enviado com sucesso. Aguarde contato da Corvia.';

const openForm = (as = 'marina') => renderApp(<EntreEmContato />, { as, routes: ['Suporte'] });
const sent = () => backend.log.filter(({ path }) => path === CONTACTS).map(({ body }) => body);

async function fillIn() {
  await choose('Cidade', 'Alegre - ES');
  await type('Mensagem', 'Meu boleto não chegou.');
}

const BODY = {
  cartao: CARD,
  telefone: '11987654321',
  email: 'marina@example.com',
  ibge: 3200201,
  mensagem: 'Meu boleto não chegou.',
};

describe('the form', () => {
  it('sends the chosen subject, begins anew after it, and takes typed words for a reason without subjects', async () => {
    await openForm();
    await screen.findByText('Selecione um motivo acima');
    await press('ENVIAR');
    expect(screen.getAllByText('Campo obrigatório')).toHaveLength(4);

    await choose('Motivo', 'Reclamação');
    await choose('Assunto', 'Atendimento');
    await choose('Motivo', 'Dúvida');
    await choose('Assunto', 'Boletos e pagamentos');
    await fillIn();
    await press('ENVIAR');
    await screen.findByText(SENT);
    await screen.findByText(/protocolo é \d+1\.$/);
    await press('OK');
    expect(screen.queryByDisplayValue(BODY.mensagem)).toBeNull();
    await screen.findByText('Selecione um motivo acima');

    await choose('Motivo', 'Dúvida');
    await choose('Assunto', 'Carência');
    await choose('Motivo', 'Elogio');
    await type('Assunto', 'Recepção');
    await fillIn();
    backend.answer({ method: 'POST', path: CONTACTS, delay: 500 });
    await press('ENVIAR');
    await press('Voltar');
    await screen.findByText(/protocolo é \d+2\.$/);
    expect(sent()).toEqual([
      { ...BODY, idMotivoContato: 1, idAssuntoContato: 13, assunto: 'Boletos e pagamentos' },
      { ...BODY, idMotivoContato: 3, assunto: 'Recepção' },
    ]);
  });

  it('tells who is elsewhere by then that it has arrived, and leads back while it is on its way', async () => {
    await renderApp('EntreEmContato', { as: 'marina' });
    const notify = (page: string) => act(async () => phone.emit('push.onOpened', { page }));
    const write = async () => {
      await choose('Motivo', 'Elogio');
      await type('Assunto', 'Recepção');
      await fillIn();
      const release = holdAnswers(/contatos$/);
      await press('ENVIAR');
      await notify('NoticiasPage');
      return release;
    };
    await screen.findByText('ENVIAR');
    const release = await write();
    await release();
    const [alert] = await waitFor(() => {
      expect(phone.calls('alerts.show')).toHaveLength(1);
      return phone.calls('alerts.show');
    });
    expect(alert?.args[0]).toEqual({
      title: SENT,
      message: expect.stringMatching(/protocolo é \d+\.$/),
    });
    await press('OK');
    await back();
    expect(screen.queryByText(SENT)).toBeNull();

    const releaseNext = await write();
    await notify('Home');
    await isAt('EntreEmContato');
    expect(toasts()).toEqual([expect.stringMatching(/^O envio ainda não terminou/)]);
    await releaseNext();
    await screen.findByText(SENT);
    expect(toasts()).toEqual([]);
    expect(phone.calls('alerts.show')).toHaveLength(1);
  });

  it('tells once of a message that was sent again from a second page', async () => {
    await renderApp('EntreEmContato', { as: 'marina' });
    const release = holdAnswers(/contatos$/);
    for (const isSecond of [false, true]) {
      if (isSecond) await act(async () => phone.emit('push.onOpened', { page: 'ContatoPage' }));
      await choose('Motivo', 'Elogio');
      await type('Assunto', 'Recepção');
      await fillIn();
      await press('ENVIAR');
    }
    await release();
    await screen.findByText(SENT);
    await press('OK');
    await waitFor(() => expect(screen.queryByText(SENT)).toBeNull());
    expect(sent()).toHaveLength(1);
  });

  it("follows the member's own phone and e-mail, also once a message has gone, but for what is typed", async () => {
    const change = async (usuario: object) => {
      backend.change(MARINA, { record: { usuario } });
      await away(2 * HOUR);
    };
    await renderApp('EntreEmContato', { as: 'marina' });
    await screen.findByDisplayValue(BODY.email);
    await change({ celular: '27999990001' });
    await screen.findByDisplayValue('(27) 9 9999-0001');
    await choose('Motivo', 'Elogio');
    await type('Assunto', 'Recepção');
    await fillIn();
    await press('ENVIAR');
    await press('OK');

    await type('Email', 'ana@example.com');
    await change({ celular: '27999990002', email: 'nova@example.com' });
    await screen.findByDisplayValue('(27) 9 9999-0002');
    await screen.findByDisplayValue('ana@example.com');
  });

  it('asks for who is responsible for a minor, and sends it only for that card', async () => {
    backend.change(MARINA, {
      record: {
        cartoes: [
          { numero: CARD, nome: 'MARINA', titular: true, nascimento: '' },
          { numero: RUI, nome: 'RUI', titular: false, nascimento: '10/05/2015' },
        ] as never,
      },
    });
    backend.answer({ method: 'GET', path: REASONS, body: [{ id: 9, descricao: 'Outro' }] });
    await openForm();
    expect((await screen.findByLabelText('Assunto')).props.maxLength).toBe(17);
    await choose('Motivo', 'Outro');
    await type('Assunto', 'Boleto');
    await fillIn();
    await press('ENVIAR');
    expect(screen.getAllByText('Campo obrigatório')).toHaveLength(2);
    await type('Nome do responsável', 'Ana');
    await type('Grau de parentesco', 'Mãe');

    await press(/^Marina/);
    await press('Rui');
    await waitFor(() => expect(screen.queryByText('Nome do responsável')).toBeNull());
    await press('ENVIAR');
    await waitFor(() => expect(sent()).toHaveLength(1));
    expect(sent()).toEqual([{ ...BODY, cartao: RUI, idMotivoContato: 9, assunto: 'Boleto' }]);
  });

  it('says that nothing was sent, and keeps the words', async () => {
    await openForm();
    await choose('Motivo', 'Elogio');
    await type('Assunto', 'Recepção');
    await fillIn();
    backend.answer({ method: 'POST', path: CONTACTS, body: { ok: false } });
    await press('ENVIAR');
    await waitFor(() => expect(toasts()).toHaveLength(1));

    loseAnswer(/contatos$/);
    await press('ENVIAR');
    await waitFor(() =>
      expect(toasts()).toContain(
        'Não sabemos se a sua mensagem chegou. Você pode enviá-la novamente.',
      ),
    );
    expect(screen.queryByText(SENT)).toBeNull();
    await screen.findByDisplayValue(BODY.mensagem);
    await press('Voltar');
    // It may have arrived all the same.
    await screen.findByText(/^Se sair agora, o que você preencheu será perdido/);
  });

  it('can be opened after the reasons have failed to load', async () => {
    backend.answer({ method: 'GET', path: REASONS, status: 500 });
    await openForm();
    await isAt('Suporte');
    await back();
    await press('Tentar novamente');
    await screen.findByText('Motivo');
  });
});

describe('the phones', () => {
  const openPhones = (as = 'marina') =>
    renderApp(<TelefonesContato />, { as, routes: ['Suporte'] });
  const NOTE = /^Verificamos que você está em uma região diferente/;
  const asked = () => backend.log.findLast(({ path }) => path.includes('telefoneContato'));

  it('dials what it shows, and loads again after a failure', async () => {
    phone.set({ position: { latitude: -20.3, longitude: -40.3, accuracy: 12 } });
    const path =
      '/singular/app/v2/singulares/telefoneContato/codigoSingular/{codigo}/publico/Beneficiario';
    backend.answer({ method: 'GET', path, status: 500 });
    await openPhones();
    await isAt('Suporte');
    await back();
    await press('Tentar novamente');
    await press('Ligar: (27) 3333-4444');
    await press('Ligar: 192');
    expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([
      'tel:02733334444',
      'tel:192',
    ]);
    expect(screen.queryByText(NOTE)).toBeNull();
    expect(asked()?.query).toEqual({ lat: '-20.3', lng: '-40.3', precisao: '12' });
  });

  it('are those of another cooperative far from home, which is said', async () => {
    phone.set({ position: { latitude: -25.43, longitude: -49.27 } });
    await openPhones();
    await screen.findByText(NOTE);
    await screen.findByText('(41) 3222-1000');
  });

  it.each([
    { locationServices: false },
    // Whoever only wants a number is not asked for access.
    { permissions: { location: 'denied' as const } },
  ])('are found by the card of a visitor without a position: %j', async (settings) => {
    phone.set(settings);
    await openPhones('visitante');
    await screen.findByText('Central de Atendimento');
    expect(asked()?.path).toMatch(/visitante.+telefoneContato\/01000000005880001\/publico/);
    expect(asked()?.query).toEqual({});
  });
});

takesNulls('the contact form', {
  needs: ['cartoes', 'ok'],
  async go() {
    await openForm();
    await see('Motivo');
    await see('Mensagem');
  },
});

takesNulls('the phones of the cooperative', {
  needs: ['singular', 'telefone1'],
  async go() {
    await renderApp(<TelefonesContato />, { as: 'marina', routes: ['Suporte'] });
    await see('192');
  },
});
