import { topLevelNavigationRef } from '@/core/navigation';
import { getState } from '@/core/store';
import { HOUR } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { careState } from '../../../../backend/seeds/careLines';

const L = '/zelora/app/v3/programas-saude';
const WELCOME = 'Tudo certo com a sua entrada na Linha de cuidado!';

const changes = () =>
  backend.log
    .filter(({ method, path }) => method === 'POST' && path.startsWith(L))
    .map(({ path }) => path.slice(L.length + 1));

const fail = (method: 'GET' | 'POST', path: string) =>
  backend.answer({ method, path: `${L}/${path}`, status: 500 });

/** A failure opens the support page over the screen. */
async function leaveSupport() {
  await isAt('Suporte');
  await back();
}

async function openLine(name: string | RegExp, action: string) {
  await renderApp('ProgramasSaude', { as: 'marina' });
  await press(name);
  await press(action);
}

async function wishToJoin(answer: 'Sim' | 'Não') {
  await press(answer);
  await press('PRÓXIMA');
  if (answer === 'Sim') {
    await type('Sua resposta', 'Há dois anos');
    await press('PRÓXIMA');
  }
  await press('Por telefone');
  await press('ENVIAR');
}

async function wishToLeave() {
  await press('Falta de tempo');
  await press('PRÓXIMA');
  await type('Sua resposta', 'Nada');
  await press('ENVIAR');
}

const sign = async () => {
  await press('Li e aceito os termos acima');
  await press('aceitar');
};

/** How many care lines of the list stand in that situation. */
async function expectInList(situation: string, count: number) {
  await isAt('ProgramasSaude');
  await waitFor(() => expect(screen.queryAllByText(situation)).toHaveLength(count));
}

it('has the term read as it stands when it is signed', async () => {
  await renderApp('ProgramasSaude', { as: 'marina' });
  await press('ler e aceitar');
  await press('Coluna sem dor');
  await press('Termo de aceite');
  await press('Li e aceito os termos acima');
  backend.rewrite = (answer) =>
    answer &&
    JSON.parse(JSON.stringify(answer).replace(/"texto":"[^"]*"/g, '"texto":"Outro termo"'));
  const renew = holdAnswers(/convites$/);
  await away(2 * HOUR);
  await press('aceitar');
  await renew();
  await screen.findByText('Outro termo');
  expect(changes()).toEqual([]);
  expect(screen.getByLabelText('Li e aceito os termos acima')).not.toBeChecked();
});

it('asks the member in: an invitation that was accepted is not accepted again for its term', async () => {
  await renderApp('ProgramasSaude', { as: 'marina' });
  await screen.findByText('Você tem 2 convites pendentes!');
  await screen.findByText('Você tem 1 termo de aceite pendente.');
  await press('ver convite');
  await screen.findByText('Convites Pendentes');
  await press('Gestante');
  await screen.findByText(/participar da linha de cuidado Gestante\?/);

  fail('POST', 'convites/11/aceitar');
  await press('quero participar');
  await leaveSupport();
  expect(screen.queryByText(/^Termo de consentimento/)).toBeNull();

  await press('quero participar');
  await press('Fechar');
  await press('quero participar');
  fail('POST', '21/aceitar-termo/aceitar');
  await sign();
  await leaveSupport();
  expect(toasts()).toEqual([]);
  await press('aceitar');

  await isAt('ProgramasSaude');
  await screen.findByText('Você tem 1 convite pendente!');
  expect(toasts()).toEqual([WELCOME]);
  expect(getState().gamificationToast.points).toBe(10);
  expect(changes().filter((path) => path === 'convites/11/aceitar')).toHaveLength(2);
});

it.each([
  ['the invitation', ['ver convite', 'Gestante'], () => press('quero participar')],
  ['the term', ['ler e aceitar', 'Coluna sem dor', 'Termo de aceite'], sign],
])('asks no longer for %s that was answered on another phone', async (_, way, answer) => {
  await renderApp('ProgramasSaude', { as: 'marina' });
  for (const step of way) await press(step);
  const member = backend.world.member(501);
  for (const each of member ? backend.world.own(member, careState).invitations : [])
    Object.assign(each, { situacaoConvite: 'ACEITO', situacaoTermo: 'ACEITO' });
  await answer();
  await leaveSupport();
  await isAt('ProgramasSaude');
  await waitFor(() => expect(screen.queryByText(/pendente/)).toBeNull());
});

it('joins by a questionnaire, whose answers stay until the back end has taken them', async () => {
  await openLine('Coração em dia', 'QUERO PARTICIPAR');
  fail('POST', '23/solicitar-adesao');
  await wishToJoin('Sim');
  await leaveSupport();
  expect(currentRoute().name).toBe('QuestionarioProgramaSaude');

  loseAnswer(/solicitar-adesao$/);
  await press('ENVIAR');
  await expectInList('Participando', 3);
  expect(toasts()).toEqual(['Sua solicitação de participação foi enviada.']);
  expect(changes()).toEqual(['23/solicitar-adesao', '23/solicitar-adesao']);
  expect(backend.log.findLast(({ method }) => method === 'POST')?.body).toEqual({
    idQuestionario: 1023,
    respostas: [
      { idPergunta: 1, resposta: 1 },
      { idPergunta: 2, resposta: 'Há dois anos' },
      { idPergunta: 3, resposta: ['31'] },
    ],
  });
});

it('thanks who can not join, above the list', async () => {
  await openLine('Coração em dia', 'QUERO PARTICIPAR');
  await wishToJoin('Não');
  await screen.findByText(/^No momento a linha de cuidado Coração em dia não está disponível/);
  expect(toasts()).toEqual([]);
  await back();
  await press('Coração em dia');
  await press('QUERO PARTICIPAR');
  await press('ir para linha de cuidado');
  await isAt('ProgramasSaude');
});

it('opens the invitation that a wish to join has led to', async () => {
  await openLine(/^Primeiros mil dias/, 'QUERO PARTICIPAR');
  loseAnswer(/solicitar-adesao$/);
  await wishToJoin('Sim');
  await screen.findByText(/participar da linha de cuidado Primeiros mil dias/);
  await press('Não quero participar');
  await screen.findByText(/ficará disponível trazendo/);
  // As a swipe does, which asks no screen.
  await act(async () => topLevelNavigationRef.goBack());
  await isAt('ProgramasSaude');
});

it('leaves by a discharge term, which stays until it is taken', async () => {
  await openLine('Diabetes sob controle', 'DEIXAR DE PARTICIPAR');
  await wishToLeave();
  await screen.findByText('Termo de desligamento');
  await press('Fechar');
  await press('ENVIAR');
  fail('POST', '22/desligamento/termo/aceitar');
  await sign();
  await leaveSupport();
  loseAnswer(/termo\/aceitar$/);
  await press('aceitar');
  await screen.findByText(/^Seu desligamento na linha de cuidado/);
  await press('Fechar');
  await expectInList('Participei', 2);
  expect(backend.log.findLast(({ method }) => method === 'POST')?.query).toEqual({
    idMotivoDesligamento: '8',
    versaoTermo: '2',
  });
});

it('leaves without the term where new answers need none', async () => {
  await openLine('Diabetes sob controle', 'DEIXAR DE PARTICIPAR');
  await wishToLeave();
  await press('Fechar');
  backend.answer({ method: 'POST', path: `${L}/22/solicitar-desligamento`, body: { ok: true } });
  await press('ENVIAR');
  await isAt('ProgramasSaude');
  expect(toasts()).toEqual(['Sua solicitação de desligamento foi enviada.']);
});

it('stays in a care line whose discharge term is refused', async () => {
  await openLine('Diabetes sob controle', 'DEIXAR DE PARTICIPAR');
  await wishToLeave();
  await press('Não aceito');
  await expectInList('Participando', 2);
  expect(changes()).toEqual(['22/solicitar-desligamento', '22/desligamento/termo/recusar']);
});

it('leaves without a reason after a confirmation, which a failure leaves open', async () => {
  await openLine('Vida ativa', 'DEIXAR DE PARTICIPAR');
  fail('POST', '25/solicitar-desligamento');
  await press('Quero sair');
  await leaveSupport();
  loseAnswer(/solicitar-desligamento$/);
  await press('Quero sair');
  await expectInList('Participei', 2);
  expect(toasts()).toEqual(['Sua solicitação de desligamento foi enviada.']);
});

it('has an invitation made for a care line without questionnaire, once', async () => {
  await openLine('Respire sem cigarro', 'QUERO PARTICIPAR');
  loseAnswer(/gerar-convite$/);
  await screen.findByText(/participar da linha de cuidado Respire/);
  loseAnswer(/aceitar$/);
  await press('quero participar');
  await expectInList('Participando', 3);
  expect(toasts()).toEqual([WELCOME]);
});

it('shows what is described and no button where nothing can be done', async () => {
  backend.answer({
    method: 'GET',
    path: L,
    body: { list: [{ id: 1, titulo: 'Linha nova', descricao: '<p>Texto</p>', acaoPossivel: 'X' }] },
  });
  await renderApp('ProgramasSaude', { as: 'marina' });
  await press('Linha nova');
  await screen.findByText('Texto');
  expect(screen.queryByText(/PARTICIPAR/)).toBeNull();
});

it('shows the care lines without the invitations, and asks for those before joining', async () => {
  backend.answer({ method: 'GET', path: `${L}/convites`, status: 500 });
  await renderApp('ProgramasSaude', { as: 'marina' });
  await leaveSupport();
  await screen.findByText(/^Não foi possível carregar os convites/);
  await press('Gestante');
  await press('QUERO PARTICIPAR');
  await screen.findByText(/participar da linha de cuidado Gestante\?/);
});

it('joins by the questionnaire where the invitations cannot be had, or not soon', async () => {
  await renderApp('ProgramasSaude', { as: 'marina' });
  await press('Coração em dia');
  fail('GET', 'convites');
  await press('QUERO PARTICIPAR');
  await isAt('QuestionarioProgramaSaude');
  await open('ProgramasSaude');
  await press('Coração em dia');
  const release = holdAnswers(/convites$/);
  await press('QUERO PARTICIPAR');
  await advance(3000);
  await isAt('QuestionarioProgramaSaude');
  await release();
});

it.each([
  ['fails', () => fail('GET', 'convites')],
  ['is slow', () => void holdAnswers(/convites$/)],
])('opens the invitation that the list had where asking anew %s', async (_, hinder) => {
  await renderApp('ProgramasSaude', { as: 'marina' });
  await press('Peso saudável');
  hinder();
  await press('QUERO PARTICIPAR');
  await advance(3000);
  await isAt('ConviteProgramaSaude');
});

it('shows the invitations without the care lines, and does not say that there are none', async () => {
  backend.answer({ method: 'GET', path: L, status: 500 });
  await renderApp('ProgramasSaude', { as: 'marina' });
  await leaveSupport();
  await screen.findByText('Erro ao buscar linhas de cuidado');
  await screen.findByText('Você tem 2 convites pendentes!');
  expect(screen.queryByText('Nenhum programa de saúde encontrado')).toBeNull();
  await press('Tentar novamente');
  await screen.findByText('Gestante');
});

describe('opened from elsewhere', () => {
  const openFor = (params: object) =>
    renderApp('ProgramasSaude', { as: 'marina', params: { screen: 'ProgramasSaude', params } });

  it.each([
    ['11', 'ConviteProgramaSaude'],
    [13, 'ConviteTermoAceite'],
  ])('by the notification of invitation %s, once', async (id, route) => {
    await openFor({ notification: { id } });
    await isAt(route);
    await press('Fechar');
    await isAt('ProgramasSaude');
    await press('Vida ativa');
    await press('DEIXAR DE PARTICIPAR');
    await press('Quero sair');
    await expectInList('Participei', 2);
    expect(currentRoute().name).toBe('ProgramasSaude');
  });

  it('by the notification of an invitation that is no more', async () => {
    await openFor({ notification: { id: 99 } });
    await waitFor(() =>
      expect(toasts()).toEqual([expect.stringMatching(/^Este convite não está/)]),
    );
  });

  it('for all pending terms', async () => {
    await openFor({ action: { type: 'TERMO', value: 'MODAL' } });
    await press('Coluna sem dor');
    await press('Termo de aceite');
    loseAnswer(/aceitar$/);
    await sign();
    await screen.findByText('Termo aceito');
    await press('Termo de aceite');
    await sign();
    await waitFor(() => expect(screen.queryByText('Li e aceito os termos acima')).toBeNull());
    expect(changes()).toEqual(['27/aceitar-termo/aceitar']);
    expect(toasts()).toEqual([WELCOME]);
    await back();
    await expectInList('Participando', 3);
  });

  it('for all pending invitations, where none is left', async () => {
    backend.answer({ method: 'GET', path: `${L}/convites`, body: [] });
    await openFor({ action: { type: 'CONVITE', value: 'MODAL' } });
    await screen.findByText('Nenhum convite pendente');
  });

  it('for one invitation', async () => {
    const convite = {
      id: 12,
      idProgramaSaude: 30,
      mensagemConvite: 'Vamos?',
      telefoneContato: null,
    };
    await openFor({ action: { type: 'CONVITE', value: convite } });
    await screen.findByText(/Vamos\?\s+Para mais informações .* > Linha de cuidado\.$/);
  });
});
