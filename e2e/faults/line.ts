import { ConnectionDropped } from '../../backend/answers';
import { resources } from '../../backend/areas';
import { type Backend, createBackend } from '../../backend/backend';
import { pathOf } from '../../backend/requests';
import { findResource } from '../../backend/router';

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

export type Kind = keyof typeof WRONG_ANSWERS | 'late';

export const KINDS = [...Object.keys(WRONG_ANSWERS), 'late'] as Kind[];

/** These strike one request; the others last until the line is mended. */
const PASSING: Kind[] = ['expired', 'late'];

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

/** A back end of its own, behind a line that notes every request and can fail one. */
export class Line implements Backend {
  private readonly backend = createBackend();
  readonly control = this.backend.control;
  calls: Call[] = [];
  /** When the fault first struck. */
  struckAt?: number;
  /** Set while a late answer is held back: lets it go. */
  release?: () => void;
  private fault?: Fault;

  /** A road begins here. */
  begin(fault?: Fault) {
    this.calls = [];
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
    else if (kind) {
      // Left unread, an upload would cut the connection and every fault be the same one.
      await request.arrayBuffer();
      return WRONG_ANSWERS[kind]();
    }
    const response = await this.backend.handle(request);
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
