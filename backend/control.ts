import type { Sender } from './credentials';
import type { MemberRecord } from './record';
import { type Asked, readable } from './requests';
import { fits, segments } from './router';
import { type Partner, Sockets } from './sockets';
import { type After, World } from './world';

export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string>;
  body: unknown;
  /** "client", "none", "unknown" or the user id of the bearer. */
  credential: string | number;
  /** True when this back end has no such resource. */
  missing?: boolean;
  /** True when the sender gave up before the answer. */
  cancelled?: boolean;
}

export interface ScriptedAnswer {
  method: string;
  /** Under the app's base address; `{…}` stands for any segment. */
  path: string;
  times?: number;
  status?: number;
  body?: unknown;
  /** Milliseconds. Alone, it only holds back the usual answer. */
  delay?: number;
  drop?: boolean;
}

type Deep<T> = T extends unknown[] ? T : T extends object ? { [K in keyof T]?: Deep<T[K]> } : T;

export interface MemberChange {
  record?: Deep<MemberRecord>;
  authorities?: string[];
  expiresIn?: number;
}

/** What tests may do to the back end, over HTTP under /control or called directly. */
export class Control {
  world: World;
  log: LoggedRequest[] = [];
  readonly sockets: Sockets;
  /** Changes what every resource answers in JSON, before it leaves. */
  rewrite?: (answer: unknown) => unknown;
  private scripted: (ScriptedAnswer & { left: number })[] = [];

  constructor(
    private readonly now: () => Date,
    partners: Partner[],
    private readonly report?: (line: string) => void,
    private readonly after?: After,
  ) {
    this.sockets = new Sockets(partners, () => this.world);
    this.world = this.newWorld();
  }

  private newWorld() {
    const tellChat = (path: string, frame: object) => this.sockets.tell(path, frame);
    return new World(this.now, this.report, this.after, tellChat);
  }

  reset() {
    this.world = this.newWorld();
    this.log = [];
    this.scripted = [];
    this.rewrite = undefined;
    this.sockets.reset();
  }

  note(asked: Asked, { kind, member }: Sender, missing: boolean) {
    const { method, sentPath: path, query, headers, body } = asked;
    const credential = member?.id ?? kind;
    const entry: LoggedRequest = { method, path, query, headers, body: readable(body), credential };
    if (missing) entry.missing = true;
    asked.signal.addEventListener('abort', () => Object.assign(entry, { cancelled: true }));
    this.log.push(entry);
    if (missing) this.report?.(`Recurso inexistente: ${method} ${path}`);
  }

  answer(script: ScriptedAnswer) {
    this.scripted.push({ ...script, left: script.times ?? 1 });
  }

  nextAnswer(method: string, path: string[]): ScriptedAnswer | undefined {
    const script = this.scripted.find(
      (each) => each.left > 0 && each.method === method && fits(segments(each.path), path),
    );
    if (script) script.left--;
    return script;
  }

  revoke(user: number, refresh = false) {
    this.world.revoke(user, refresh);
  }

  change(user: number, { record, authorities, expiresIn }: MemberChange) {
    const member = this.world.member(user);
    if (!member) throw new Error(`No member ${user}`);
    if (record) member.record = merged(member.record, record) as MemberRecord;
    if (authorities) member.authorities = authorities;
    if (expiresIn !== undefined) member.expiresIn = expiresIn;
  }
}

/** Records grow together field by field; lists and plain values are replaced. */
function merged(old: unknown, change: unknown): unknown {
  if (!isRecord(old) || !isRecord(change)) return change;
  const fields = Object.entries(change).map(([key, value]) => [key, merged(old[key], value)]);
  return { ...old, ...Object.fromEntries(fields) };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
