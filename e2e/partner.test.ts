/*
 * Serves a made-up partner page that posts three addresses to its parent window, and checks that
 * the https one alone ends up in a new browser tab. It then posts another https address from the
 * app's own window and checks that the phone's count of `links.open` calls stays as it was.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const PAGE = `<script>
  for (const address of ['javascript:alert(1)', 'intent://x', 'https://parceiro.example/boleto'])
    parent.postMessage(address, '*');
</script>`;

journey(
  'a partner’s page has web addresses opened, and nobody else is listened to',
  async ({ page, phone, press, type }) => {
    const browser = page.context();
    await browser.route('https://parceiro.example/**', (route) =>
      route.fulfill({ contentType: 'text/html', body: PAGE }),
    );
    await press('O que você procura?');
    await type('Pesquisar', 'parceiro');
    const opening = browser.waitForEvent('page');
    await press('Portal Parceiro');
    await (await opening).waitForURL('https://parceiro.example/boleto');
    assert.equal(browser.pages().length, 2);

    const asked = () => phone((phone) => phone.calls('links.open').length);
    const before = await asked();
    // The listener is in place before the post, so the count below is read after the message has
    // been delivered.
    await page.evaluate(
      () =>
        new Promise((heard) => {
          addEventListener('message', () => heard(true));
          postMessage('https://parceiro.example/outro', '*');
        }),
    );
    assert.equal(await asked(), before);
  },
  { as: 'marina' },
);
