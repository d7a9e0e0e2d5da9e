import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a pressure is measured by the connected monitor, a weight and a pulse entered by hand',
  async ({ page, press, sees, seesNo, type, phone, backend }) => {
    await sees('Olá Marina');
    await phone((phone) => {
      phone.devices.appear({ sdk: 'HC205', name: 'Medidor A', address: '01' });
      phone.open('Dispositivos');
    });
    await press(/^Conectar/);
    await press('Usuário 1');
    await press('iniciar medição');
    await sees('Via Medidor A');
    await press('Em repouso');
    await type('Observações', 'Sentada');
    await phone((phone) =>
      phone.devices.send('BLOOD_PRESSURE_DATA', { systolic: 127, diastolic: 81, timestamp: 0 }),
    );
    await press('salvar');
    await sees('Medição adicionada com sucesso!');

    await phone((phone) => {
      const params = { atribute: 'peso', isNew: true };
      phone.open('Medicoes', { screen: 'Medicao', params });
    });
    await sees('Peso');
    await page.getByRole('slider').press('ArrowRight');
    // The next one must be about the weight.
    await seesNo('Medição adicionada com sucesso!');
    await press('salvar');
    await sees('Medição adicionada com sucesso!');

    await phone((phone) => {
      const params = { atribute: 'frequencia_cardiaca', isNew: true };
      phone.open('Medicoes', { screen: 'Medicao', params });
    });
    await type('Valor frequência cardíaca', '72');
    // Counted once more.
    await type('Valor frequência cardíaca', '75');
    await seesNo('Medição adicionada com sucesso!');
    await press('salvar');
    await sees('Medição adicionada com sucesso!');

    const saved = backend.log.filter(
      ({ method, path }) => method === 'POST' && path.endsWith('/timeline'),
    );
    assert.deepEqual(
      saved.map(({ body }) => (body as { valor: unknown }).valor),
      [[127, 81], 75.1, '75'],
    );
  },
  { as: 'marina' },
);
