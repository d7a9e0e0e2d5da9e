import { HOUR } from '@/core/util/durations';
import {
  away,
  back,
  backend,
  choose,
  currentRoute,
  isAt,
  loseAnswer,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { ProtocolosStack } from './ProtocolosStack';

const MARINA = 501;
const P = '/beneficiario/app/v2/manifestacoes';
const CONCLUDED = '31020240107';

const answer = (body: object) => backend.answer({ method: 'GET', path: P, body });
const openList = () => renderApp(<ProtocolosStack />, { as: 'marina', routes: ['Suporte'] });
const lastLoad = () => backend.log.findLast(({ path }) => path.endsWith('/manifestacoes'))?.query;

const sent = () =>
  backend.log
    .filter(({ method, path }) => method === 'POST' && path.includes(P.slice(1)))
    .map(({ path, body }) => ({ to: path.split('/').at(-1), body }));

it('heads each local day once, and tries again after a failure', async () => {
  const at = (protocolo: string, dataHoraContato: string) => ({ protocolo, dataHoraContato });
  backend.answer({ method: 'GET', path: P, status: 500 });
  answer([
    at('1', '2024-12-20T14:30:00-03:00'),
    at('2', '2024-12-19T08:00:00-03:00'),
    // Half past ten in the evening before.
    { ...at('3', '2024-12-21T01:30:00+00:00'), tipo: 'SAC', status: 'OUTRO', motivo: 'Motivo' },
  ]);
  await openList();
  await isAt('Suporte');
  await back();
  await press('Tentar novamente');

  await screen.findByText('Protocolo: 3');
  const lines = screen.getAllByText(/^(\w{3} \. .*|Protocolo: .)$/);
  const expected = ['Sex . 20 dez 2024', '1', '3', 'Qui . 19 dez 2024', '2'];
  expect(lines).toHaveLength(expected.length);
  for (const [place, text] of expected.entries())
    expect(lines[place]).toHaveTextContent(text, { exact: false });
});

it('asks for what was searched, for the chosen card too, until it is cleared', async () => {
  await openList();
  await press('PESQUISAR PROTOCOLOS');
  await press('Pesquisar');
  await screen.findByText('PESQUISAR PROTOCOLOS');

  await press('PESQUISAR PROTOCOLOS');
  await type('Protocolo', CONCLUDED);
  await choose('Data de ínicio');
  await choose('Tipo de protocolo', 'OUVIDORIA');
  await choose('Motivo', 'Cobrança');
  await choose('Categoria', 'Valor do boleto');
  await choose('Motivo', 'Atendimento');
  await press('Pesquisar');
  await screen.findByText('Tipo de protocolo: OUVIDORIA');
  await screen.findByText(/^Realizado: \d\d\/\d\d\/\d{4}$/);
  expect(screen.queryByText(/^(Até|Categoria)/)).toBeNull();
  await press(/Marina/i);
  await press(/Rui Prado/i);
  await waitFor(() =>
    expect(lastLoad()).toEqual({
      beneficiario: '01000000000678905',
      protocolo: CONCLUDED,
      dataInicio: expect.stringMatching(/^\d{8}$/),
      tipoProtocolo: '2',
      motivo: '5',
    }),
  );

  await press('limpar');
  await screen.findByText('Protocolo: 31020240201');
  expect(lastLoad()).toEqual({ beneficiario: '01000000000678905' });
});

it('searches by number when the reasons can’t be loaded, which can be tried again', async () => {
  backend.answer({ method: 'GET', path: `${P}/filtros`, status: 500 });
  await openList();
  await press('PESQUISAR PROTOCOLOS');
  await isAt('Suporte');
  await back();
  await type('Protocolo', '7');
  await press('Tentar novamente');
  await choose('Motivo', 'Sugestão');
  await press('Pesquisar');
  await waitFor(() => expect(lastLoad()).toMatchObject({ protocolo: '7', motivo: '7' }));
});

describe('the details', () => {
  const SENT = 'Esse protocolo SAC já foi submetido a Ouvidoria';
  const OFFER = 'Encaminhar protocolo para ouvidoria';

  it.each([
    ['0107', ['Atendimento > Demora', 'Conclusão', OFFER], [SENT, 'Resumo']],
    ['0106', ['Resumo', '(11) 98765-4321', 'Retorno por:'], [OFFER, 'Conclusão']],
    ['0105', ['Resumo', 'Retorno por:'], ['Telefone:', OFFER]],
    ['0104', ['Resumo', 'Sugestão', 'Pendente'], [OFFER, 'Conclusão']],
    ['0103', ['Conclusão', SENT], [OFFER]],
    ['0102', ['Resumo', 'Cancelado'], [OFFER, 'Conclusão']],
    ['0101', ['Conclusão'], [SENT, OFFER]],
  ])('of %s show %j, and not %j', async (number, shown, hidden) => {
    await openList();
    await press(new RegExp(`3102024${number}`));
    await isAt('DetalhesProtocolo');
    for (const line of shown) await screen.findByText(line);
    for (const line of hidden) expect(screen.queryByText(line)).toBeNull();
  });

  it('name nobody where the back end does not', async () => {
    const body = [{ protocolo: CONCLUDED, status: 'CONCLUIDO', beneficiario: null }];
    backend.answer({ method: 'GET', path: P, body, times: 2 });
    await openList();
    await press(new RegExp(CONCLUDED));
    await screen.findByText('Conclusão');
    expect(screen.queryByText(/^Protocolo de/)).toBeNull();
  });

  it('stay those of the protocol that was opened, though another one has its number', async () => {
    const twin = { protocolo: CONCLUDED, status: 'CONCLUIDO' };
    const body = ['Primeiro', 'Segundo'].map((motivo) => ({ ...twin, motivo }));
    backend.answer({ method: 'GET', path: P, body, times: 2 });
    await openList();
    await press(/Segundo/);
    await away(2 * HOUR);
    await waitFor(() => expect(lastLoad()).toMatchObject({ protocolo: CONCLUDED }));
    await screen.findByText('Segundo');
    expect(screen.queryByText('Primeiro')).toBeNull();
  });

  it('offer nothing to members without the right', async () => {
    backend.change(MARINA, { authorities: ['ben_consulta_protocolos'] });
    await openList();
    await press(new RegExp(CONCLUDED));
    await screen.findByText('Conclusão');
    expect(screen.queryByText(OFFER)).toBeNull();
  });
});

async function openForm() {
  await openList();
  await press(new RegExp(CONCLUDED));
  await press('Encaminhar protocolo para ouvidoria');
  await press('CONTINUAR');
  await press('WhatsApp');
  await type('Complemento do assunto', 'Ninguém me ligou.');
}

async function photograph(count: number) {
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await waitFor(() => expect(screen.getAllByLabelText(/^Remover/)).toHaveLength(count));
}

const WORDS = { tipoRetorno: 'TELEFONE', complemento: 'Ninguém me ligou.' };
const photo = (place: number) => ({
  to: 'anexar-foto',
  body: [{ name: 'foto', file: expect.stringMatching(`foto_${place}`) }],
});

describe('the way to the ombudsman', () => {
  it('sends each photo once over a line that drops, and leads to a list that knows of it', async () => {
    await openForm();
    for (const count of [1, 2, 3]) await photograph(count);
    await press('ADICIONAR FOTO');
    expect(toasts()).toEqual(['Limite máximo de 3 imagens.']);

    const path = `${P}/{protocolo}/anexar-foto`;
    backend.answer({ method: 'POST', path, delay: 1 });
    backend.answer({ method: 'POST', path, status: 500 });
    await press('ENVIAR');
    await isAt('Suporte');
    await back();
    await screen.findByText(/Já recebemos 1 anexo/);
    // Other words go with the photos that are there.
    await type('Complemento do assunto', 'Ainda espero.');
    await press('ENVIAR');
    await screen.findByText('Sua solicitação foi registrada com sucesso!');
    expect(sent()).toMatchObject([
      ...[photo(0), photo(1), photo(1), photo(2)],
      { to: CONCLUDED, body: { ...WORDS, complemento: 'Ainda espero.' } },
    ]);

    await press('Ok');
    await isAt('Protocolos');
    await press(new RegExp(CONCLUDED));
    await screen.findByText('Esse protocolo SAC já foi submetido a Ouvidoria');
  });

  it.each([
    [{ retorno: 'A Ouvidoria responde em 5 dias.' }, 'Encaminhado para Ouvidoria'],
    [{}, 'Sua solicitação foi registrada com sucesso!'],
  ])('without photos needs one request; told %j it says "%s"', async (body, title) => {
    backend.answer({ method: 'POST', path: `${P}/{protocolo}`, body });
    await openForm();
    await press('ENVIAR');
    await screen.findByText(title);
    expect(sent()).toEqual([{ to: CONCLUDED, body: WORDS }]);
  });

  it('takes an empty answer for a failure, and keeps what was entered', async () => {
    backend.answer({ method: 'POST', path: `${P}/{protocolo}`, status: 204 });
    await openForm();
    await press('ENVIAR');
    await isAt('Suporte');
    await back();
    await screen.findByDisplayValue('Ninguém me ligou.');
    expect(currentRoute().name).toBe('EnviarProtocoloOuvidoria');
    await press('Voltar');
    // It may have arrived all the same.
    const question = await screen.findByText(/será perdido/);
    expect(question).not.toHaveTextContent(/não foi enviado/);
    await press('Sim, sair');
    await isAt('DetalhesProtocolo');
  });

  it.each([/anexar-foto$/, /manifestacoes\/\d+$/])(
    'tells what was sent as sent when the answer of %s is lost',
    async (address) => {
      await openForm();
      await photograph(1);
      loseAnswer(address);
      await press('ENVIAR');
      await screen.findByText('Sua solicitação foi registrada com sucesso!');
      expect(sent()).toMatchObject([photo(0), { to: CONCLUDED, body: WORDS }]);
    },
  );
});

takesNulls('protocols, their details and search', {
  needs: ['cartoes', 'cartao', 'protocolo', 'status'],
  async go() {
    await openList();
    await see(new RegExp(CONCLUDED));
    await press(new RegExp(CONCLUDED));
    await see('Conclusão');
    await press('Voltar');
    await press(/31020240106/);
    await see('Resumo');
    await press('Voltar');
    await press('PESQUISAR PROTOCOLOS');
    await see('Data final');
  },
});
