import { TokenRefusal } from './answers';
import type { Member } from './member';
import { people } from './seeds/people';
import { register } from './seeds/register';

/** An e-mail or short message that nobody carries: tests and the terminal read it here. */
export interface Message {
  to: string;
  text: string;
  code?: string;
  link?: string;
}

interface Session {
  member: Member;
  expiresAt: number;
  revoked?: boolean;
}

export type After = (ms: number, run: () => void) => void;

const inRealTime: After = (ms, run) => {
  setTimeout(run, ms).unref();
};

/** Everything that changes. A reset makes a new one. */
export class World {
  readonly members: Member[];
  /** People of the cooperatives' registers; who registers by themselves joins them. */
  readonly enrolled = register.map((person) => ({ ...person }));
  readonly outbox: Message[] = [];
  private readonly accessTokens = new Map<string, Session>();
  private readonly refreshTokens = new Map<string, Member>();
  private readonly state = new Map<unknown, unknown>();
  private issued = 0;
  private lastMemberId = 900;

  constructor(
    readonly now: () => Date,
    private readonly report?: (line: string) => void,
    /** Does something later, as people do who think and type. */
    readonly after: After = inRealTime,
    /** Tells whoever is in the chat at that path, such as "/sockets/zelora/chat/0100/C 77". */
    readonly tellChat: (path: string, frame: object) => void = () => {},
  ) {
    this.members = people(now());
  }

  member(id: number) {
    return this.members.find((each) => each.id === id);
  }

  /** What the register calls somebody at this moment, as cards have it. */
  nameOf(card: string) {
    return this.enrolled.find(({ numero }) => numero === card)?.nome.toUpperCase() ?? '';
  }

  /** Who has two contracts has a card of each. */
  cardsOfPerson(card: string) {
    const cpf = this.enrolled.find(({ numero }) => numero === card)?.cpf;
    return this.enrolled.filter((each) => each.cpf === cpf);
  }

  newMemberId() {
    return ++this.lastMemberId;
  }

  send(message: Message) {
    this.outbox.push(message);
    this.report?.(`Mensagem para ${message.to}: ${message.text}`);
  }

  /** What an area keeps beyond a single member, seeded at first use. */
  shared<State>(seed: (now: Date) => State): State {
    return kept(this.state, seed, () => seed(this.now()));
  }

  own<State>(member: Member, seed: (member: Member, now: Date) => State): State {
    return kept(member.state, seed, () => seed(member, this.now()));
  }

  issueTokens(member: Member) {
    const serial = ++this.issued;
    const expiresAt = this.now().getTime() + member.expiresIn * 1000;
    const access = jwt({
      user_id: member.id,
      authorities: member.authorities,
      exp: Math.floor(expiresAt / 1000),
      jti: serial,
    });
    const refresh = `refresh-${member.id}-${serial}`;
    this.accessTokens.set(access, { member, expiresAt });
    this.refreshTokens.set(refresh, member);
    return { access_token: access, refresh_token: refresh, expires_in: member.expiresIn };
  }

  /** The refresh token stays good: the app keeps two copies of the holder's. */
  refreshTokensOf(refreshToken: string | undefined) {
    const member = refreshToken && this.refreshTokens.get(refreshToken);
    if (!member) {
      throw new TokenRefusal('SEG-22', 'Sua sess&atilde;o expirou. Entre novamente.');
    }
    return this.issueTokens(member);
  }

  /** Also tells whose a token was that is no longer good. */
  session(accessToken: string): { member: Member; valid: boolean } | undefined {
    const session = this.accessTokens.get(accessToken);
    if (!session) return undefined;
    const valid = !session.revoked && session.expiresAt > this.now().getTime();
    return { member: session.member, valid };
  }

  remove(member: Member) {
    this.members.splice(this.members.indexOf(member), 1);
    this.revoke(member.id, true);
  }

  revoke(userId: number, refresh = false) {
    for (const session of this.accessTokens.values()) {
      if (session.member.id === userId) session.revoked = true;
    }
    for (const [token, member] of this.refreshTokens) {
      if (refresh && member.id === userId) this.refreshTokens.delete(token);
    }
  }
}

function kept<State>(states: Map<unknown, unknown>, key: unknown, seed: () => State): State {
  if (!states.has(key)) states.set(key, seed());
  return states.get(key) as State;
}

/** Decodable like any JWT; nobody checks the signature, the server knows its tokens by heart. */
function jwt(claims: object) {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.local`;
}
