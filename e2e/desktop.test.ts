import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  "the browser's way back closes one page after the other, and not the app",
  async ({ page, press, sees }) => {
    await press('Perfil');
    await press(/^Configuração de conta/);
    await sees(/^Excluir conta/);
    await page.goBack();
    await sees('Marina Souza Prado');
    await page.goBack();
    await sees('Olá Marina');
  },
  { as: 'marina' },
);

journey(
  'a mouse drags a row that goes on to the side, and presses nothing with that',
  async ({ page, sees }) => {
    const shortcut = page.getByText('Perfil de saúde', { exact: true });
    const place = async () => {
      const { x = 0, y = 0 } = (await shortcut.boundingBox()) ?? {};
      return [Math.round(x), Math.round(y)] as const;
    };
    await sees('VER MINHAS FATURAS');
    // Not where the assistant's button lies.
    await shortcut.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    const [x, y] = await place();
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.down();
    await page.mouse.move(x - 95, y + 5, { steps: 5 });
    await page.mouse.up();
    assert.deepEqual(await place(), [x - 100, y]);
    await sees('Olá Marina');
  },
  { as: 'marina' },
);
