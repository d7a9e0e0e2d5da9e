import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { launchBrowser, PHONE } from '../scripts/browser';
import { type AppServer, serve } from '../scripts/server';
import type { Phone } from '../src/platform/phone';
import { Journey } from './member';
import { appUnderTest, newPage, pictureOf } from './stage';

interface Options {
  /** Who is signed in when the journey begins. */
  as?: string;
  /** Where the app opens. */
  path?: string;
  /** Prepares the phone before the app starts. It runs in the page and sees nothing of the test. */
  phone?: (phone: Phone) => void;
  /** The guided tour stays open after a sign-in. Otherwise it is skipped at once. */
  tour?: boolean;
}

/** The question for a review would come before the next press of a slow member. */
const NO_REVIEW = {
  method: 'GET',
  path: '/singular/app/v1/feedback/BENEFICIARIO/{funcionalidade}',
  times: Number.POSITIVE_INFINITY,
  body: { ok: false },
};

let browser: Browser;
let server: AppServer;

before(async () => {
  server = await serve(await appUnderTest());
  browser = await launchBrowser();
});

after(async () => {
  await browser?.close();
  await server?.close();
});

/** One road through the built app in a real browser, on a fresh phone and a fresh back end. */
export function journey(
  title: string,
  run: (journey: Journey) => Promise<void>,
  { as, path = '/', phone, tour }: Options = {},
) {
  test(title, async () => {
    const { control } = server.backend;
    control.reset();
    control.answer(NO_REVIEW);
    const context = await browser.newContext({ ...PHONE, baseURL: server.address });
    const { page, errors, underWay } = await newPage(context, { tour });
    if (phone) await page.addInitScript(`globalThis.phoneScript = ${phone}`);

    const member = new Journey(page, control);
    try {
      await page.goto(path);
      if (as) await member.signIn(as);
      await run(member);
      assert.deepEqual(errors, []);
    } catch (error) {
      for (const request of underWay) {
        console.error(`${title}: no answer came to ${request.method()} ${request.url()}`);
      }
      await page.screenshot({ path: pictureOf('failed-journeys', title) });
      throw error;
    } finally {
      await context.close();
    }
  });
}
