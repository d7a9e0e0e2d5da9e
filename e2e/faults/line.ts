import { AnswerBrokenOff, ConnectionDropped } from '../../backend/answers';
import { resources } from '../../backend/areas';
import { type Backend, createBackend } from '../../backend/backend';
import { pathOf } from '../../backend/requests';
import { findResource } from '../../backend/router';
import { type Holdings, mostHeld } from './holdings';

const answer = (status: number, body: string, type = 'application/json') =>
  new Response(body, { status, headers: { 'content-type': type } });

/** What comes in place of an answer. */
const WRONG_ANSWERS = {
  refused: () => answer(500, '{"errorCode":"TST-500","errorMessage":"Falha de teste no servidor"}'),
  empty: () => answer(200, ''),
  gateway: () => answer(502, '<html><body><h1>502 Bad Gateway</h1></body></html>', 'text/html'),
  dropped: (): Response => {
    throw new ConnectionDropped();
  },
  expired: () => answer(401, '{"error":"unauthorized"}'),
};

/** With these the back end does what it is asked. Of "lost", it does so but its answer breaks off. */
const HEEDED = ['late', 'lost'] as const;

export type Kind = keyof typeof WRONG_ANSWERS | (typeof HEEDED)[number];

export const KINDS = [...Object.keys(WRONG_ANSWERS), ...HEEDED] as Kind[];

/** These strike one request; the others last until the line is mended. */
const PASSING: Kind[] = ['expired', 'late', 'lost'];

/** One request of a road. */
export interface Call {
  /** Method and path, as the back end names them: "GET /cartoes/{numero}". */
  resource: string;
  /** 1 for the road's first request of that resource. */
  turn: number;
  hasToken: boolean;
  hasEmptyAnswer?: boolean;
}

export interface Fault {
  call: Call;
  kind: Kind;
}

/** The fields in which a no is explained to the member. They are empty in a yes. */
const REASONS = ['errorMessage', 'error_description', 'msg', 'txRetorno', 'mensagemProrrogacao'];

async function refusalsIn(response: Response): Promise<string[]> {
  if (!response.headers.get('content-type')?.startsWith('application/json')) return [];
  const body = (await response.json()) ?? {};
  // Some screens leave out the code in front.
  return REASONS.flatMap((field) => body[field]?.replace(/^\w+-\d+: /, '') || []);
}

/** A back end of its own, behind a line that notes every request and can fail one. */
export class Line implements Backend {
  private readonly backend = createBackend();
  readonly control = this.backend.control;
  calls: Call[] = [];
  /** What the back end has said in refusal. */
  refusals: string[] = [];
  /** What has been added to the back end so far. */
  holdings: Holdings = {};
  /** When the fault first struck. */
  struckAt?: number;
  /** Set while a late answer is held back: lets it go. */
  release?: () => void;
  private fault?: Fault;

  /** A road begins here. */
  begin(fault?: Fault) {
    this.calls = [];
    this.refusals = [];
    this.holdings = {};
    this.struckAt = undefined;
    this.fault = fault;
  }

  mend() {
    this.fault = undefined;
    this.release?.();
  }

  async handle(request: Request) {
    const call = this.note(request);
    const kind = this.faultOf(call);
    if (kind === 'late') await this.holdBack();
    else if (kind && kind !== 'lost') {
      // Left unread, an upload would cut the connection and every fault be the same one.
      await request.arrayBuffer();
      return WRONG_ANSWERS[kind]();
    }
    const response = await this.backend.handle(request);
    if (request.method !== 'GET') this.holdings = mostHeld(this.holdings, this.control.world);
    if (kind === 'lost') throw new AnswerBrokenOff();
    this.refusals.push(...(await refusalsIn(response.clone())));
    call.hasEmptyAnswer = response.ok && !response.body;
    return response;
  }

  private note(request: Request) {
    const [, ...sent] = pathOf(request);
    const path = findResource(resources, request.method, sent)?.path ?? sent;
    const resource = `${request.method} /${path.join('/')}`;
    const call: Call = {
      resource,
      turn: this.calls.filter((each) => each.resource === resource).length + 1,
      hasToken: /^bearer/i.test(request.headers.get('authorization') ?? ''),
    };
    this.calls.push(call);
    return call;
  }

  private faultOf({ resource, turn }: Call) {
    const { fault } = this;
    if (resource !== fault?.call.resource || turn < fault.call.turn) return undefined;
    this.struckAt ??= Date.now();
    if (PASSING.includes(fault.kind)) this.fault = undefined;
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
