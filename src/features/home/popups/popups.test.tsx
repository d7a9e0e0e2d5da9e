import { useState } from 'react';
import { topLevelNavigationRef } from '@/core/navigation';
import { reloadRecord, signOut, type Usuario } from '@/core/session';
import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  type,
  waitFor,
} from '@/testing';
import { Button } from '@/ui/kit/Button';
import { Modal } from '@/ui/kit/Modal';
import { HomeWidgetModal } from './HomeWidgetModal';
import { Starts, startAnew } from './testStarts';

const [AVISOS, CONSENTIMENTO] = [518, 531];
const DAY = 24 * 60 * 60 * 1000;

const TERM = '/singular/app/v1/termo-consentimento/permissao-acesso-titular';
const SETTINGS = '/beneficiario/app/v1/configuracoes';
const OPENING = '/singular/app/v1/campanhas-institucionais/beneficiario/abertura';
const PLAN_USE = '/beneficiario/app/v1/notificacao/home';
const MAY_SURVEY = '/beneficiario/app/v1/nps/habilitar';
const SURVEY = '/beneficiario/app/v1/nps';
const CHANGES = '/autorizacao/app/v1/solicitacoes/home';
const READ = '/autorizacao/app/v1/solicitacoes/desmarcar/home';
const READING = '/beneficiario/app/v1/boletos/leitura-inadimplencia';

const SIGNS = {
  consent: 'Permissões de acesso',
  term: 'Termo de consentimento',
  campaign: 'SAIBA MAIS',
  planUse: 'Avalie o atendimento',
  survey: 'Avalie sua experiência',
  requests: 'Solicitação de liberação de guia atualizada!',
  overdue: 'Boleto em aberto',
  reminder: 'Alteração de senha',
};

/** Lets the queue run, and the pop-up it found get its turn. */
async function rest() {
  for (let beat = 0; beat < 6; beat++) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
    await advance(200);
  }
}

async function shows(expected: readonly string[]) {
  await rest();
  const shown = () =>
    Object.entries(SIGNS).filter(([, text]) =>
      screen.queryByText(text, { includeHiddenElements: true }),
    );
  await waitFor(() => expect(shown().map(([name]) => name)).toEqual(expected));
}

const sent = (path: string) =>
  backend.log.filter((each) => each.path.endsWith(path)).map(({ body }) => body);

async function start(as: string, ...routes: string[]) {
  await renderApp(<Starts />, { as, routes: routes as never[] });
  await rest();
}

function without(id: number, code: string) {
  const authorities = backend.world.member(id)?.authorities.filter((each) => each !== code);
  backend.change(id, { authorities });
}

const isEnabled = (name: string) => !screen.getByLabelText(name).props.accessibilityState.disabled;

async function score(value: number) {
  await press(`Nota ${value}`);
  await waitFor(() => expect(screen.getByLabelText(`Nota ${value}`)).toBeChecked());
}

function Busy({ what }: { what: string }) {
  const [isBusy, setBusy] = useState(true);
  const end = <Button label="Pronto" onPress={() => setBusy(false)} type="green" />;
  return (
    <>
      {what === 'tour' ? (
        end
      ) : (
        <Modal name="Outro" isVisible={isBusy}>
          {end}
        </Modal>
      )}
      <HomeWidgetModal show={!isBusy || what !== 'tour'} />
    </>
  );
}

const LEADS_TO = ['Campanhas', 'LiberacaoGuia', 'Boletos'];

describe('the queue', () => {
  it('shows one pop-up a start, in their order, and asks for none behind it', async () => {
    await start('avisos', ...LEADS_TO);
    await shows(['campaign']);
    await press('FECHAR');
    await shows([]);
    expect([...sent(MAY_SURVEY), ...sent(CHANGES), ...sent('/sos-corvia')]).toEqual([]);

    await startAnew();
    await shows(['survey']);
    await press('Fechar avaliação');
    await startAnew();
    await shows(['requests']);
    await press('FECHAR');
    await startAnew();
    await shows(['overdue']);
    await press('Estou ciente');
    await press('Fechar');
    await shows([]);
    await startAnew();
    await shows([]);
  });

  it('leaves in peace whom nothing awaits', async () => {
    await start('marina', ...LEADS_TO, 'NotificacaoUsoPlano');
    await shows([]);
    expect(getState().toast).toEqual([]);
  });

  it('asks for nothing that would lead nowhere', async () => {
    without(AVISOS, 'ben_avaliar_nps');
    await start('avisos');
    await shows([]);
    expect([OPENING, PLAN_USE, CHANGES].flatMap(sent)).toEqual([]);
  });

  it.each([
    ['an empty list', { body: [] }, []],
    ['a list with nothing to answer', { body: [{ idEvento: 1, situacao: 2, avaliar: true }] }, []],
    ['no list', { status: 204 }, ['survey']],
    ['a failure', { status: 500 }, ['survey']],
  ])('after %s of plan uses', async (_, answer, expected) => {
    backend.answer({ method: 'GET', path: PLAN_USE, ...answer });
    await start('avisos', 'NotificacaoUsoPlano');
    await shows(expected);
  });

  it('skips the plan uses for 30 days after they were put off', async () => {
    await start('avisos', 'NotificacaoUsoPlano');
    await press('Me lembrar depois');
    await shows([]);
    expect(await storage.get('IGNORE_MODAL_ben_notificacoes_plano_home')).toMatch(/^\d{4}-.*T.*Z$/);
    await advance(30 * DAY - DAY / 12);
    await startAnew();
    await shows(['survey']);
    await advance(DAY / 6);
    await startAnew();
    await shows(['planUse']);

    await act(signOut);
    expect(await storage.get('IGNORE_MODAL_ben_notificacoes_plano_home')).toBeFalsy();
  });

  it('goes on after failures, and troubles nobody with them', async () => {
    backend.change(AVISOS, { record: { singular: { exibeModalTitularCartDepend: true } } });
    for (const path of [TERM, OPENING, PLAN_USE, MAY_SURVEY, CHANGES])
      backend.answer({ method: 'GET', path, status: 500, times: 2 });
    await start('avisos', ...LEADS_TO, 'NotificacaoUsoPlano', 'Suporte');
    await shows(['overdue']);
    expect(currentRoute().name).toBe('Screen');
    expect(getState().toast).toEqual([]);
  });

  it('gives way to a screen that opens, and comes back as it was', async () => {
    await start('avisos', 'Perfil');
    await type(/motivo/, 'Gostei');
    await act(async () => topLevelNavigationRef.navigate('Perfil'));
    await shows([]);
    await back();
    await shows(['survey']);
    expect(screen.getByDisplayValue('Gostei')).toBeTruthy();
  });

  it.each(['tour', 'dialog'])('runs during a %s, and waits for its end', async (what) => {
    await renderApp(<Busy what={what} />, { as: 'avisos' });
    await shows([]);
    expect(sent(MAY_SURVEY)).toHaveLength(1);
    await press('Pronto');
    await shows(['survey']);
  });
});

describe('the password reminder', () => {
  it('comes at every start, and leads to the change', async () => {
    await start('senha', 'AlterarSenha');
    await shows(['reminder']);
    await back();
    await shows(['reminder']);
    await press('Agora não');
    await startAnew();
    await shows(['reminder']);
    await press('Alterar senha');
    await isAt('AlterarSenha');
  });

  it('is followed by the pop-up of the queue, never covered by it', async () => {
    const singular = { habilitarPeriodoTrocaSenha: true, avisarUsuarioTrocarSenha: true };
    backend.change(CONSENTIMENTO, { record: { singular } });
    await start('consentimento');
    await shows(['reminder']);
    await press('Agora não');
    await shows(['consent']);
  });
});

describe('the consent', () => {
  const setting = (valor: boolean | string) => ({
    configuracoesBeneficiario: [{ configuracao: 'ACESSO_DEPENDENTE', valor, descricao: 'Ver' }],
  });

  it.each([
    ['the text "false"', setting('false'), 'consent'],
    ['the text "true"', setting('true'), 'survey'],
    ['a setting that cannot be read', setting('talvez'), 'survey'],
    ['no setting', { configuracoesBeneficiario: [] }, 'survey'],
    ['no limit of refusals', { singular: { qtdVezesNaoExbirModalApp: 0 } }, 'survey'],
  ])('with %s', async (_, record, expected) => {
    backend.change(AVISOS, { record: { singular: { exibeModalTitularCartDepend: true } } });
    backend.change(AVISOS, { record: record as never });
    await start('avisos');
    await shows([expected]);
  });

  it.each([
    ['no term passes on', { status: 204 }, ['survey']],
    ['a term without text ends the queue', { body: { id: 3, termo: null } }, []],
  ])('%s', async (_, answer, expected) => {
    backend.change(AVISOS, { record: { singular: { exibeModalTitularCartDepend: true } } });
    backend.answer({ method: 'GET', path: TERM, ...answer });
    await start('avisos', 'Suporte');
    await shows(expected);
    expect(currentRoute().name).toBe('Screen');
  });

  it('pauses after a refusal, ends after the last one, and forgets both at sign-out', async () => {
    await start('consentimento');
    await press('Dependentes podem ver os cartões dos outros dependentes');
    await press('Confirmar');
    await shows([]);
    await advance(6 * DAY);
    await startAnew();
    await shows([]);

    await advance(DAY + DAY / 12);
    await startAnew();
    await shows(['consent']);
    await press('Confirmar');
    await shows(['term']);
    await press('Não aceito');
    await advance(8 * DAY);
    await startAnew();
    await shows([]);
    expect(sent(SETTINGS)).toEqual([]);

    await act(signOut);
    expect((await storage.keys()).filter((key) => key.startsWith('IGNORE_MODAL'))).toEqual([]);
  });

  it('is asked again after a save that failed, and no more after one that did not', async () => {
    backend.answer({ method: 'POST', path: SETTINGS, status: 202, times: 2 });
    await start('consentimento');
    for (const [told, next] of [
      [/Ocorreu um erro/, ['consent']],
      [/foram concedidas/, []],
    ] as const) {
      await press('Confirmar');
      await shows(['term']);
      await press('Aceitar');
      await screen.findAllByText(told);
      await shows([]);
      await startAnew();
      await shows(next);
    }
    expect(sent(SETTINGS).at(-1)).toEqual({ configuracao: 'ACESSO_DEPENDENTE', valor: true });
  });
});

describe('the campaign', () => {
  it('leads to its page', async () => {
    await start('avisos', 'Campanhas');
    await press('SAIBA MAIS');
    await isAt('Campanhas');
    expect(currentRoute()).toMatchObject({
      name: 'Campanhas',
      params: { screen: 'DetalhesCampanha', params: { campanha: { id: 70 }, tipoLeitura: 0 } },
    });
  });

  it('gives way to the next pop-up when it leads to a page that this app does not have', async () => {
    const body = { id: 9, nome: 'Novidade', tipo: 1, tela: 'PaginaDoFuturo' };
    backend.answer({ method: 'GET', path: OPENING, body });
    await start('avisos', 'Campanhas');
    await shows(['survey']);
  });

  it('has a name without a picture; closing the one of the emergency service marks it read', async () => {
    const body = { id: 9, nome: 'SOS 24h', tipo: 1, funcionalidade: 'ben_sos_corvia' };
    backend.answer({ method: 'GET', path: OPENING, body });
    await start('marina', 'Campanhas');
    expect(screen.getByText('SOS 24h')).toBeTruthy();
    expect(screen.queryByText('SAIBA MAIS')).toBeNull();
    await back();
    await shows([]);
    expect(sent('/sos-corvia')).toEqual([{}]);
  });
});

describe('the survey', () => {
  it('needs a reason below 8, takes a zero, and keeps both when sending fails', async () => {
    backend.answer({ method: 'POST', path: SURVEY, status: 500 });
    await start('avisos', 'Suporte');
    expect(isEnabled('Enviar')).toBe(false);
    await score(8);
    expect(isEnabled('Enviar')).toBe(true);
    await score(7);
    expect(isEnabled('Enviar')).toBe(false);
    await score(0);
    await type(/motivo/, 'Lento');
    await press('Enviar');
    await screen.findAllByText('Não foi possível enviar sua avaliação, tente novamente!');
    expect(getState().toast).toHaveLength(1);
    expect(currentRoute().name).toBe('Screen');

    await press('Enviar');
    await screen.findAllByText('Avaliação enviada!');
    await shows([]);
    expect(sent(SURVEY).at(-1)).toMatchObject({ nota: 0, opiniao: 'Lento', plataforma: phone.os });
    expect(await storage.get('IGNORE_MODAL_ben_avaliar_nps')).toBeUndefined();
  });

  it('is taken once though the answer is lost', async () => {
    await start('avisos');
    await score(9);
    loseAnswer(/nps$/);
    await press('Enviar');
    await screen.findAllByText('Avaliação enviada!');
    expect(sent(SURVEY)).toHaveLength(1);
  });

  it('stays away for ten whole days when it was closed', async () => {
    await start('avisos');
    await press('Fechar avaliação');
    await advance(10 * DAY - DAY / 12);
    await startAnew();
    await shows([]);
    await advance(DAY / 6);
    await startAnew();
    await shows(['survey']);
  });
});

describe('the notices of other features', () => {
  beforeEach(() => without(AVISOS, 'ben_avaliar_nps'));

  it('marks changed requests read on the way to their list, and says nothing if that fails', async () => {
    const body = [{ situacao: 'CANCELADA', situacaoDescricao: '', solicitante: 'ANA LIMA' }];
    backend.answer({ method: 'GET', path: CHANGES, body });
    const refusal = { errorCode: 'GEN-9', errorMessage: 'Serviço fora do ar' };
    backend.answer({ method: 'PATCH', path: READ, status: 500, body: refusal });
    await start('avisos', 'LiberacaoGuia', 'Suporte');
    expect(screen.getByText('CANCELADA')).toBeTruthy();
    expect(screen.getByText('Solicitante: Ana Lima')).toBeTruthy();
    expect(screen.queryByText(/PROTOCOLO/)).toBeNull();
    await press('ir para liberação de guias');
    await isAt('LiberacaoGuia');
    expect(currentRoute().params).toMatchObject({ screen: 'LiberacaoGuiaLista' });
    await waitFor(() => expect(sent(READ)).toHaveLength(1));
    await rest();
    expect([currentRoute().name, getState().toast]).toEqual(['LiberacaoGuia', []]);
  });

  it('follows the member’s record with the overdue bills', async () => {
    const renew = (deveExibirModalInadimplencia: boolean, competencia = '') =>
      act(async () => {
        const { usuario, ...record } = getState().beneficiario;
        const boletosInadimplentes = competencia ? [{ doc: 1, competencia }] : [];
        const news = { deveExibirModalInadimplencia, boletosInadimplentes };
        dispatch(beneficiario({ ...record, usuario: { ...usuario, ...news } as Usuario }));
      });
    backend.answer({ method: 'GET', path: CHANGES, body: [] });
    backend.change(AVISOS, { record: { usuario: { deveExibirModalInadimplencia: false } } });
    await start('avisos', 'Boletos');
    await shows([]);
    await renew(true, '03/2026');
    await shows(['overdue']);
    await press('Estou ciente');
    // The record hears late of what was read.
    const path = 'jwt/app/v1/configuracao/BENEFICIARIO';
    backend.answer({ method: 'GET', path, body: getState().beneficiario, times: 2 });
    await press('Fechar');
    await shows([]);
    await act(() => reloadRecord());
    await shows([]);
    await renew(true, '04/2026');
    await shows(['overdue']);
    expect(screen.getByText('04/2026')).toBeTruthy();
    expect(isEnabled('Fechar')).toBe(false);
    await renew(false);
    await shows([]);
  });

  it('holds nobody for longer than three seconds at the overdue bills', async () => {
    backend.answer({ method: 'POST', path: READING, status: 200, delay: 1500 });
    const mustRead = () => getState().beneficiario.usuario?.deveExibirModalInadimplencia;
    await start('avisos', 'Boletos');
    await press('Estou ciente');
    await press('Fechar');
    await advance(3000);
    expect(mustRead()).toBe(true);
    await shows([]);
    await waitFor(() => expect(mustRead()).toBe(false));
  });

  it.each([
    [200, []],
    [400, ['overdue']],
  ])('leads to the bills once read; after a %i the next start shows %j', async (status, next) => {
    const boletosInadimplentes = [
      { doc: 9001, competencia: '03/2025', valor: 1350.4 },
      { doc: 'X1', competencia: '04/2025' },
    ];
    backend.change(AVISOS, { record: { usuario: { boletosInadimplentes } } as never });
    const body = { errorCode: 'BOL-1', errorMessage: 'Tente mais tarde' };
    backend.answer({ method: 'POST', path: READING, status, body });
    await start('avisos', 'Boletos');
    expect(screen.getAllByText(/^R\$/)).toHaveLength(2);
    await back();
    expect(['Ir para pagamento', 'Fechar'].map(isEnabled)).toEqual([false, false]);

    await press('Estou ciente');
    await press('Ir para pagamento');
    await isAt('Boletos');
    const geolocalizacao = {
      lat: expect.any(Number),
      lng: expect.any(Number),
      dispositivo: 'Pixel 8',
    };
    expect(sent(READING)).toEqual([{ documentos: [9001], geolocalizacao }]);
    await back();
    await shows([]);
    await startAnew();
    await shows(next);
  });
});
