import type { Locator, Page } from 'playwright-core';
import type { Control } from '../backend/control';
import { seedPeople } from '../backend/server';
import { Fault } from '../scripts/run';
import type { Phone } from '../src/platform/phone';
import { type Name, named } from '../src/testing/named';

const CONTROLS = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem'] as const;

const TAKE = 'Selecionar';

/** Milliseconds that a phone leaves an app to save its state. */
const TO_SAVE = 300;

/** The signal says that the member has given up. */
export type Until = { signal?: AbortSignal };

/** One thing that the member does or waits for. */
export interface Step {
  verb: string;
  name: Name;
  run(until: Until): Promise<unknown>;
}

/** The member's hands and eyes, and their phone. */
export class Member {
  constructor(
    /** The page itself, for what the words below do not say. */
    readonly page: Page,
  ) {}

  /** What bears that text or name; of several, the one on the screen opened last. */
  find(name: Name) {
    const text = this.page.getByText(named(name));
    return text
      .or(this.page.getByLabel(named(name)))
      .filter({ visible: true })
      .last();
  }

  /** Every step passes here, for those who follow a journey more closely. */
  protected async take({ run }: Step) {
    await run({});
  }

  protected step = (verb: string, name: Name, run: Step['run']) => this.take({ verb, name, run });

  sees = (name: Name) => this.step('sees', name, (until) => this.find(name).waitFor(until));

  seesNo = (name: Name) =>
    this.step('sees no', name, (until) => this.find(name).waitFor({ state: 'detached', ...until }));

  /** Waits until the switch or box of that name stands so, and no change of it is on its way. */
  seesChecked = (name: Name, checked = true) =>
    this.step(checked ? 'sees checked' : 'sees unchecked', name, (until) => {
      const state = { name: named(name), checked, disabled: false };
      const { page } = this;
      return page.getByRole('switch', state).or(page.getByRole('checkbox', state)).waitFor(until);
    });

  /** Presses the control of that name, or else the text. */
  press = (name: Name) => this.step('presses', name, (until) => this.tap(name, until));

  protected async tap(name: Name, until: Until) {
    const controls = CONTROLS.map((role) => this.page.getByRole(role, { name: named(name) }));
    const control = controls
      .reduce((all, each) => all.or(each))
      .filter({ visible: true })
      .last();
    await control.or(this.find(name)).first().waitFor(until);
    await this.touch((await control.count()) ? control : this.find(name), until);
  }

  /** Every press ends here. */
  protected async touch(control: Locator, until: Until) {
    await control.tap(until);
  }

  /**
   * Opens what is chosen from and takes the option; without one, what the wheels stand at. Those of a
   * date open at today.
   */
  choose = async (field: Name, option?: Name) => {
    await this.press(field);
    if (option) await this.press(option);
    // A list needs no more.
    const isWheel = !option || (await this.find(TAKE).isVisible());
    if (isWheel) await this.press(TAKE);
  };

  /** Taps the field of that label or placeholder, and types: whatever stands in it is still there. */
  type = (field: Name, text: string) =>
    this.step('types into', field, (until) => this.write(field, text, until));

  protected async write(field: Name, text: string, until: Until) {
    const input = this.field(field);
    await input.tap(until);
    await input.pressSequentially(text, until);
  }

  /** Takes all of its text out of a field. Only numbers give way by themselves. */
  empty = (field: Name) => this.step('empties', field, (until) => this.field(field).clear(until));

  protected field(name: Name) {
    const { page } = this;
    const labelled = page.getByLabel(named(name)).or(page.getByPlaceholder(named(name)));
    return page.locator('input, textarea').and(labelled).filter({ visible: true }).last();
  }

  /**
   * Runs on the simulated phone: `phone((phone) => phone.emit('appEvents.onBack'))`. It sees
   * nothing of the test but the value given after it.
   */
  phone = <T, Value = undefined>(
    run: (phone: Phone, value: Value) => T,
    value?: Value,
  ): Promise<Awaited<T>> => this.page.evaluate(`(${run})(window.phone, ${JSON.stringify(value)})`);

  /** Sends the app to the background. */
  protected async pause() {
    await this.phone((phone) => void phone.emit('appEvents.onState', 'background'));
    await this.page.waitForTimeout(TO_SAVE);
  }

  /** Closes the app, which a phone sends to the background first, and opens it again later. */
  reopen = async (meanwhile = () => {}) => {
    await this.pause();
    const address = this.page.url();
    await this.page.goto('about:blank');
    meanwhile();
    await this.page.goto(address);
  };

  /** Signs in as a seed person, by the first part of their e-mail address. */
  signIn = async (name: string) => {
    const person = seedPeople.find(({ login }) => login.startsWith(`${name}@`));
    if (!person) throw new Fault(`Nobody signs in as ${name}.`);
    await this.press('Entrar');
    await this.type('Seu e-mail ou CPF', person.login);
    await this.type('Sua senha', person.password);
    await this.press('Entrar');
  };
}

/** What a journey has in hand: the member, and the back end. */
export class Journey extends Member {
  constructor(
    page: Page,
    /** Scripted answers, the log of requests, members' records. */
    readonly backend: Control,
  ) {
    super(page);
  }
}
