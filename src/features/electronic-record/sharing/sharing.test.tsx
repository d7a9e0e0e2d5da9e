import { HOUR } from '@/core/util/durations';
import { clock, hearTime } from '@/platform/clock';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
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
import { expiracaoEm, horaDoFim } from './expiracao';

const DOCTORS = '/res/app/v1/autorizador-medico';

const refusal = { errorCode: 'RES-9', errorMessage: 'O registro está em manutenção.' };

const sent = (path: string) =>
  backend.log
    .filter((request) => request.path === `${DOCTORS}/${path}`)
    .map(({ body }) => body as Record<string, unknown>);

const show = (code: unknown) =>
  act(async () =>
    phone.emit('camera.onCode', typeof code === 'string' ? code : JSON.stringify(code)),
  );

const at = (name: string) =>
  renderApp('Res', { as: 'caio', params: { screen: name, initial: false } });

const lists = (...medicos: object[]) =>
  backend.answer({ method: 'POST', path: `${DOCTORS}/consultar`, body: medicos });

// São Paulo's afternoon: 17:05:09 in Greenwich.
beforeEach(() => {
  phone.clock.set(new Date(2026, 2, 12, 14, 5, 9));
  backend.reset();
});

it('tells until when each doctor reads the record, and turns as the time runs out', async () => {
  const medico = { idMedico: 1, nomeMedico: 'Dr. Rui', dataAtualizacao: '2026-03-12T17:00:00Z' };
  lists(
    { ...medico, dataExpiracao: '2026-03-12T16:00:00Z' },
    { ...medico, nomeMedico: 'Dra. Lia', dataExpiracao: '2026-03-12T14:00:00Z' },
    { idMedico: 2, nomeMedico: 'Dr. Sem Fim', dataExpiracao: null },
  );
  await at('ResCompartilhamentoMedico');
  await screen.findByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 16:00');
  expect(screen.getAllByText('Utilizado em 12/03/2026')).toHaveLength(2);
  expect(screen.getByText('COMPARTILHADO POR 0 HORA')).toBeVisible();

  await advance(2 * 3_600_000);
  expect(await screen.findByText('COMPARTILHADO POR 2 HORAS')).toBeVisible();
  expect(screen.getAllByText('Expirado')).toHaveLength(2);
  expect(screen.getByText('COMPARTILHAMENTO ATIVO')).toBeVisible();
  expect(screen.getAllByText('Encerrar compartilhamento')).toHaveLength(1);
});

it("counts an access by the back end's time where the phone's clock is slow", async () => {
  const medico = { nomeMedico: 'Dr. Rui', dataExpiracao: '2026-03-12T16:00:00Z' };
  lists(medico);
  await at('ResCompartilhamentoMedico');
  await screen.findByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 16:00');
  hearTime(clock.now() + HOUR);
  expect(expiracaoEm(1)).toMatch(/^2026-03-12T16:05/);
  expect(horaDoFim(medico)).toBe('15:00');
  await advance(HOUR);
  await screen.findByText('Expirado');
});

it('says that the doctors are not known, instead of that there are none', async () => {
  backend.answer({ method: 'POST', path: `${DOCTORS}/consultar`, status: 422, body: refusal });
  await at('ResCompartilhamentoMedico');
  await isAt('Suporte');
  await back();
  await screen.findByText('Falha ao buscar médicos');
  await press('Tentar novamente');
  await screen.findByText('Sem compartilhamentos');
});

it('shares by the QR code of a doctor, and of nobody else', async () => {
  await at('ResCompartilhamentoMedicoQrCode');
  await screen.findByText(/^Posicione a marcação/);
  // The camera begins once the screen has come to rest.
  await advance(1000);
  for (const junk of [
    'lixo',
    123,
    null,
    [],
    { codMedico: 123 },
    { codMedico: '', nomeMedico: 'Rui' },
  ])
    await show(junk);
  expect(currentRoute().name).toBe('ResCompartilhamentoMedicoQrCode');

  const medico = { codMedico: 123, nomeMedico: 'Dr. Rui' };
  await show({ ...medico, clinica: 'Sul' });
  await waitFor(() => expect(currentRoute().params).toEqual(medico));
  await press('Diminuir as horas');
  await press('Aumentar as horas');
  await press('Compartilhar');
  await isAt('ResCompartilhamentoMedico');
  expect(toasts()).toEqual(['Compartilhado']);
  expect(sent('autorizar')).toEqual([
    {
      idMedico: 123,
      idPessoa: null,
      nomeMedico: 'Dr. Rui',
      dataExpiracao: expect.stringMatching(/^2026-03-12T16:05:\d\d-0003$/),
    },
  ]);
  await screen.findByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 16:05');
});

it('shares by a token, with what the back end says of its doctor', async () => {
  await at('ResCompartilhamentoMedicoTokenAutorizador');
  for (let hour = 0; hour < 9; hour++) await press('Aumentar as horas');
  expect(screen.getByText('08:00')).toBeVisible();
  await type('Insira o token', '012345');
  await press('Compartilhar');
  await waitFor(() =>
    expect(toasts()).toEqual(['Token inválido ou expirado.', 'Erro ao compartilhar token']),
  );
  expect(sent('autorizar')).toEqual([]);

  await type('Insira o token', '123456');
  await press('Compartilhar');
  await isAt('ResCompartilhamentoMedico');
  expect(sent('validar-token-medico').at(-1)).toEqual({
    authorizationCode: '123456',
    dataExpiracao: expect.stringMatching(/^2026-03-12T22:05:\d\d-0003$/),
  });
  expect(sent('autorizar')).toEqual([
    {
      idMedico: 7001,
      idPessoa: 9001,
      nomeMedico: 'Dra. Helena Prates',
      dataExpiracao: expect.stringMatching(/^2026-03-12T22:05:\d\dZ$/),
    },
  ]);
});

it('shares for the chosen hours where the back end names the doctor alone', async () => {
  await at('ResCompartilhamentoMedicoTokenAutorizador');
  await press('Aumentar as horas');
  await type('Insira o token', '123457');
  await press('Compartilhar');
  await screen.findByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 16:05');
});

it('takes nobody to the support page who has left before the doctor was found', async () => {
  await at('ResCompartilhamentoMedicoTokenAutorizador');
  await type('Insira o token', '123456');
  const release = holdAnswers(/validar-token-medico$/);
  backend.answer({ method: 'POST', path: `${DOCTORS}/autorizar`, status: 422, body: refusal });
  await press('Compartilhar');
  await back();
  await release();
  await waitFor(() => expect(sent('autorizar')).toHaveLength(1));
  await waitFor(() => expect(toasts()).not.toEqual([]));
  expect(currentRoute().name).not.toBe('Suporte');
});

it.each([false, true])('ends an access once, answer lost: %s', async (isLost) => {
  await renderApp('Res', {
    as: 'marina',
    params: { screen: 'ResCompartilhamentoMedico', initial: false },
  });
  await press(/^Encerrar compartilhamento com/);
  if (isLost) loseAnswer(/desautorizar$/);
  await press('Encerrar');
  await waitFor(() => expect(toasts()).toEqual(['Compartilhamento encerrado']));
  await waitFor(() => expect(screen.queryByText(/^COMPARTILHAMENTO ATIVO/)).toBeNull());
  expect(sent('desautorizar')).toHaveLength(1);
});

it.each(['2026-03-12T16:00:00Z', Date.UTC(2026, 2, 12, 16)])(
  'asks no more about an access until %s that was ended on another phone',
  async (end) => {
    lists({ idMedico: 1, nomeMedico: 'Dr. Rui', dataExpiracao: end });
    await at('ResCompartilhamentoMedico');
    await press(/^Encerrar compartilhamento com/);
    backend.answer({ method: 'POST', path: `${DOCTORS}/desautorizar`, status: 422, body: refusal });
    lists();
    await press('Encerrar');
    await isAt('Suporte');
    await back();
    await screen.findByText('Sem compartilhamentos');
    await waitFor(() => expect(screen.queryByText('Encerrar')).toBeNull());
  },
);

it('shares once where the answer is lost', async () => {
  await at('ResCompartilhamentoMedicoTokenAutorizador');
  await type('Insira o token', '123456');
  loseAnswer(/autorizador-medico\/autorizar$/);
  await press('Compartilhar');
  await isAt('ResCompartilhamentoMedico');
  expect(sent('autorizar')).toHaveLength(1);
});

it('no longer says that nobody reads the record once somebody does', async () => {
  await at('ResCompartilhamentoMedico');
  await screen.findByText('Sem compartilhamentos');
  await press('TOKEN');
  await type('Insira o token', '123456');
  const release = holdAnswers(/consultar$/);
  await press('Compartilhar');
  await isAt('ResCompartilhamentoMedico');
  expect(screen.queryByText('Sem compartilhamentos')).toBeNull();
  await release();
  await screen.findByText(/^COMPARTILHAMENTO ATIVO/);
});

it('shows whoever got access while an older list is still coming', async () => {
  const release = holdAnswers(/consultar$/, 1);
  await at('ResCompartilhamentoMedico');
  await press('TOKEN');
  await type('Insira o token', '123456');
  await press('Compartilhar');
  await screen.findByText(/^COMPARTILHAMENTO ATIVO/);
  await release();
  expect(screen.getByText(/^COMPARTILHAMENTO ATIVO/)).toBeVisible();
});
