/** An answer that is more than "200 with this JSON". */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: string | Uint8Array<ArrayBuffer> | Blob | null = null,
    readonly type = 'application/json',
  ) {}
}

export const json = (body: unknown, status = 200) => new Answer(status, JSON.stringify(body));

/** Done, and nothing to say. */
export const done = () => new Answer(200);

export const file = (bytes: Uint8Array<ArrayBuffer> | Blob, type: string) =>
  new Answer(200, bytes, type);

/** Thrown instead of an answer when the connection is to be cut. */
export class ConnectionDropped extends Error {}

/** The same, after the first byte of the answer: sooner, a browser would quietly ask again. */
export class AnswerBrokenOff extends ConnectionDropped {}

/** A refusal that the member reads. Its status is never 401: that means "refresh and ask again". */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status = 422,
  ) {
    super(message);
  }

  get body(): unknown {
    return { errorCode: this.code, errorMessage: this.message };
  }
}

export const refusal = (code: string, message: string, status?: number) =>
  new Refusal(code, message, status);

/** Some screens find the code at the start of the message and cut it off there. */
export const codedRefusal = (code: string, message: string, status?: number) =>
  new Refusal(code, `${code}: ${message}`, status);

/** The token endpoint refuses in a form of its own. */
export class TokenRefusal extends Refusal {
  constructor(code: string, message: string) {
    super(code, message, 400);
  }

  override get body(): unknown {
    return { error: 'invalid_grant', error_description: `${this.code}: ${this.message}` };
  }
}
