import { device } from '@/platform/device';
import type { Face } from '@/platform/faceCamera';

// Lengths are parts of the camera view's width, the vertical ones too.
export const MIN_LEFT = 0.1;
export const MAX_LEFT = 1 - MIN_LEFT;
export const MIN_TOP = MIN_LEFT;
export const MAX_TOP = MAX_LEFT;
const MIN_WIDTH = 0.4;
const MAX_WIDTH = 0.8;
const MAX_WIDTH_ACTING = 1.2;
const CLOSE_WIDTH = 0.9;

const MAX_ROLL = 20;
const SMILE = 0.75;
const TURN = 25;
const NOD = 16;

/** So many good frames in a row are a face held still. */
const STEADY = 9;

export type Problema =
  | 'ERROR_POSITION'
  | 'ERROR_MIN_WIDTH'
  | 'ERROR_MAX_WIDTH'
  | 'ERROR_ROLLANGLE'
  | 'ERROR_POSITION_X'
  | 'ERROR_POSITION_Y';

const ACTIONS = ['SORRIR', 'OLHAR_DIREITA', 'OLHAR_ESQUERDA', 'OLHAR_CIMA', 'OLHAR_BAIXO'] as const;

export type Acao = (typeof ACTIONS)[number] | 'APROXIMAR';

/** The face in parts of the view's width, as the rules measure it. */
export function measuredBy(viewWidth: number, { bounds, ...face }: Face): Face {
  const { x, y, width, height } = bounds;
  return {
    ...face,
    bounds: {
      x: x / viewWidth,
      y: y / viewWidth,
      width: width / viewWidth,
      height: height / viewWidth,
    },
  };
}

/** What is wrong with the face's place in the picture. Acting moves it, so less is asked then. */
export function checkSize(face: Face | undefined, isActing: boolean): Problema | undefined {
  if (!face) return 'ERROR_POSITION';
  const { x, y, width, height } = face.bounds;
  if (width < MIN_WIDTH) return 'ERROR_MIN_WIDTH';
  if (width > (isActing ? MAX_WIDTH_ACTING : MAX_WIDTH)) return 'ERROR_MAX_WIDTH';
  if (Math.abs(face.rollAngle) > MAX_ROLL) return 'ERROR_ROLLANGLE';
  if (isActing) return undefined;
  if (x < MIN_LEFT || x + width > MAX_LEFT) return 'ERROR_POSITION_X';
  if (y < MIN_TOP || y + height > MAX_TOP) return 'ERROR_POSITION_Y';
  return undefined;
}

/** Whether the face does what was asked. */
export function checkStep(face: Face, action: Acao): boolean {
  const toTheLeft = device.os === 'ios' ? -face.yawAngle : face.yawAngle;
  switch (action) {
    case 'SORRIR':
      return face.smilingProbability > SMILE;
    case 'OLHAR_DIREITA':
      return toTheLeft < -TURN;
    case 'OLHAR_ESQUERDA':
      return toTheLeft > TURN;
    case 'OLHAR_CIMA':
      return face.pitchAngle > NOD;
    case 'OLHAR_BAIXO':
      return face.pitchAngle < -NOD;
    case 'APROXIMAR':
      return face.bounds.width > CLOSE_WIDTH;
  }
}

/** Two actions that nobody can know beforehand, then a step closer. */
export function createSteps(): Acao[] {
  const left = [...ACTIONS];
  const draw = () => left.splice(Math.floor(Math.random() * left.length), 1);
  return [...draw(), ...draw(), 'APROXIMAR'];
}

export interface Scan {
  /** What is wrong with the latest frame. */
  problem?: Problema;
  /** Good frames in a row, counted until the actions are drawn. */
  steady: number;
  /** What is still to be done, the present action first: none left, and the photo may be taken. */
  steps?: Acao[];
  /** A bad frame broke a run in which actions had been drawn. */
  isRestart: boolean;
}

export const START: Scan = { problem: 'ERROR_POSITION', steady: 0, isRestart: false };

/** Where one more frame leads. One bad frame, and everything begins anew. */
export function nextScan(scan: Scan, face: Face | undefined): Scan {
  const { steps, steady } = scan;
  const problem = checkSize(face, steps !== undefined);
  if (!face || problem) {
    const isRestart = scan.isRestart || steps !== undefined;
    return problem === scan.problem ? scan : { problem, steady: 0, isRestart };
  }
  if (!steps) {
    return steady + 1 < STEADY
      ? { steady: steady + 1, isRestart: scan.isRestart }
      : { steady, steps: createSteps(), isRestart: false };
  }
  const [action, ...left] = steps;
  return action && checkStep(face, action) ? { ...scan, steps: left } : scan;
}

export const textInstrucao: Record<Problema, string> = {
  ERROR_MIN_WIDTH: 'Aproxime um pouco o seu rosto',
  ERROR_MAX_WIDTH: 'Afaste um pouco o seu rosto',
  ERROR_ROLLANGLE: 'Centralize o rosto',
  ERROR_POSITION: 'Posicione o seu rosto dentro do local marcado',
  ERROR_POSITION_X: 'Posicione o seu rosto dentro do local marcado',
  ERROR_POSITION_Y: 'Posicione o seu rosto dentro do local marcado',
};

export const textStep: Record<Acao, string> = {
  APROXIMAR: 'Aproxime seu rosto',
  SORRIR: 'Sorria para a camera',
  OLHAR_DIREITA: 'Vire o rosto para a DIREITA',
  OLHAR_ESQUERDA: 'Vire o rosto para a ESQUERDA',
  OLHAR_CIMA: 'Mova o rosto para CIMA',
  OLHAR_BAIXO: 'Mova o rosto para BAIXO',
};

/** What the member is told to do now. */
export function instructionOf({ problem, steps }: Scan) {
  if (problem) return textInstrucao[problem];
  const action = steps?.[0];
  return action ? textStep[action] : 'Mantenha seu rosto fixo';
}
