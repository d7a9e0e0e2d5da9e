import { AnswerBrokenOff } from '../../backend/answers';
import { resources } from '../../backend/areas';
import { type Backend, createBackend } from '../../backend/backend';
import { pathOf } from '../../backend/requests';
import { findResource } from '../../backend/router';
import { type Holdings, mostHeld } from './holdings';
import { type Condition, isWrongAnswer, type Kind, WRONG_ANSWERS } from './kinds';
import { changesSomething } from './requests';

/** These wrong answers last until the line is mended. All else strikes one request. */
const LASTING: Kind[] = ['refused', 'empty', '204', 'gateway', 'dropped'];

/** One request of a road. */
export interface Call {
  resource: string;
  /** 1 for the road's first request of that resource. */
  turn: number;
  at: number;
  hasToken: boolean;
  /** How many presses it comes after. */
  presses: number;
  hasEmptyAnswer?: boolean;
  /** It brings a list, bare or as `{ list }`. */
  isList?: boolean;
  /** It takes photos there, or brings a document. */
  isHeavy: boolean;
}

/** What happens to one request. */
export interface Strike {
  kind: Exclude<Kind, Condition>;
  call: Call;
}

/** What goes on all along a road. */
interface Ordeal {
  kind: Condition;
  call?: undefined;
  /** How many steps a member takes who only looks. */
  steps: number;
  /** Those that are down from the start on. */
  resources?: string[];
}

export type Fault = Strike | Ordeal;

/** For so long after a change, services still answer from the copies that they had. */
const LAG = 8000;

/** What a question was answered, and until when that is all it gets. */
interface Copy {
  answer: Response;
  until: number;
}

/** The fields in which a no is explained to the member. They are empty in a yes. */
const REASONS = ['errorMessage', 'error_description', 'msg', 'txRetorno', 'mensagemProrrogacao'];

async function bodyOf(response: Response) {
  const isJson = response.headers.get('content-type')?.startsWith('application/json');
  return (isJson && (await response.clone().json())) || {};
}

function refusalsIn(body: Record<string, string | undefined>): string[] {
  const reasons = body.erro ? [...REASONS, 'situacaoDesc'] : REASONS;
  // Some screens leave out the code in front.
  return reasons.flatMap((field) => body[field]?.replace(/^\w+-\d+: /, '') || []);
}

/** How a PDF begins, also in Base64. */
const PDF = /%PDF-|JVBERi0/;

/** Documents weigh what real ones do: whoever reads one skips the blanks behind it. */
async function weighed(response: Response) {
  const body = Buffer.from(await response.clone().arrayBuffer());
  if (!PDF.test(body.toString('latin1'))) return response;
  return new Response(Buffer.concat([body, Buffer.alloc(2_000_000, ' ')]), response);
}

/** Method and path, as the back end names them: "GET /cartoes/{numero}". */
export function resourceOf(request: Request) {
  const [, ...sent] = pathOf(request);
  const path = findResource(resources, request.method, sent)?.path ?? sent;
  return `${request.method} /${path.join('/')}`;
}

const questionOf = ({ method, url, headers }: Request) =>
  [method, url, headers.get('authorization')].join(' ');

/** What happens to the phone while the answer that a fault strikes is on its way. */
type Meanwhile = Partial<Record<Kind, () => Promise<unknown>>>;

/** A back end of its own, behind a line that notes every request and can fail one. */
export class Line implements Backend {
  /** Milliseconds by which it is later on this trip: the back end dates everything from then. */
  ahead = 0;
  private readonly backend = createBackend({ now: () => new Date(Date.now() + this.ahead) });
  readonly control = this.backend.control;
  calls: Call[] = [];
  /** What the back end has said in refusal. */
  refusals: string[] = [];
  /** What has been added to the back end so far. */
  holdings: Holdings = {};
  /** When the fault first struck. */
  struckAt?: number;
  /** The member has asked something else meanwhile, so the late answer was a no. */
  isOvertaken = false;
  /** How often the member has pressed. */
  presses = 0;
  /** Milliseconds by which their waiting was cut short. */
  skipped = 0;
  /** Set while a late answer is held back: lets it go. */
  release?: () => void;
  /** What waits for a silent service. */
  readonly unanswered = new Set<() => void>();
  private struck?: string;
  private readonly copies = new Map<string, Copy>();
  private fault?: Fault;
  private meanwhile: Meanwhile = {};

  /** Another phone, and a back end that nobody has used. */
  startAfresh() {
    this.control.reset();
    this.copies.clear();
  }

  /** A road begins here. */
  begin(fault?: Fault, meanwhile: Meanwhile = {}) {
    this.meanwhile = meanwhile;
    this.calls = [];
    this.refusals = [];
    this.holdings = mostHeld({}, this.control.world);
    this.struckAt = undefined;
    this.isOvertaken = false;
    this.fault = fault;
  }

  mend() {
    this.fault = undefined;
    this.release?.();
    for (const send of this.unanswered) send();
    this.unanswered.clear();
  }

  isDown = (resource: string) =>
    !this.fault?.call && this.fault?.resources?.includes(resource) === true;

  async handle(request: Request) {
    const call = this.note(request);
    if (this.fault?.kind === 'denied' && this.isDown(call.resource)) return WRONG_ANSWERS.expired();
    const kind = this.faultOf(call);
    if (kind && isWrongAnswer(kind)) {
      // Left unread, an upload would cut the connection and every fault be the same one.
      await request.arrayBuffer();
      return WRONG_ANSWERS[kind]();
    }
    if (kind === 'late') {
      await this.holdBack();
      this.isOvertaken = this.hasOvertaken(call);
      if (this.isOvertaken) return WRONG_ANSWERS.refused();
    }
    const copy = this.copies.get(questionOf(request));
    if (copy && this.isKept(copy)) return copy.answer.clone();
    const mayChange = request.method !== 'GET';
    // What is deleted now has been held as well.
    if (mayChange) this.count();
    if (kind === 'faster') await this.backend.handle(request.clone() as Request);
    const answer = await this.backend.handle(request);
    const response = await weighed(answer);
    call.isHeavy ||= response !== answer;
    if (mayChange) this.count();
    if (kind === 'lost') throw new AnswerBrokenOff();
    if (kind) await this.meanwhile[kind]?.();
    if (kind === 'left') await this.holdBack();
    const body = await bodyOf(response);
    this.refusals.push(...refusalsIn(body));
    call.hasEmptyAnswer = response.ok && !response.body;
    call.isList = response.ok && (Array.isArray(body) || Array.isArray(body.list));
    if (this.fault?.kind === 'behind') this.copy(request, call, response);
    return response;
  }

  /** Somewhere a copy is still older than the last change. */
  get isBehind() {
    return [...this.copies.values()].some(this.isKept);
  }

  private isKept = ({ until }: Copy) => this.moment < until;

  private get moment() {
    return Date.now() + this.skipped;
  }

  private copy(request: Request, call: Call, answer: Response) {
    if (request.method === 'GET') {
      if (answer.ok) this.copies.set(questionOf(request), { answer: answer.clone(), until: 0 });
    } else if (answer.ok && changesSomething(call)) {
      for (const copy of this.copies.values())
        if (!this.isKept(copy)) copy.until = this.moment + LAG;
    }
  }

  private count() {
    this.holdings = mostHeld(this.holdings, this.control.world);
  }

  private note(request: Request) {
    const resource = resourceOf(request);
    const call: Call = {
      resource,
      turn: this.calls.filter((each) => each.resource === resource).length + 1,
      at: Date.now(),
      presses: this.presses,
      hasToken: /^bearer/i.test(request.headers.get('authorization') ?? ''),
      isHeavy: Number(request.headers.get('content-length')) > 100_000,
    };
    this.calls.push(call);
    return call;
  }

  /** Whether another press has led to the same question, such as for the next card. */
  private hasOvertaken = ({ resource, presses }: Call) =>
    this.calls.some((later) => later.resource === resource && later.presses > presses);

  /** Minutes may pass while something is on its way. */
  get isThin() {
    return this.fault?.kind === 'thin';
  }

  /** When the request that was struck was sent again. */
  get repeatedAt() {
    const { struckAt = Infinity, struck } = this;
    return this.calls.find(({ at, resource }) => at > struckAt && resource === struck)?.at;
  }

  private faultOf({ resource, turn }: Call) {
    const { fault } = this;
    if (resource !== fault?.call?.resource || turn < fault.call.turn) return undefined;
    this.struckAt ??= Date.now();
    this.struck = resource;
    if (!LASTING.includes(fault.kind)) this.fault = undefined;
    return fault.kind;
  }

  private async holdBack() {
    await new Promise<void>((resolve) => {
      this.release = () => {
        this.release = undefined;
        resolve();
      };
    });
  }
}
