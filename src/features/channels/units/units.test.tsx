import {
  back,
  backend,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { UnidadeAtendimento } from './UnidadeAtendimento';
import { UnidadeLaboratorio } from './UnidadeLaboratorio';

const MARINA = 501;
const UNITS =
  '/singular/app/v2/singulares/unidadeAtendimento/codigoSingular/{codigo}/publico/Beneficiario';
const NONE = 'Não foram encontradas unidades perto de você';
const AWAY = 'Região diferente da sua Corvia de origem';
const VITORIA = { latitude: -20.3155, longitude: -40.3128 };

const openUnits = (as = 'marina') =>
  renderApp(<UnidadeAtendimento />, {
    as,
    routes: ['Suporte', 'UnidadeView', 'TelefonesContato'],
  });
const asked = (part: string) =>
  backend.log.filter(({ path }) => path.includes(part)).map(({ path, query }) => ({ path, query }));

const answer = (...body: object[]) => backend.answer({ method: 'GET', path: UNITS, body });
const unit = (nome: string, more?: object) => ({
  nome,
  endereco: 'RUA A, 100',
  coordenadas: '-20.3466,-40.3128',
  codSingular: '0100',
  ...more,
});

it('shows the own units, and those of others in their tab, until the member comes back', async () => {
  await openUnits();
  await screen.findByText(/^Rua Sete De Setembro, 100 .* - 2,67.km$/);
  // It names no cooperative.
  await see('Unidade Vila Velha');
  await press('mais próximas');
  await press('Corvia Serrana - Unidade Cariacica');
  await isAt('UnidadeView');
  expect(screen.queryByText('Unidade Centro')).toBeNull();
  await back();
  await see('Unidade Centro');
  await waitFor(() => expect(asked('unidadeAtendimento')).toHaveLength(2));
});

it('measures from where the member is, and dials and leads from the row', async () => {
  answer(
    unit('UM'),
    unit('DOIS', { coordenadas: '-20.3155,-40.3128', telefone1: '(27) 3333-4444' }),
    unit('LONGE', { coordenadas: '-3.1,-60.0', endereco: 'RUA B, 7' }),
  );
  await openUnits();
  await screen.findByText(/^Rua A, 100 - 3,46.km$/);
  await screen.findByText(/^Rua B, 7 - \d{4},\d\d.km$/);
  await screen.findByText('Rua A, 100');
  await press('Ligar: (27) 3333-4444');
  await press('Abrir no mapa: Rua A, 100');
  await waitFor(() =>
    expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([
      'tel:02733334444',
      'geo:-20.3155,-40.3128?q=RUA%20A%2C%20100%20',
    ]),
  );
});

it.each([
  ['served, with units of others', [{ nome: 'Vitória   ', uf: 'ES' }], '0901', false],
  ['of that name in another state', [{ nome: 'Vitória', uf: 'PR' }], '0100', true],
  ['not served by who serves none', [], '0100', true],
  ['unknown, with units of others', null, '0901', true],
  ['unknown, with own units alone', null, '0100', false],
])('tells who is away from home: a city %s', async (_city, cidades, codSingular, isAway) => {
  backend.change(MARINA, { record: { singular: { codigo: '0100', cidades: cidades as never } } });
  answer(unit('UM'), unit('DOIS', { codSingular }));
  await openUnits();
  await see('Um');
  if (!isAway) return expect(screen.queryByText(AWAY)).toBeNull();
  await press(AWAY);
  await screen.findByText(/^Verificamos que você está em uma região diferente/);
});

it.each([
  ['State of Espírito Santo', true],
  ['エスピリトサント州', false],
])('a phone in another language that says %s knows who is away: %s', async (adminArea, isAway) => {
  const cidades = [{ nome: 'Vitória', uf: 'PR' }];
  backend.change(MARINA, { record: { singular: { codigo: '0100', cidades: cidades as never } } });
  phone.answer('geocoder.placesAt', [{ locality: 'Vitória', adminArea, position: VITORIA }]);
  answer(unit('UM'));
  await openUnits();
  await see('Um');
  expect(screen.queryByText(AWAY) !== null).toBe(isAway);
});

it('still tells who is away from home where the next place has no city', async () => {
  backend.change(MARINA, { record: { singular: { codigo: '0100', cidades: [] } } });
  answer(unit('UM'));
  answer(unit('DOIS'));
  await openUnits();
  await see(AWAY);
  phone.answer('geocoder.placesAt', [{ position: VITORIA }]);
  await press('Um');
  await back();
  await see('Dois');
  await see(AWAY);
});

it('finds the units once the phone knows where it is, and says when it does not', async () => {
  phone.set({ locationServices: false });
  await openUnits();
  await screen.findByText(NONE);
  expect(toasts()).toEqual(['Não foi possível sincronizar o seu GPS.']);
  expect(asked('unidadeAtendimento')).toEqual([]);
  phone.set({ locationServices: true, position: VITORIA });
  await press('Clique para sincronizar.');
  await see('Unidade Centro');

  phone.set({ locationServices: false });
  await press('Unidade Centro');
  await back();
  await see('Unidade Centro');
});

it('tells a failure from an empty list, and tries again', async () => {
  backend.answer({ method: 'GET', path: UNITS, status: 500 });
  answer();
  await openUnits();
  await isAt('Suporte');
  await back();
  expect(screen.queryByText(NONE)).toBeNull();
  await press('Tentar novamente');
  await press('Entre em contato conosco');
  await isAt('TelefonesContato');
});

it('the laboratories lie around the cooperative, not the phone', async () => {
  phone.set({ position: { latitude: -25.43, longitude: -49.27 } });
  await renderApp(<UnidadeLaboratorio />, { as: 'marina' });
  await see('Laboratório Central');
  expect(screen.queryByText('minhas unidades')).toBeNull();
  expect(asked('laboratorios')[0]?.query).toEqual({ lat: '-20.3155', lng: '-40.3128' });
});

it('without a place of the cooperative there are no laboratories to ask for', async () => {
  backend.change(MARINA, { record: { singular: { codigo: '0100', coordenadas: '' } } });
  await renderApp(<UnidadeLaboratorio />, { as: 'marina' });
  await screen.findByText(NONE);
  expect(asked('laboratorios')).toEqual([]);
});

it('visitors are known by their card', async () => {
  await openUnits('visitante');
  await see('Unidade Centro');
  await renderApp(<UnidadeLaboratorio />, { as: 'visitante' });
  await see('Laboratório Central');
  const CARD = '01000000005880001/publico/Beneficiario';
  expect(asked('/visitante/').map(({ path }) => path.replace(/\/$/, ''))).toEqual([
    `/singular/visitante/v1/singulares/unidadeAtendimento/${CARD}`,
    `/singular/visitante/v1/laboratorios/${CARD}`,
  ]);
});

it('the details lead to every way of reaching the unit, and can be shared', async () => {
  await renderApp('UnidadeAtendimento', { as: 'marina' });
  await press('Unidade Centro');
  await screen.findByText('UNIDADES DE ATENDIMENTO');
  for (const name of ['Ligar: (27) 3333-4444', 'Enviar: E-mail', 'Acessar: Site'])
    await press(name);
  expect(phone.calls('links.open').map(({ args }) => args[0])).toEqual([
    'tel:02733334444',
    'mailto:centro@corvia.example',
    'http://centro.corvia.example',
  ]);
  await press(/^Compartilhar/);
  expect(JSON.stringify(phone.calls('share.open')[0]?.args)).toContain(
    'UNIDADE CENTRO\\nPronto atendimento 24 horas\\n\\nRUA SETE DE SETEMBRO, 100 - CENTRO, VITÓRIA\\n\\nTelefones: \\n27 33334444\\n27 998765432 - centro@corvia.example',
  );
});

takesNulls('the units and one of them', {
  needs: ['singular', 'nome'],
  async go() {
    await renderApp('UnidadeAtendimento', { as: 'marina' });
    await see('Unidade Centro');
    await press('Unidade Centro');
    await see('UNIDADES DE ATENDIMENTO');
  },
});
