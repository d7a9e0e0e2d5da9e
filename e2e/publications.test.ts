/*
 * Opens a news item whose text tries to run a script and an image's `onload`, and checks that the
 * frame shows its style and picture while its title stays empty. It then follows the link inside
 * the frame to a stubbed site, whose own script has to run, since that script writes the words
 * 'Vagas: 8'.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const SITE = 'https://parceiro.example/';

journey(
  'a news text runs nothing of its own, and the site that it links to runs as anywhere',
  async ({ backend, page, phone, sees }) => {
    const mensagem = `
      <style>a { color: rgb(1, 2, 3) }</style>
      <img alt="Capa" src="data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='8'/>"
        onload="document.title = 'ran'">
      <a href="${SITE}">Inscreva-se</a>
      <script>document.title = 'ran'</script>`;
    const path = '/noticia/app/v1/noticias/{id}';
    backend.answer({ method: 'GET', path, body: { id: 1, titulo: 'Corrida', mensagem } });
    await page.route(SITE, (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<p><script>document.write('Vagas: 8')</script>`,
      }),
    );

    await sees('Olá Marina');
    await phone((phone) => void phone.emit('push.onOpened', { page: 'NoticiaPage', id: '1' }));
    await sees('Corrida');
    const text = page.frameLocator('iframe');
    const link = text.getByRole('link', { name: 'Inscreva-se' });
    await link.waitFor();
    const looks = await text.locator('body').evaluate((body) => ({
      title: body.ownerDocument.title,
      color: getComputedStyle(body.querySelector('a') as Element).color,
      picture: body.querySelector('img')?.naturalWidth,
    }));
    // Both the script and the `onload` would set the title to 'ran'. A natural width of 8 shows
    // that the picture did load, so its handler had the chance to run.
    assert.deepEqual(looks, { title: '', color: 'rgb(1, 2, 3)', picture: 8 });
    // Not every Chromium makes a click of a tap within a frame.
    await link.click();
    await text.getByText('Vagas: 8').waitFor();
  },
  { as: 'marina' },
);
