import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'what a watch has counted arrives from the measurements, once, and can be deleted',
  async ({ press, sees, seesNo, phone, backend }) => {
    await sees('Olá João');
    await phone((phone) => {
      phone.devices.appear({ sdk: 'M1', name: 'Marte', address: '01' });
      phone.open('Medicoes');
    });
    await press('Conectar relógio Marte');
    await press('entendi');
    await sees('4321');

    await press(/^Registro de medidas/);
    await sees('VIA RELÓGIO');
    await press('Excluir Passos');
    await press('excluir');
    await seesNo('Excluir Passos');
    await press('Voltar');
    await seesNo('4321');

    const marks = backend.log.filter(({ path }) => path.endsWith('multilaser-smartwatch/agora'));
    assert.equal(marks.length, 1);
  },
  { as: 'joao' },
);
