import { ConnectionDropped } from '../../backend/answers';

const answer = (status: number, body: string, type = 'application/json') =>
  new Response(body, { status, headers: { 'content-type': type } });

/** What comes in place of an answer. */
export const WRONG_ANSWERS = {
  refused: () => answer(500, '{"errorCode":"TST-500","errorMessage":"Falha de teste no servidor"}'),
  empty: () => answer(200, ''),
  /** In place of a list it says that there are no entries. */
  '204': () => new Response(null, { status: 204 }),
  gateway: () => answer(502, '<html><body><h1>502 Bad Gateway</h1></body></html>', 'text/html'),
  dropped: (): Response => {
    throw new ConnectionDropped();
  },
  expired: () => answer(401, '{"error":"unauthorized"}'),
};

/**
 * The answer is right, but comes almost as late as a call waits, or is lost: the back end has done
 * what was asked, and nothing may happen twice.
 */
const UNLUCKY_ANSWERS = ['late', 'lost'] as const;

/**
 * What happens while the answer to a change is on its way:
 * - `killed`: the phone ends the app; opened again, it is asked for the same once more;
 * - `left`: the member goes back;
 * - `faster`: nothing, but another phone has changed the same just before.
 */
const MOMENTS = ['killed', 'left', 'faster'] as const;

/**
 * What a phone goes through all along a road:
 * - `night`: before each press the app lies in the background for more than a day;
 * - `morning`: it does so once, where nothing is changed yet, and must then say what is true;
 * - `twice`: each press is two;
 * - `full`: there is no space left to store anything, such as the tokens that are due;
 * - `thin`: photos and documents, where there are any, pass at 400 kbit/s, each request after 600 ms;
 * - `denied`: from the start on, services that the road itself doesn't need refuse every token;
 * - `silent`: they say nothing before the road has come to its end;
 * - `behind`: for some seconds after a change, what was asked before is answered as it was then.
 */
const CONDITIONS = [
  'night',
  'morning',
  'twice',
  'full',
  'thin',
  'denied',
  'silent',
  'behind',
] as const;

/** Spared on the road of a pop-up: it comes with the start, once all before it were asked for. */
export const WITHOUT_SERVICES: Kind[] = ['denied', 'silent'];

export type WrongAnswer = keyof typeof WRONG_ANSWERS;
export type Moment = (typeof MOMENTS)[number];
export type Condition = (typeof CONDITIONS)[number];
export type Kind = WrongAnswer | (typeof UNLUCKY_ANSWERS)[number] | Moment | Condition;

export const KINDS = [
  ...Object.keys(WRONG_ANSWERS),
  ...UNLUCKY_ANSWERS,
  ...MOMENTS,
  ...CONDITIONS,
] as Kind[];

export const isWrongAnswer = (kind: Kind): kind is WrongAnswer => kind in WRONG_ANSWERS;
export const isMoment = (kind: Kind): kind is Moment => MOMENTS.some((each) => each === kind);
export const isCondition = (kind: Kind): kind is Condition =>
  CONDITIONS.some((each) => each === kind);
