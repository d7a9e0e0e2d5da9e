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

journey(
  "a wheel turns the home's cards to the side, and scrolls the page up and down",
  async ({ page, sees }) => {
    const cards = page.getByRole('slider', { name: 'Trocar de cartão' });
    await sees('VER MINHAS FATURAS');
    const { x = 0, y = 0 } = (await cards.boundingBox()) ?? {};
    await page.mouse.move(x, y - 50);
    await page.mouse.wheel(100, 0);
    await cards.and(page.locator('[aria-valuetext="Cartão 2 de 3"]')).waitFor();

    await page.mouse.wheel(0, 100);
    await page.waitForFunction((before) => {
      const dots = document.querySelector('[aria-label="Trocar de cartão"]');
      return dots && dots.getBoundingClientRect().y < before - 50;
    }, y);
  },
  { as: 'marina' },
);
