/*
 * Walks through the simulation from the price list to the shared text, with the real screens
 * against a scripted back end and phone. The first group guards the prices of a card, the second
 * the released guides, the third the member's own list. Many cases make an answer late, lost,
 * failed or empty, because the screens must not pass any of these off as a result. What was sent
 * is read from the back end's log, what was shared from the phone's calls.
 */
import { SITE_URL } from '@/core/config';
import { formatDate } from '@/core/format';
import { clock } from '@/platform/clock';
import {
  advance,
  backend,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { chooseCard } from '../testStatements';

const C = '/beneficiario/app/v1/simulacoes-coparticipacao';
const MARINA = '01000000000123458';
const NO_SHARE = 'Seu plano não possui Coparticipação';

const sees = (text: string | RegExp) => screen.findByText(text);
const seesNo = (text: string | RegExp) => expect(screen.queryByText(text)).toBeNull();
const shared = () => phone.calls('share.open').at(-1)?.args[0];
/**
 * Undefined when nothing was posted to the simulations, which one case below relies on.
 */
const lastPost = () =>
  backend.log.findLast(({ method, path }) => method === 'POST' && path.startsWith(C))?.body;

/**
 * Waits for the search field to go, so that the next press meets the list and not the search still
 * closing.
 */
async function add(text: string) {
  await press('Adicionar procedimento');
  await type(/^Mínimo 5 letras/, text);
  await press(new RegExp(` - ${text}`));
  await waitFor(() => expect(screen.queryByLabelText(/^Mínimo 5 letras/)).toBeNull());
}

/**
 * A server error brings up the support page over the screen; it has to be left before the screen
 * beneath can be checked.
 */
async function leaveSupport() {
  await isAt('Suporte');
  await screen.findByText('Oops');
  await press('Voltar');
}

describe('the prices of a card', () => {
  it("never stand under another card's name, whether its answer is late or fails", async () => {
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await sees('R$ 36,00');
    // The digits end Rui's card number, so his prices alone are held back while the other cards
    // answer as usual.
    const release = holdAnswers(/678905\/pre-estabelecido/);
    await chooseCard('Marina Souza Prado', 'Rui Prado');
    seesNo('R$ 36,00');

    await chooseCard('Rui Prado', 'Helena Souza');
    await sees(NO_SHARE);
    // Rui's prices arrive now, with Helena's card chosen. They must bring up neither an amount nor
    // the buttons.
    await release();
    seesNo(/^R\$|GUIAS LIBERADAS/);

    backend.answer({ method: 'GET', path: `${C}/{cartao}/pre-estabelecido`, status: 500 });
    await chooseCard('Helena Souza', 'Rui Prado');
    await leaveSupport();
    await sees('Problemas ao carregar');
    // A failure says nothing about the plan, and Helena's message must not linger under Rui's
    // name.
    seesNo(NO_SHARE);
    await press('Tentar novamente');
    await sees('R$ 48,00');
  });

  it('are costs for a plan without co-payment, and none stands for an amount of 0', async () => {
    // An amount of 0 counts as no price here, so the row shows the name without R$ 0,00.
    const preestabelecidos = [{ evento: '1', descricao: 'Vacina', valorCoparticipacao: 0 }];
    const body = { possuiCoparticipacao: false, preestabelecidos };
    backend.answer({ method: 'GET', path: `${C}/{cartao}/pre-estabelecido`, body });
    await renderApp('SimularCustos', { as: 'marina' });
    await sees('Custos por procedimento');
    // One match for each of the three texts: the page title, the procedure and the button, which
    // appears although the plan has no co-payment.
    expect(screen.getAllByText(/^(SIMULAR CUSTOS|Vacina|GUIAS LIBERADAS)$/)).toHaveLength(3);
    seesNo(/R\$|coparticipação/i);
  });

  it('are none where the answer is empty', async () => {
    // A 200 without a body is read as an empty object, so the plan counts as one without
    // co-payment and no error is shown.
    backend.answer({ method: 'GET', path: `${C}/{cartao}/pre-estabelecido`, status: 200 });
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await sees(NO_SHARE);
  });

  it('stay co-payments whatever a notification brings', async () => {
    // The text 'false' is truthy; a mere truth check would turn this screen into the cost
    // simulation.
    const params = { screen: 'SimularCoparticipacao', params: { custo: 'false' } };
    await renderApp('SimularCoparticipacao', { as: 'marina', params });
    await sees('Coparticipação por procedimento');
  });
});

describe('released guides', () => {
  async function openGuides() {
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await press('GUIAS LIBERADAS');
  }

  it("are the chosen card's, and are simulated for it though an answer is lost", async () => {
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await chooseCard('Marina Souza Prado', 'Rui Prado');
    await press('GUIAS LIBERADAS');
    await sees('Guias liberadas para: Rui Prado');
    // The simulation's first answer gets lost on the way; the result must still appear without a
    // press on try again.
    loseAnswer(/\/autorizacao$/);
    await press('Dr. Paulo Lima');
    await sees('Procedimentos da guia liberada');
    await sees('Total da simulação R$ 7,40');
    // Rui's number and not Marina's, though she is the one logged in.
    expect(lastPost()).toEqual({ beneficiario: '01000000000678905', autorizacao: '900005' });
  });

  it('are not said to be none when they failed to load', async () => {
    backend.answer({ method: 'GET', path: `${C}/{cartao}/autorizacoes`, status: 500 });
    // Meets the second try: no content stands for an empty list, which may then be called empty.
    backend.answer({ method: 'GET', path: `${C}/{cartao}/autorizacoes`, status: 204 });
    await openGuides();
    await leaveSupport();
    await sees('Problemas ao carregar');
    seesNo('Você não possui guias liberadas');
    await press('Tentar novamente');
    await sees('Você não possui guias liberadas');
    seesNo(/^Guias liberadas para/);
  });

  it('show what they have; one without a number is not waited for', async () => {
    // One o'clock UTC on 2 March is still 1 March in a zone behind UTC, hence the date expected
    // below. Without `sexo` the name gets no title.
    const body = [{ ultimaAtualizacao: '2026-03-02T01:00:00Z', solicitante: { nome: 'ALEX SÁ' } }];
    backend.answer({ method: 'GET', path: `${C}/{cartao}/autorizacoes`, body });
    await openGuides();
    await sees('Autorização: -');
    await sees('Data da solicitação: 01/03/2026');
    await press('Alex Sá');
    await sees('Não foi possível carregar a simulação.');
    // No number, no request: the failure text comes from the screen itself.
    expect(lastPost()).toBeUndefined();
  });

  it("are shared in the back end's figures, after a second try too", async () => {
    // One full procedure, one with an amount of 0 and one with nothing at all, to cover plural,
    // singular and the missing values.
    const eventos = [
      { evento: '101', descricao: 'Consulta', qtde: 2, valorCoparticipacao: 1234.5 },
      { evento: '202', descricao: 'Vacina', qtde: 1, valorCoparticipacao: 0 },
      {},
    ];
    // The total of 99 is far from the 1234.5 of the first row, so a sum made by the app would be
    // noticed.
    const body = { eventos, valorTotal: 99, mensagem: 'Pode mudar.', protocolo: 'S9' };
    // Both failures are spent before the support page is left, so the single press on try again
    // gets the good answer.
    backend.answer({ method: 'POST', path: `${C}/autorizacao`, status: 500, times: 2 });
    backend.answer({ method: 'POST', path: `${C}/autorizacao`, body });
    await openGuides();
    await press('Autorização: 900001');
    await leaveSupport();
    await sees('Não foi possível carregar a simulação.');
    await press('Tentar novamente');
    await sees('Pode mudar.');
    // The 0 and the missing amount leave the label bare on the screen, while the shared text
    // spells both out as R$ 0,00.
    expect(screen.getAllByText('Valor:')).toHaveLength(2);

    await press('Compartilhar');
    expect(shared()).toMatchObject({
      title: 'Simulação de Coparticipação',
      subject: 'Simulação de Coparticipação',
      message:
        'Simulação de Coparticipação: \n \n' +
        '101 Consulta \n2 exames \nR$ 1.234,50 \n\n\n' +
        '202 Vacina \n1 exame \nR$ 0,00 \n\n\n' +
        '-  \n exame \nR$ 0,00 \n\n\n' +
        'Valor máximo a pagar: R$ 99,00\n' +
        `Orçamento válido para a data de hoje: ${formatDate(clock.date(), 'DD/MM/YYYY')}\n` +
        `Protocolo: S9\n${SITE_URL}`,
    });
  });
});

describe('other procedures', () => {
  it('go out once each, whole, in their order and with their quantities', async () => {
    await renderApp('SimularCoparticipacao', { as: 'marina' });
    await press('OUTROS PROCEDIMENTOS');
    seesNo('SIMULAR');
    for (const text of ['Mamografia', 'Eletrocardiograma', 'Glicose']) await add(text);
    // Three additions leave one copy of the message, not three.
    expect(toasts()).toEqual(['Item adicionado com sucesso']);
    await add('Glicose');
    expect(toasts()).toContain('O item já esta em sua lista');
    // Time stands still from here, so the second press falls within the pause that follows a
    // removal. Advancing by 400 ends that pause and the counters respond again.
    phone.clock.pause();
    await press('Remover Eletrocardiograma');
    // The second half of a double tap.
    await press('Remover Glicose');
    await advance(400);
    await press(/^Diminuir a quantidade de Mamografia/);
    // Glicose goes 1, 2, 3, 4 and back to 3. Mamografia was lowered from 1 and stays at 1.
    for (const step of ['Aumentar', 'Aumentar', 'Aumentar', 'Diminuir'])
      await press(`${step} a quantidade de Glicose`);

    backend.answer({ method: 'POST', path: C, status: 500, times: 2 });
    await press('SIMULAR');
    await leaveSupport();
    // Pressed again without adding anything anew: the list has outlived the failure.
    await press('SIMULAR');
    await sees('Total da simulação R$ 46,71');
    // Fields of the found procedure that no row displays, yet they must reach the back end
    // unchanged.
    const asFound = { tabela: '22', versao: 4 };
    expect(lastPost()).toEqual({
      beneficiario: MARINA,
      eventos: [
        { ...asFound, evento: '40808033', descricao: 'Mamografia bilateral', qtde: 1 },
        { ...asFound, evento: '40302040', descricao: 'Glicose', qtde: 3 },
      ],
    });
  });

  it('are searched by the right of the cost simulation, and shared in its words', async () => {
    // The right is named for costs. Were the co-payment right asked for instead, searching by the
    // name Glicose would not be allowed.
    backend.change(501, { authorities: ['ben_simular_custo_evt_desc'] });
    // Neither total, message nor protocol: the total falls back to R$ 0,00, and in the shared text
    // the address follows the validity line directly.
    const body = { eventos: [{ evento: '1', descricao: 'Glicose', qtde: 1 }] };
    backend.answer({ method: 'POST', path: C, body });
    await renderApp('SimularCustos', { as: 'marina' });
    await press('OUTROS PROCEDIMENTOS');
    await add('Glicose');
    await press('SIMULAR');
    await sees('Total da simulação R$ 0,00');
    await press('Compartilhar');
    expect(shared()).toMatchObject({
      subject: 'Simulação de Custo',
      message: expect.stringMatching(/^Simulação de Custos: \n.*R\$ 0,00\nOrçamento[^\n]*\nhttp/s),
    });
  });
});
