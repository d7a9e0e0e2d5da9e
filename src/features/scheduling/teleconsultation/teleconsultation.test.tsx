import { Text } from 'react-native';
import { start } from '@/app/start';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { apiClient, setTransport } from '@/core/http';
import { setCheckin } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { followInstructions, waitForPhoto } from '@/features/identity/testFaces';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  away,
  back,
  backend,
  currentRoute,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { BotaoIrParaConsulta } from './BotaoIrParaConsulta';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const fromNow = (ms: number) => new Date(clock.now() + ms).toISOString();

describe('the door', () => {
  const renderDoor = (horarioAtendimento?: string) =>
    renderApp(
      <BotaoIrParaConsulta agendamento={{ atendimentoId: 'A', horarioAtendimento }}>
        <Text>open</Text>
        <Text>waiting</Text>
      </BotaoIrParaConsulta>,
    );
  const shown = () => screen.queryByText(/^(open|waiting)$/)?.props.children;

  it.each([
    ['2027-03-31T13:49:00-03:00', 'waiting'],
    ['2027-03-31T13:50:00-03:00', 'open'],
    ['2027-04-01T01:59:00-03:00', 'open'],
    ['2027-04-01T02:01:00-03:00', undefined],
  ])('of a consultation at 14:00 is, at %s, %s', async (now, state) => {
    phone.clock.set(now);
    await renderDoor('2027-03-31T14:00:00-03:00');
    expect(shown()).toBe(state);
  });

  it('opens by itself on time, however far ahead, and then stays open to who stands at it', async () => {
    await renderDoor(fromNow(40 * DAY));
    await advance(40 * DAY - 11 * MINUTE);
    expect(shown()).toBe('waiting');
    await advance(MINUTE);
    expect(shown()).toBe('open');
    await advance(DAY);
    expect(shown()).toBe('open');
    await away(0);
    expect(shown()).toBeUndefined();
  });

  it("opens by the back end's time where the phone's clock is slow", async () => {
    const late = { date: new Date(clock.now() + HOUR).toUTCString() };
    setTransport(async (config) => ({
      config,
      data: '{}',
      headers: late,
      status: 200,
      statusText: '',
    }));
    await start().restored;
    await apiClient.get('agenda');
    await renderDoor(fromNow(HOUR + 11 * MINUTE));
    expect(shown()).toBe('waiting');
    await advance(MINUTE + SECOND);
    expect(shown()).toBe('open');
  });

  it('is not there without a time', async () => {
    await renderDoor();
    expect(shown()).toBeUndefined();
  });
});

describe('the way in', () => {
  const SERVER = 'https://meet.example/';
  const OUTSIDE = 'https://consulta.example/sala-9';
  const cartao = { numero: '01000000000678905', nome: 'RUI PRADO', nomeSocial: 'Lia Prado' };

  async function openDetails(link: string, { server = SERVER, byFace = false } = {}) {
    backend.change(501, {
      record: { singular: { urlJitsiAberturaApp: server } },
      authorities: [
        ...BASE_AUTHORITIES,
        ...(byFace ? [F.FUNC_AGENDA_MEDICA_POSITIVACAO_FACIAL] : []),
      ],
    });
    const agendamento = {
      atendimentoId: 'A',
      horarioAtendimento: fromNow(5 * MINUTE),
      linkTeleAtendimentoOnline: link,
    };
    const params = { screen: 'AgendaDetails', params: { agendamento, cartao }, initial: false };
    await renderApp('AgendaMedica', { as: 'marina', params });
  }
  const enter = () => press('Ir para a consulta');
  const checkIn = (expiresIn: number) =>
    act(async () =>
      dispatch(
        setCheckin({ cadastroRealizado: true, positivado: true, expiracao: fromNow(expiresIn) }),
      ),
    );
  const opened = (call: string) =>
    phone.calls(call).map(({ args }) => decodeURIComponent(`${args[0]}`));

  async function passFaceCheck() {
    await isAt('IntroPositivar');
    await press('Continuar');
    await followInstructions();
    await waitForPhoto();
    await press('Fechar');
  }

  it("leads past an expired face check into the room, under the patient's name, and back", async () => {
    await openDetails(`${SERVER}sala-9`, { byFace: true });
    await checkIn(MINUTE);
    await advance(2 * MINUTE);
    await enter();
    await passFaceCheck();
    await isAt('AgendaTeleatendimento');
    await waitFor(() =>
      expect(opened('meeting.open')).toEqual([
        expect.stringMatching(/^https:\/\/meet.example\/sala-9#.*displayName="Lia Prado"/),
      ]),
    );

    await act(async () => void phone.emit('meeting.onClose'));
    await isAt('AgendaDetails');
    // Whose call has dropped does not show their face again.
    await enter();
    await isAt('AgendaTeleatendimento');
  });

  it('leads into a room that failed to load at the second try', async () => {
    await openDetails(`${SERVER}sala-9`);
    phone.fail('meeting.open', 'failed', undefined, 1);
    await enter();
    await press('Tentar novamente');
    expect(opened('meeting.open')).toHaveLength(2);
    expect(screen.queryByText('Tentar novamente')).toBeNull();
  });

  it('begins with the document for who has none on record', async () => {
    await openDetails(OUTSIDE, { byFace: true });
    await enter();
    await isAt('IntroFotoDocumento');
    expect(opened('links.open')).toEqual([]);
  });

  it('opens an outside link after the check where there is no meeting server', async () => {
    await openDetails(OUTSIDE, { byFace: true, server: '' });
    await checkIn(-MINUTE);
    await enter();
    await passFaceCheck();
    await waitFor(() => expect(opened('links.open')).toEqual([OUTSIDE]));
    await isAt('AgendaDetails');
  });

  it.each([
    [OUTSIDE, [OUTSIDE], 0],
    ['intent://sala#Intent;end', [], 1],
  ])('opens %s outside only if it is of the web', async (link, links, complaints) => {
    await openDetails(link);
    await enter();
    expect(opened('links.open')).toEqual(links);
    expect(toasts()).toHaveLength(complaints);
    expect(currentRoute().name).toBe('AgendaDetails');
  });
});

describe('a call', () => {
  const CHAT = { page: 'ZELORA_CHAT_MONITORAMENTO', id: '22' };

  async function enterRoom() {
    const server = getState().beneficiario.singular?.urlJitsiAberturaApp;
    const agendamento = { atendimentoId: 'A', linkTeleAtendimentoOnline: `${server}sala` };
    await open('AgendaMedica', { screen: 'AgendaTeleatendimento', params: { agendamento } });
  }

  it.each([
    ['AgendaTeleatendimento', 'meeting.open', enterRoom],
    ['PsicologiaViva', 'webPage.load', () => open('PsicologiaViva')],
  ])(
    'in %s goes on until the member agrees to follow a notification',
    async (room, call, enter) => {
      await renderApp('ChatMonitoramento', { as: 'marina' });
      await press('Diabetes sob controle');
      await enter();
      await waitFor(() => expect(phone.calls(call)).toHaveLength(1));
      expect(phone.calls('keepAwake.start')).toHaveLength(1);
      const tap = (answer: number) => {
        phone.answer('alerts.show', answer);
        return act(async () => void phone.emit('push.onOpened', CHAT));
      };

      await tap(1);
      expect(phone.calls('alerts.show').at(-1)?.args[0]).toMatchObject({
        title: 'Sair da consulta?',
      });
      expect(currentRoute().name).toBe(room);
      expect(phone.calls('keepAwake.stop')).toEqual([]);
      await tap(0);
      await isAt('ChatMonitoramento');
      expect(phone.calls('keepAwake.stop')).toHaveLength(1);
    },
  );

  it.each([
    ['goes back', back],
    ['follows a notification', () => act(async () => void phone.emit('push.onOpened', CHAT))],
  ])('that ended beneath another page holds nobody who then %s', async (_, leave) => {
    await renderApp('ChatMonitoramento', { as: 'marina' });
    await press('Diabetes sob controle');
    await enterRoom();
    await waitFor(() => expect(phone.calls('meeting.open')).toHaveLength(1));
    await open('Perfil');
    await act(async () => void phone.emit('meeting.onClose'));
    await advance(SECOND);
    expect(currentRoute().name).toBe('Perfil');
    await leave();
    await isAt('ChatMonitoramento');
    expect(phone.calls('alerts.show')).toEqual([]);
  });

  it('says what a refusal means, and lets in who insists or has thought better of it', async () => {
    phone.set({ permissions: { camera: 'blocked', microphone: 'blocked' } });
    await renderApp('PsicologiaViva', { as: 'marina' });
    await screen.findByText(/não verá nem ouvirá você/);
    await press('Ir para configurações');
    expect(phone.calls('links.openSettings')).toHaveLength(1);
    phone.set({ permissions: { camera: 'granted' } });
    await away(SECOND);
    await screen.findByText(/não ouvirá você/);
    expect(phone.calls('webPage.load')).toEqual([]);
    await press('Entrar mesmo assim');
    await waitFor(() => expect(phone.calls('webPage.load')).toHaveLength(1));
  });

  it('opens by itself for who has allowed both in the settings', async () => {
    phone.set({ permissions: { microphone: 'blocked' } });
    await renderApp('PsicologiaViva', { as: 'marina' });
    await screen.findByText(/não ouvirá você/);
    phone.set({ permissions: { microphone: 'granted' } });
    await away(SECOND);
    await waitFor(() => expect(phone.calls('webPage.load')).toHaveLength(1));
  });
});
