/*
 * Opens the graphs of last year's results and compares what is on the screen with the back end's
 * own answer, caught on its way. Each graph has to name its lowest and highest value, and the
 * first one, once opened, has to list its values in the answer's order.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

interface Grafico {
  descricao: string;
  unidade: string;
  dados: { data: string; valor: number }[];
}

/**
 * Values are shown with a decimal comma: 5.4 becomes `5,4`.
 */
const written = (value: number) => String(value).replace('.', ',');

journey(
  'graphs of the record show the numbers that the back end has, and each of them is listed',
  async ({ page, press, sees, phone }) => {
    await sees('Olá Marina');
    await phone((phone) => phone.open('Res'));
    await press('Gráficos');
    // Only a year that is over surely has results.
    const ano = new Date().getFullYear() - 1;
    const answered = page.waitForResponse(
      (response) =>
        response.url().endsWith('historico/grafico') &&
        response.request().postDataJSON().ano === ano,
    );
    await press(String(ano));
    const graphs: Grafico[] = await (await answered).json();
    assert.ok(graphs.length > 5);
    for (const { descricao, unidade, dados } of graphs) {
      const values = dados.map(({ valor }) => valor);
      const [low, high] = [Math.min(...values), Math.max(...values)].map(written);
      await sees(`${descricao}: de ${low} a ${high} ${unidade}`);
    }

    // The default is evaluated just when the list has no first entry, so it fails the test there
    // and otherwise leaves the fields without `undefined` in their types.
    const [{ descricao, unidade, dados } = assert.fail()] = graphs;
    await press(descricao);
    await sees(`Histórico ${descricao}`);
    const values = page.getByText(new RegExp(`^\\S+ ${unidade}$`)).filter({ visible: true });
    assert.deepEqual(
      await values.allInnerTexts(),
      dados.map(({ valor }) => `${written(valor)} ${unidade}`),
    );
  },
  { as: 'marina' },
);
