// `npm run shot -- /kit/colors colors.png [--large] [--full]`: a picture of a page of the running
// app, `npm run dev` or `npm start`, in a phone's size; `--large` with the texts enlarged.
import { launchBrowser, PHONE } from './browser';
import { Fault, main } from './run';

main(async () => {
  const [page = '/', file = 'shot.png'] = process.argv.slice(2).filter((arg) => !/^--/.test(arg));
  const wants = (flag: string) => process.argv.includes(flag);
  const address = `http://localhost:${process.env.PORT ?? 8080}`;

  const browser = await launchBrowser();
  try {
    const tab = await browser.newPage(PHONE);
    tab.on('console', (entry) => entry.type() === 'error' && console.error(entry.text()));
    tab.on('pageerror', (error) => console.error(error));
    await tab.goto(`${address}${page}${wants('--large') ? '?large' : ''}`).catch(() => {
      throw new Fault(`Nothing answers at ${address}: run npm run dev first, or set PORT.`);
    });
    await tab.waitForLoadState('networkidle');
    await tab.locator('#root > *').first().waitFor();
    await tab.screenshot({ path: file, fullPage: wants('--full') });
  } finally {
    await browser.close();
  }
});
