import assert from 'node:assert/strict';
import { timelineOf } from '../backend/seeds/timeline';
import { journey } from './journey';
import type { Journey } from './member';

async function connectWatch({ press, sees, phone }: Journey) {
  await sees('Olá João');
  await phone((phone) => {
    phone.devices.appear({ sdk: 'M1', name: 'Marte', address: '01' });
    phone.open('Medicoes');
  });
  await press('Conectar relógio Marte');
  await press('entendi');
}

journey(
  'what a watch has counted arrives from the measurements, once, and can be deleted',
  async (member) => {
    const { press, sees, seesNo, backend } = member;
    await connectWatch(member);
    await sees('4321');

    await press(/^Registro de medidas/);
    await sees('VIA RELÓGIO');
    await press(/^Excluir Passos/);
    await press('excluir');
    await seesNo(/^Excluir Passos/);
    await press('Voltar');
    await seesNo('4321');

    const marks = backend.log.filter(({ path }) => path.endsWith('multilaser-smartwatch/agora'));
    assert.equal(marks.length, 1);
  },
  { as: 'joao' },
);

const NIGHT = { method: 'POST', path: '/zelora/app/v3/multilaser/sono' };

journey(
  'a sync that a bad line and a closed app cut short ends up with each night once',
  async (member) => {
    const { backend, page, reopen } = member;
    const waitForSent = async (end: string, count = 1) => {
      const sent = () => backend.log.filter(({ path }) => path.endsWith(end)).length;
      for (let look = 0; look < 400 && sent() < count; look++) await page.waitForTimeout(50);
    };

    backend.answer({ ...NIGHT, delay: 1 });
    backend.answer({ ...NIGHT, drop: true });
    backend.answer({ ...NIGHT, delay: 5000 });
    await connectWatch(member);
    await waitForSent('multilaser/sono', 3);
    await reopen();
    await connectWatch(member);
    await waitForSent('smartwatch/agora');

    const joao = backend.world.member(502);
    assert(joao);
    const nights = backend.world
      .own(joao, timelineOf)
      .filter(({ atributo }) => atributo === 'sono');
    // Ten days back, with the night before them.
    assert.equal(nights.length, 12);
  },
  { as: 'joao' },
);
