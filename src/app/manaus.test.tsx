/** @jest-environment ./src/testing/inManaus.js */
// An hour behind the clocks by which the back end counts its days.

import { HOUR, MINUTE } from '@/core/util/durations';
import { gravaRegistroTimeline, type NovoRegistro } from '@/features/timeline';
import {
  act,
  advance,
  back,
  backend,
  choose,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  renderApp,
  screen,
  type,
} from '@/testing';

// The last evening of November, and in Brasília the first of December.
beforeEach(() => phone.clock.set(new Date('2026-11-30T23:30:00-04:00')));

/** Notes it at a time there. */
const note = (atributo: NovoRegistro['atributo'], time: string, valor: number | string) =>
  act(async () => {
    const data = new Date(`${time}:00-04:00`).toISOString();
    const noted = await gravaRegistroTimeline({ atributo, data, valor }, undefined);
    expect(noted).toMatchObject({ ok: true });
  });

it('a doctor reads the record for as long as the member has said', async () => {
  await renderApp('Res', { as: 'caio', params: { screen: 'ResCompartilhamentoMedico' } });
  await press('TOKEN');
  await type('Insira o token', '123456');
  await press('Compartilhar');
  await screen.findByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 00:30');
  await advance(HOUR - MINUTE);
  expect(screen.getByText('COMPARTILHAMENTO ATIVO ATÉ ÀS 00:30')).toBeVisible();
  await advance(2 * MINUTE);
  expect(await screen.findByText('COMPARTILHADO POR 1 HORA')).toBeVisible();
});

it('a day has what was measured up to its midnight, and nothing of the next', async () => {
  await renderApp('Perfil', { as: 'joao' });
  await note('glicemia', '2026-11-29T23:20', 80);
  await note('glicemia', '2026-11-30T23:20', 110);
  await open('Medicoes', { screen: 'MedicoesDashboard', params: { atribute: 'glicemia' } });
  await press('Dia');
  expect(await screen.findByRole('image', { name: /de 110 a 110 mg/ })).toBeVisible();
});

it('so has a month, also where little of it is shown', async () => {
  phone.clock.set(new Date('2026-12-01T23:30:00-04:00'));
  await renderApp('Perfil', { as: 'joao' });
  const noted = {
    '11-28T23:20': 171,
    '11-29T23:20': 172,
    '11-30T23:20': 173,
    '12-01T08:00': 174,
  };
  for (const [time, height] of Object.entries(noted)) {
    await note('altura', `2026-${time}`, height);
    await note('anotacoes', `2026-${time}`, `Nota ${height}`);
  }
  await open('Medicoes', { screen: 'MedicoesDashboard', params: { atribute: 'altura' } });
  await press('Mês');
  await choose('Dezembro', 'novembro');
  for (const height of ['1,71 m', '1,72 m', '1,73 m']) await screen.findByText(height);
  expect(screen.queryByText('1,74 m')).toBeNull();

  await open('HistoricoOcorrencias');
  await choose('Filtrar', 'novembro');
  for (const nota of ['Nota 171', 'Nota 172', 'Nota 173']) await screen.findByText(nota);
  expect(screen.queryByText('Nota 174')).toBeNull();
});

it('the care team answers at the time that it is', async () => {
  await renderApp('ChatMonitoramento', { as: 'marina' });
  await press('Diabetes sob controle');
  await press('Dúvidas');
  await type('Envie sua mensagem', 'Bom dia');
  await press('Enviar');
  await advance(10_000);
  await screen.findByText(/^Entendi/);
  expect(screen.queryByText('01 dezembro 2026')).toBeNull();
});

it('a booking whose answer was lost is found in a history in UTC, and no earlier one for it', async () => {
  // The back end has them by the clock of the office, in Brasília.
  const inUtc = (time: string) => new Date(time).toISOString().replace('.000Z', '+00:00');
  backend.rewrite = (answer) =>
    JSON.parse(JSON.stringify(answer), (field, value) =>
      field === 'horarioAtendimento' && value ? inUtc(value) : value,
    );
  const agendar = '/beneficiario/app/v1/agenda-online/{cartao}/agendar';
  const sent = () => backend.log.filter(({ path }) => path.endsWith('/agendar'));
  await renderApp('AgendaMedica', { as: 'marina' });
  await choose(/Marina Souza Prado/, 'Rui Prado');
  await press('Agendar consulta');
  await choose('Cidade', 'Vitória - ES');
  await choose('Especialidade', 'Dermatologia');
  await press('BUSCAR');
  await press('CLARA MENDES');
  // Rui is with her two hours after that.
  await press('Continuar');
  await press('02 dezembro 2026, 14:30');
  await press('AGENDAR');

  backend.answer({ method: 'POST', path: agendar, drop: true });
  await press('CONFIRMAR AGENDAMENTO');
  await isAt('Suporte');
  await back();

  loseAnswer(/agendar$/);
  await press('CONFIRMAR AGENDAMENTO');
  await screen.findByText('Agendamento Realizado!');
  expect(sent()).toHaveLength(2);
});
