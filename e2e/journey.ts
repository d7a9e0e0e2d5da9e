import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { after, before, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import type { Control } from '../backend/control';
import { seedPeople } from '../backend/server';
import { launchBrowser, PHONE } from '../scripts/browser';
import { buildWeb, WEB_FOLDER } from '../scripts/build';
import { ROOT } from '../scripts/run';
import { type AppServer, builtApp, liveApp, serve } from '../scripts/server';
import type { Phone } from '../src/platform/phone';
import { type Name, named } from '../src/testing/named';

const CONTROLS = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem'] as const;

/** Milliseconds that a phone leaves an app to save its state. */
const TO_SAVE = 300;

/** What a journey has in hand: the member's hands and eyes, their phone, and the back end. */
export class Journey {
  constructor(
    /** The page itself, for what the words below do not say. */
    readonly page: Page,
    /** Scripted answers, the log of requests, members' records. */
    readonly backend: Control,
  ) {}

  /** What bears that text or name; of several, the one on the screen opened last. */
  find(name: Name) {
    const text = this.page.getByText(named(name));
    return text
      .or(this.page.getByLabel(named(name)))
      .filter({ visible: true })
      .last();
  }

  sees = (name: Name) => this.find(name).waitFor();
  seesNo = (name: Name) => this.find(name).waitFor({ state: 'detached' });

  /** Presses the control of that name, or else the text. */
  press = async (name: Name) => {
    const controls = CONTROLS.map((role) => this.page.getByRole(role, { name: named(name) }));
    const control = controls
      .reduce((all, each) => all.or(each))
      .filter({ visible: true })
      .last();
    await control.or(this.find(name)).first().waitFor();
    await ((await control.count()) ? control : this.find(name)).tap();
  };

  /** Writes into the field of that label or placeholder. */
  type = async (field: Name, text: string) => {
    const { page } = this;
    const labelled = page.getByLabel(named(field)).or(page.getByPlaceholder(named(field)));
    const input = page.locator('input, textarea').and(labelled);
    await input.filter({ visible: true }).last().fill(text);
  };

  /** Runs on the simulated phone: `phone((phone) => phone.emit('appEvents.onBack'))`. */
  phone = <T>(run: (phone: Phone) => T): Promise<Awaited<T>> =>
    this.page.evaluate(`(${run})(window.phone)`);

  /** Closes the app, which a phone sends to the background first, and opens it again later. */
  reopen = async (meanwhile = () => {}) => {
    await this.phone((phone) => phone.emit('appEvents.onState', 'background'));
    await this.page.waitForTimeout(TO_SAVE);
    const address = this.page.url();
    await this.page.goto('about:blank');
    meanwhile();
    await this.page.goto(address);
  };

  /** Signs in as a seed person, by the first part of their e-mail address. */
  signIn = async (name: string) => {
    const person = seedPeople.find(({ login }) => login.startsWith(`${name}@`));
    assert(person, `Nobody signs in as ${name}`);
    await this.press('Entrar');
    await this.type('Seu e-mail ou CPF', person.login);
    await this.type('Sua senha', person.password);
    await this.press('Entrar');
  };
}

interface Options {
  /** Who is signed in when the journey begins. */
  as?: string;
  /** Where the app opens. */
  path?: string;
  /** Prepares the phone before the app starts. It runs in the page and sees nothing of the test. */
  phone?: (phone: Phone) => void;
}

const TIMEOUT = 30_000;

let browser: Browser | undefined;
let server: AppServer | undefined;

/** Port of a running bundler, one more than that of `npm run dev`: then nothing is built. */
const { BUNDLER } = process.env;

before(() => (BUNDLER ? undefined : buildWeb()));

after(async () => {
  await browser?.close();
  await server?.close();
});

/** One road through the built app in a real browser, on a fresh phone and a fresh back end. */
export function journey(
  title: string,
  run: (journey: Journey) => Promise<void>,
  { as, path: start = '/', phone }: Options = {},
) {
  test(title, async () => {
    server ??= await serve(BUNDLER ? liveApp(Number(BUNDLER)) : builtApp(WEB_FOLDER));
    browser ??= await launchBrowser();
    server.backend.control.reset();

    const context = await browser.newContext({ ...PHONE, baseURL: server.address });
    const page = await context.newPage();
    page.setDefaultTimeout(TIMEOUT);
    const faults: Error[] = [];
    page.on('pageerror', (error) => faults.push(error));
    // The compiler of the tests marks functions with this; the page does not know it.
    await page.addInitScript('globalThis.__name = (value) => value');
    if (phone) await page.addInitScript(`globalThis.phoneScript = ${phone}`);

    const member = new Journey(page, server.backend.control);
    try {
      await page.goto(start);
      if (as) await member.signIn(as);
      await run(member);
      assert.deepEqual(faults, []);
    } catch (error) {
      await keepPicture(page, title);
      throw error;
    } finally {
      await context.close();
    }
  });
}

async function keepPicture(page: Page, title: string) {
  const folder = path.join(ROOT, 'dist/failed-journeys');
  mkdirSync(folder, { recursive: true });
  await page.screenshot({ path: path.join(folder, `${title.replace(/\W+/g, '-')}.png`) });
}
