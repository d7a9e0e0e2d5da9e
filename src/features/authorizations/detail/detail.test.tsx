import { formatDate } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import {
  advance,
  away,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  pressBeside,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { groupItem } from '../items';
import type { Autorizacao, ItemSolicitacao } from '../records';
import { DetalheSolicitacao } from './DetalheSolicitacao';
import { timelineOf } from './history/timeline';

const MARINA = 501;
const A = '/autorizacao/app/v1/autorizacoes';
const EVENTS = `${A}/{cartao}/autorizacao/{numero}/eventos`;
const MOTIVES = F.FUNC_AUTORIZACOES_EXIBIR_MOTIVO_NEGATIVA;
const LETTER = { cartaNegativaHabilitada: null, cartaProcedimentoNegadoPdf: null };
const LETTER_NOTICE = /^Uma ou mais solicitação foi negada/;

const authorization = (situacao: string, more?: Autorizacao) => ({
  autorizacao: { autorizacao: '900007', numeroCartao: '01000000000123458', situacao, ...more },
});

function grant(...codes: string[]) {
  const held = backend.world.member(MARINA)?.authorities ?? [];
  backend.change(MARINA, { authorities: [...held, ...codes] });
}

const open = (item: ItemSolicitacao) =>
  renderApp(<DetalheSolicitacao />, {
    as: 'marina',
    params: { item: groupItem(item, []) },
    routes: [
      'Suporte',
      'Autorizacao',
      'SolicitacaoPendenteEnvioFoto',
      'SolicitacaoPendenteEnvioInfo',
    ] as never[],
  });

const shown = (...texts: (string | RegExp)[]) => texts.filter((text) => screen.queryByText(text));

describe('the notice', () => {
  const WAIT = 'Aguarde a análise da sua guia';
  const COMPLETE = 'A guia precisa ser complementada';
  const HELP = 'Negada: fale com o atendimento.';
  const MOTIVE = 'Motivo de negativa';
  const motivoNegativa = 'Carência';

  it.each<[ItemSolicitacao, string[], (string | RegExp)[]]>([
    [{ solicitacao: { situacao: 'PENDENTE' } }, [], [WAIT]],
    [{ ...authorization('4'), solicitacao: { situacao: 'PENDENTE' } }, [], [COMPLETE]],
    [{ ...authorization('6'), solicitacao: { situacao: 'PENDENTE_ENVIO_FOTO' } }, [], []],
    [authorization('3', { ...LETTER, motivoNegativa }), [MOTIVES], [MOTIVE]],
    [authorization('3', { ...LETTER, motivoNegativa }), [], [LETTER_NOTICE]],
    [authorization('3', LETTER), [MOTIVES], [LETTER_NOTICE]],
    [authorization('3'), [MOTIVES], [HELP]],
    [authorization('7', LETTER), [MOTIVES], [MOTIVE]],
  ])('of %j with %j is %s', async (item, codes, expected) => {
    grant(...codes);
    await open(item);
    await waitFor(() =>
      expect(shown(WAIT, COMPLETE, LETTER_NOTICE, HELP, MOTIVE)).toEqual(expected),
    );
  });

  it('waits for the procedures, and offers the letter when they fail', async () => {
    grant(MOTIVES);
    backend.answer({ method: 'GET', path: EVENTS, status: 500 });
    const release = holdAnswers(/eventos/);
    await open(authorization('7', LETTER));
    expect(shown('Dados dos procedimentos', LETTER_NOTICE)).toEqual(['Dados dos procedimentos']);
    await release();
    await screen.findByText(LETTER_NOTICE, { includeHiddenElements: true });
  });

  it.each([
    [{ solicitacao: { situacao: 'PENDENTE_ENVIO_FOTO' } }, 'SolicitacaoPendenteEnvioFoto'],
    [{ solicitacao: { situacao: 'PENDENTE_ENVIO_INFORMACAO' } }, 'SolicitacaoPendenteEnvioInfo'],
    [{ ...authorization('5'), solicitacao: { situacao: 'PENDENTE_ENVIO_FOTO' } }, 'Autorizacao'],
  ])('leads from %j to %s', async (item, route) => {
    await open(item);
    await press('Complementar');
    expect(currentRoute().name).toBe(route);
  });
});

describe('the information', () => {
  const NEAR = 'A data de expiração está próxima';
  const OVER = 'A validade da sua guia expirou';
  const EXTEND = 'Alterar validade';

  it.each([
    [16, 'Expira em 15 dias', []],
    [10, 'Expira em 9 dias', [EXTEND]],
    [2, 'Expira em 1 dias', [NEAR, EXTEND]],
    [0, /^Validade: \d/, [NEAR, EXTEND]],
    [-1, /^Validade: \d/, [OVER, EXTEND]],
  ])('of a validity %i days ahead reads %s and %j', async (days, header, further) => {
    const validade = formatDate(new Date(clock.now() + days * 86_400_000), 'DD/MM/YYYY');
    await open(authorization('1', { validade }));
    await screen.findByText(/HEMOGRAMA/);
    expect(shown(header, NEAR, OVER, EXTEND)).toEqual([header, ...further]);
  });

  const justificativa = '<p>Dito</p>';
  it.each<[ItemSolicitacao, string[]]>([
    [{ solicitacao: { situacao: 'CONCLUIDA', justificativa } }, ['Resposta da Corvia']],
    [{ solicitacao: { situacao: 'CANCELADA', justificativa } }, ['Justificativa de Cancelamento']],
    [{ solicitacao: { situacao: 'PENDENTE', justificativa } }, []],
    [{ ...authorization('6'), solicitacao: { situacao: 'CONCLUIDA', justificativa } }, []],
    [authorization('2', { dataPrazoTotal: '20300131' }), ['31/01/2030', 'Cancelar Guia']],
    [authorization('3', { dataPrazoTotal: '00000000' }), []],
    [authorization('2', { autorizacao: undefined }), []],
  ])('of %j holds %j', async (item, expected) => {
    await open(item);
    const titles = ['Resposta da Corvia', 'Justificativa de Cancelamento'];
    expect(shown(...titles, '31/01/2030', /1899/, 'Cancelar Guia')).toEqual(expected);
  });

  it('unfolds a procedure', async () => {
    await open(authorization('7'));
    await press(/VITAMINA D/);
    const lines = ['Quantidade autorizada: 0', 'Quantidade executada: 0 de 0', /^Data da negativa/];
    expect(shown(...lines, /^Data da autorização/)).toEqual(lines);
  });

  it.each([
    ['..%2F..%2Flaudo%20final.pdf', 'laudo final.pdf', 'laudo-final.pdf'],
    ['100%.pdf', '100%.pdf', '100%.pdf'],
  ])('keeps the document %s inside the folder', async (file, name, kept) => {
    await open({ solicitacao: { anexos: [`app/v1/arquivo?file=${file}`] } });
    await press(name);
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
    expect(phone.calls('files.write').at(-1)?.args.slice(0, 2)).toEqual(['documents', kept]);
  });
});

describe('a change', () => {
  async function openFrom(stack: 'Autorizacao' | 'LiberacaoGuia') {
    await renderApp(stack, { as: 'marina' });
    await press(/900001/);
  }

  async function cancel() {
    await type('Motivo do cancelamento', 'Não preciso mais');
    await press('Sim, Cancelar');
  }

  const closeBy = {
    button: () => press('Ok'),
    backdrop: pressBeside,
  };

  it.each([
    ['Autorizacao', 'button', 'Autorizacao'],
    ['LiberacaoGuia', 'button', 'LiberacaoGuiaLista'],
    ['LiberacaoGuia', 'backdrop', 'LiberacaoGuiaLista'],
  ] as const)('of the validity in %s shows in the list, after the %s', async (stack, way, list) => {
    await openFrom(stack);
    await press('Alterar validade');
    const validade = formatDate(new Date(clock.now() + 30 * 86_400_000), 'DD/MM/YYYY');
    await screen.findByText(`A data de validade desta autorização foi alterada para ${validade}`);
    await closeBy[way]();
    await isAt(list);
    await screen.findByText(`Validade: ${validade}`);
  });

  it('of the validity is told also to a member who went to the other tab meanwhile', async () => {
    await openFrom('Autorizacao');
    const release = holdAnswers(/revalidar/);
    await press('Alterar validade');
    await press('Acompanhamento');
    await waitFor(() => expect(screen.queryByText('Alterar validade')).toBeNull());
    await release();
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/foi alterada para/)]));
    await press('Informações');
    await screen.findByText('Expira em 29 dias');
    expect(screen.queryByText('Alterar validade')).toBeNull();
  });

  it('cancels nothing for a reason of blanks', async () => {
    await openFrom('Autorizacao');
    await press('Cancelar Guia');
    await type('Motivo do cancelamento', '  ');
    await press('Sim, Cancelar');
    await screen.findByText('Campo obrigatório');
    expect(backend.log.filter(({ path }) => path.endsWith('/cancelar'))).toEqual([]);
  });

  it('cancels the authorization that was asked about, whichever the page shows by then', async () => {
    await openFrom('LiberacaoGuia');
    await press('Cancelar Guia');
    backend.rewrite = (answer) =>
      answer && JSON.parse(JSON.stringify(answer).replaceAll('900001', '900009'));
    backend.answer({ method: 'GET', path: EVENTS, body: [], times: 9 });
    await away(2 * HOUR);
    await screen.findAllByText(/900009/, { includeHiddenElements: true });
    expect(screen.getByText('Autorização 900001')).toBeVisible();
    await cancel();
    await screen.findByText(/^Sua guia foi cancelada/);
    expect(backend.log.findLast(({ method }) => method === 'POST')?.body).toMatchObject({
      autorizacao: '900001',
    });
  });

  it('cancels at the second try, with the refusal in the sheet meanwhile', async () => {
    const body = { errorCode: 'AUT-11', errorMessage: 'Guia em execução.' };
    backend.answer({ method: 'POST', path: `${A}/cancelar`, status: 400, body });
    await openFrom('LiberacaoGuia');
    await press('Cancelar Guia');
    await cancel();
    await waitFor(() => expect(toasts()).toEqual([body.errorMessage]));
    await advance(10_000);
    await waitFor(() => expect(toasts()).toEqual([]));
    expect(screen.getByText(body.errorMessage)).toBeTruthy();

    await press('Sim, Cancelar');
    await screen.findByText(/^Sua guia foi cancelada. Protocolo: \d+$/);
    const hidden = { includeHiddenElements: true };
    await waitFor(() => expect(screen.queryByText('Cancelar Guia', hidden)).toBeNull());
    expect(screen.getByText(/^Sua guia foi cancelada/)).toBeTruthy();
    expect(backend.log.findLast(({ method }) => method === 'POST')?.body).toEqual({
      beneficiario: '01000000000123458',
      autorizacao: '900001',
      motivoCancelamento: 'Não preciso mais',
    });
    await press('Ok');
    await isAt('LiberacaoGuiaLista');
    await screen.findByText('Protocolo: 5001');
    expect(screen.queryByText('Autorização: 900001')).toBeNull();
  });

  it('keeps the sheet while it cancels, and confirms an empty answer without protocol', async () => {
    backend.answer({ method: 'POST', path: `${A}/cancelar`, status: 204 });
    await open(authorization('2'));
    const release = holdAnswers(/cancelar/);
    await press('Cancelar Guia');
    await cancel();
    await press('VOLTAR');
    expect(screen.getByLabelText('Motivo do cancelamento')).toBeTruthy();
    await release();
    await screen.findByText('Sua guia foi cancelada.');
  });
});

describe('the timeline', () => {
  const step = (situacaoAutorizacao: string) => ({ situacaoAutorizacao, situacaoDesc: 'Passo' });
  const dates = {
    situacaoDesc: 'Agora',
    dataSolicitacao: '01/02/2030',
    dataPrazoTotal: '20300208',
  };
  const forecast = { ...dates, dataPrevisaoConclusao: '2030-02-05T10:00:00' };

  it.each([
    [authorization('1'), [step('1'), step('1')], ['*Passo', 'Passo']],
    [authorization('1'), [step('2'), step('1')], ['Passo', 'Passo']],
    [authorization('2', forecast), [step('2')], ['Data de previsão de conclusão', '*Passo']],
    [authorization('2', forecast), [], ['Data de previsão de conclusão']],
    [authorization('1', forecast), [], ['*Agora', 'Prazo para liberação']],
  ])('of %j and %j is %j', (item, steps, expected) => {
    const entries = timelineOf(item, steps);
    expect(entries.map((each) => (each.active ? '*' : '') + each.situacaoDesc)).toEqual(expected);
  });
});
