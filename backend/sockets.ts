import { fits, type Names, parameters, segments } from './router';
import type { World } from './world';

/** One open chat, whoever carries it: the web server or a test. */
export interface Connection {
  /** As the app wrote it, such as "/sockets/zelora/chat/0100/C%2077". */
  path: string;
  send(text: string): void;
  close(code?: number): void;
  /** Breaks the line without a farewell: the app hears 1006. */
  cut(): void;
}

/** What a connection tells Sockets of. */
export interface Ear {
  hear(text: string): void;
  ended(code: number): void;
}

/** What tests read of a connection, past or present. */
interface LoggedConnection {
  path: string;
  openedAt: number;
  closedAt?: number;
  code?: number;
  /** What the app sent, in order. */
  frames: string[];
}

export interface SocketCommand {
  /** Path of the chats that are meant, or its beginning. */
  socket: string;
  send?: unknown;
  close?: number;
  cut?: boolean;
  /** How many of the next connections are refused; true means one. */
  refuse?: number | boolean;
  /** The next connection takes so long to stand, or to be refused. */
  delay?: number;
  /** The lines are dead, and nobody is told: what is sent either way arrives nowhere. */
  silence?: boolean;
}

/** One app at the other end of a chat. */
export interface Line<Name extends string = string> {
  path: string;
  params: Record<Name, string>;
  world: World;
  /** To this connection alone; `world.tellChat(path, frame)` reaches who has come again since. */
  send(frame: object): void;
  close(code?: number): void;
}

export type Frame = Record<string, unknown>;

/** Somebody who answers in chats. */
export interface Partner {
  path: string[];
  hear(line: Line, frame: Frame): void;
}

/** Who answers in the chats at such a path; what keeps a line awake is not told them. */
export const chatAt = <const Path extends string>(
  path: Path,
  hear: (line: Line<Names<Path>>, frame: Frame) => void,
): Partner => ({ path: segments(path), hear: hear as Partner['hear'] });

interface Open {
  connection: Connection;
  path: string;
  isDead?: boolean;
}

export class Sockets {
  log: LoggedConnection[] = [];
  private readonly open = new Set<Open>();
  private readonly refusals = new Map<string, number>();
  private delays: { path: string; ms: number }[] = [];

  constructor(
    private readonly partners: Partner[],
    private readonly world: () => World,
  ) {}

  /** Whether a new connection may stand: at once, unless a test wants it otherwise. */
  async admits(path: string): Promise<boolean> {
    const delay = this.delays.find((each) => decoded(path).startsWith(each.path));
    this.delays = this.delays.filter((each) => each !== delay);
    if (delay) await new Promise<void>((resolve) => this.world().after(delay.ms, resolve));
    for (const [refused, left] of this.refusals) {
      if (left > 0 && decoded(path).startsWith(refused)) {
        this.refusals.set(refused, left - 1);
        return false;
      }
    }
    return true;
  }

  connect(connection: Connection): Ear {
    const path = decoded(connection.path);
    const world = this.world();
    const open: Open = { connection, path };
    const logged: LoggedConnection = {
      path: connection.path,
      openedAt: world.now().getTime(),
      frames: [],
    };
    this.open.add(open);
    this.log.push(logged);

    const partner = this.partners.find((each) => fits(each.path, segments(path)));
    const line: Line = {
      path,
      params: parameters(partner?.path ?? [], segments(path)),
      world,
      send: (frame) => this.send(open, frame),
      close: (code = 1000) => connection.close(code),
    };
    return {
      hear(text) {
        if (open.isDead) return;
        logged.frames.push(text);
        const frame = readFrame(text);
        if (frame) partner?.hear(line, frame);
      },
      ended: (code) => {
        this.open.delete(open);
        Object.assign(logged, { closedAt: world.now().getTime(), code });
      },
    };
  }

  /** Everyone in the chat at that path. */
  tell(path: string, frame: unknown) {
    for (const each of this.open) if (each.path === path) this.send(each, frame);
  }

  command({ socket, send, close, cut, refuse, delay, silence }: SocketCommand) {
    if (refuse) this.refusals.set(socket, Number(refuse));
    if (delay) this.delays.push({ path: socket, ms: delay });
    for (const each of [...this.open].filter(({ path }) => path.startsWith(socket))) {
      if (silence !== undefined) each.isDead = silence;
      if (send !== undefined) this.send(each, send);
      if (close !== undefined) each.connection.close(close);
      if (cut) each.connection.cut();
    }
  }

  reset() {
    for (const { connection } of this.open) connection.close();
    this.open.clear();
    this.refusals.clear();
    this.delays = [];
    this.log = [];
  }

  private send(open: Open, frame: unknown) {
    if (open.isDead || !this.open.has(open)) return;
    open.connection.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
  }
}

/** Without the app's percent signs. */
function decoded(path: string) {
  try {
    return decodeURI(path);
  } catch {
    return path;
  }
}

function readFrame(text: string): Frame | undefined {
  try {
    const frame = JSON.parse(text);
    return typeof frame === 'object' && frame !== null ? frame : undefined;
  } catch {
    return undefined;
  }
}
