import type { Browser } from 'playwright-core';
import { loadBuildConfig } from '../../config/build-config';
import { PHONE } from '../../scripts/browser';
import { type App, serve } from '../../scripts/server';
import type { Phone } from '../../src/platform/phone';
import { newPage } from '../stage';
import { openEyes } from './eyes';
import { Line } from './line';

/** Every trip begins at this moment: some of what the back end keeps grows by the hour. */
const BEGINNING = Date.now();

/** Runs in the page. */
function setUpPhone(phone: Phone, ahead: number) {
  // Screens that load ahead would never let the line come to rest.
  phone.set({ savesData: true });
  // Its clock begins anew with every page, also after a night: see `sleepOver`.
  phone.clock.set(Date.now() + Number(localStorage.getItem('ahead') ?? ahead));
}

/**
 * Runs in the page. Photos weigh what a phone's do, which never are as plain as the simulated one's;
 * nobody reads what stands behind the end of a JPEG.
 */
function weighPhotos() {
  const { toBlob } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.toBlob = function (done, type, quality) {
    const rest = new Uint8Array(quality === 1 ? 1_700_000 : 300_000);
    toBlob.call(this, (photo) => done(photo && new Blob([photo, rest], { type })), type, quality);
  };
}

export type Worker = Awaited<ReturnType<typeof startWorker>>;

/** A phone and a back end that take one trip after the other, and share nothing with other workers. */
export async function startWorker(browser: Browser, app: App) {
  // The back end expects the credential that the app was built with.
  loadBuildConfig();
  const line = new Line();
  const { address } = await serve(app, 0, line);

  async function startPhone(timezoneId: string) {
    const context = await browser.newContext({
      ...PHONE,
      timezoneId,
      baseURL: address,
      deviceScaleFactor: 1,
    });
    // A new window costs as much as a trip, so this blank tab keeps one open and wipes it instead.
    const keeper = await context.newCDPSession(await context.newPage());
    return { context, keeper };
  }
  let phone = await startPhone(PHONE.timezoneId);
  const phones = new Map([[PHONE.timezoneId, phone]]);

  /** The app as it comes up on this phone, with whatever was stored there. */
  async function openPage() {
    const opened = await newPage(phone.context);
    await opened.page.addInitScript(openEyes);
    await opened.page.addInitScript(weighPhotos);
    await opened.page.addInitScript(
      `globalThis.phoneScript = (phone) => (${setUpPhone})(phone, ${line.ahead})`,
    );
    return opened;
  }

  async function startAfresh(timezoneId: string = PHONE.timezoneId) {
    phone = phones.get(timezoneId) ?? (await startPhone(timezoneId));
    phones.set(timezoneId, phone);
    await phone.keeper.send('Storage.clearDataForOrigin', { origin: address, storageTypes: 'all' });
    line.ahead = BEGINNING - Date.now();
    line.startAfresh();
    return openPage();
  }

  return { line, openPage, startAfresh };
}
