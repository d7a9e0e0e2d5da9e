import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a chart shows the numbers that the back end has, and the one that a thumb is on',
  async ({ page, press, sees, phone, backend }) => {
    await sees('Olá Marina');
    const pressure = { atributo: 'pressao_arterial', data: new Date().toISOString().slice(0, 19) };
    backend.answer({
      method: 'GET',
      path: '/zelora/app/v3/timeline',
      body: { list: [{ ...pressure, id: 1, valor: [137, 88] }], totalPages: 1 },
    });
    await phone((phone) => {
      const params = { atribute: 'pressao_arterial' };
      phone.open('Medicoes', { screen: 'MedicoesDashboard', params });
    });
    const chart = page.getByRole('img', { name: 'Pressão Arterial: de 137 / 88 a 137 / 88 mmHg' });
    const { width = 0 } = (await chart.boundingBox()) ?? {};
    // Near the upper dot, as a thumb would be.
    await chart.tap({ position: { x: width / 2, y: 40 } });
    await sees('valor selecionado');
    await sees(/^137 mmHg/);

    await press('Voltar');
    await sees('Olá Marina');
    await phone((phone) => phone.open('Medicoes'));
    await press(/^Freq\. cardíaca/);
    const month = page.waitForResponse((answer) => {
      const { searchParams: asked } = new URL(answer.url());
      return asked.has('dataFim') && asked.get('dataFim') !== asked.get('dataInicio');
    });
    await press('Mês');
    const { list }: { list: { valor: number }[] } = await (await month).json();
    const rates = list.map(({ valor }) => valor);
    assert.ok(rates.length);
    const [low, high] = [Math.min(...rates), Math.max(...rates)];
    await sees(`Frequência cardíaca: de ${low} a ${high}`);
    await sees((rates.reduce((sum, rate) => sum + rate, 0) / rates.length).toFixed(1));
  },
  { as: 'marina' },
);
