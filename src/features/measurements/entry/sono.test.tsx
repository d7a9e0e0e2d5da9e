import { HOUR } from '@/core/util/durations';
import type { RegistroTimeline } from '@/features/timeline';
import {
  away,
  backend,
  choose,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
} from '@/testing';
import { MedicaoFormSono } from './MedicaoFormSono';

beforeEach(() => phone.clock.set(new Date('2026-05-02T22:30:00-03:00')));

const changes = () =>
  backend.log.filter(({ method, path }) => method !== 'GET' && path.includes('/zelora/'));

const night = (minutes: number, bed: string): RegistroTimeline => ({
  id: 9002,
  atributo: 'sono',
  valor: minutes,
  // Bed time stands the evening before, where it is another day in UTC already.
  camposAtributo: { dataInicio: bed, dataFim: '2026-05-02T09:30:00', intervalos: [] },
});

const open = (record?: RegistroTimeline) =>
  renderApp(<MedicaoFormSono />, { as: 'marina', params: { record } });

it('takes a night whose hours exist and have passed', async () => {
  await open();
  await press('salvar');
  expect(screen.getAllByText('Data é obrigatória')).toHaveLength(2);
  expect(screen.getAllByText('Hora é obrigatória')).toHaveLength(2);

  await choose('Foi para a cama');
  await choose('Acordou');
  for (const [hour, message] of [
    ['930', 'Formato de hora inválido'],
    ['2400', 'Tempo não pode exceder 24:00'],
    ['2231', 'Data não pode ser futura.'],
  ] as const) {
    await type('Acordou, horário', hour);
    expect(await screen.findByText(message)).toBeOnTheScreen();
  }
  await type('Foi para a cama, horário', '0931');
  await type('Acordou, horário', '0930');
  await press('salvar');
  expect(toasts()[0]).toMatch(/^A data de término do sono não pode ser anterior/);
  expect(changes()).toEqual([]);

  await type('Foi para a cama, horário', '0130');
  await press('salvar');
  await isAt('Before');
  expect(toasts()).toEqual(['Sono adicionado com sucesso']);
  expect(changes().map(({ body }) => body)).toEqual([
    {
      atributo: 'sono',
      data: '2026-05-02T12:30:00.000Z',
      valor: 480,
      camposAtributo: {
        dataInicio: '2026-05-02T04:30:00.000Z',
        dataFim: '2026-05-02T12:30:00.000Z',
      },
    },
  ]);
});

it('asks before it saves more than twelve hours', async () => {
  await open(night(721, '2026-05-01T21:29:00'));
  await press('salvar');
  await press('Não');
  expect(changes()).toEqual([]);
  await press('salvar');
  await press('Sim');
  await isAt('Before');
  expect(changes()).toMatchObject([{ method: 'PUT', body: { id: 9002, valor: 721 } }]);
});

it('saves twelve hours at once', async () => {
  await open(night(720, '2026-05-01T21:30:00Z'));
  await press('salvar');
  await isAt('Before');
  expect(changes()).toMatchObject([{ body: { valor: 720 } }]);
});

it('changes one end of a night over what another phone has saved of the other', async () => {
  await open(night(480, '2026-05-02T01:30:00'));
  await type('Acordou, horário', '0700');
  const list = [night(420, '2026-05-02T02:30:00')];
  backend.answer({ method: 'GET', path: '/zelora/app/v3/timeline', body: { list } });
  await away(HOUR);
  await screen.findByDisplayValue('23:30');
  await press('salvar');
  await isAt('Before');
  expect(changes().at(-1)).toMatchObject({ method: 'PUT', body: { valor: 450 } });
});
