import type { Face } from '@/platform/faceCamera';
import { phone } from '@/platform/phone';
import {
  type Acao,
  checkSize,
  checkStep,
  createSteps,
  instructionOf,
  nextScan,
  type Scan,
  START,
} from './liveness';

type Look = Partial<Omit<Face, 'bounds'> & Face['bounds']>;

/** A face well in the middle, but for what is said. Lengths in parts of the view's width. */
function face({ x = 0.2, y = 0.2, width = 0.6, height = 0.6, ...look }: Look = {}): Face {
  const still = { rollAngle: 0, yawAngle: 0, pitchAngle: 0, smilingProbability: 0 };
  return { bounds: { x, y, width, height }, ...still, ...look };
}

const DOING: Record<Acao, Look> = {
  SORRIR: { smilingProbability: 0.9 },
  OLHAR_DIREITA: { yawAngle: -30 },
  OLHAR_ESQUERDA: { yawAngle: 30 },
  OLHAR_CIMA: { pitchAngle: 20 },
  OLHAR_BAIXO: { pitchAngle: -20 },
  APROXIMAR: { x: -0.1, width: 1 },
};

const after = (scan: Scan, ...faces: (Face | undefined)[]) => faces.reduce(nextScan, scan);
const still = (frames: number) => Array<Face>(frames).fill(face());

/** Held still and then performed all but the last `left` actions. */
function performed(left: number) {
  let scan = after(START, ...still(9));
  while ((scan.steps?.length ?? 0) > left) scan = nextScan(scan, face(DOING[firstOf(scan)]));
  return scan;
}
const firstOf = ({ steps }: Scan) => steps?.[0] as Acao;

it.each<[string, Look | undefined, string | undefined, string | undefined]>([
  ['no face', undefined, 'ERROR_POSITION', 'ERROR_POSITION'],
  ['just wide enough', { width: 0.4 }, undefined, undefined],
  ['too far', { width: 0.39 }, 'ERROR_MIN_WIDTH', 'ERROR_MIN_WIDTH'],
  ['from edge to edge', { x: 0.1, width: 0.8, y: 0.1, height: 0.8 }, undefined, undefined],
  ['wide', { x: 0, width: 0.81 }, 'ERROR_MAX_WIDTH', undefined],
  ['too close', { width: 1.21 }, 'ERROR_MAX_WIDTH', 'ERROR_MAX_WIDTH'],
  ['tilted a little', { rollAngle: -20 }, undefined, undefined],
  ['tilted', { rollAngle: 20.5 }, 'ERROR_ROLLANGLE', 'ERROR_ROLLANGLE'],
  ['too far left', { x: 0.09 }, 'ERROR_POSITION_X', undefined],
  ['too far right', { x: 0.4 }, 'ERROR_POSITION_X', undefined],
  ['too high', { y: 0.09 }, 'ERROR_POSITION_Y', undefined],
  ['too low', { y: 0.4 }, 'ERROR_POSITION_Y', undefined],
])('measures a face: %s', (_, look, before, acting) => {
  const seen = look && face(look);
  expect([checkSize(seen, false), checkSize(seen, true)]).toEqual([before, acting]);
});

it.each<[Acao, Look, Look]>([
  ['SORRIR', { smilingProbability: 0.76 }, { smilingProbability: 0.75 }],
  ['OLHAR_DIREITA', { yawAngle: -25.1 }, { yawAngle: -25 }],
  ['OLHAR_ESQUERDA', { yawAngle: 25.1 }, { yawAngle: 25 }],
  ['OLHAR_CIMA', { pitchAngle: 16.1 }, { pitchAngle: 16 }],
  ['OLHAR_BAIXO', { pitchAngle: -16.1 }, { pitchAngle: -16 }],
  ['APROXIMAR', { width: 0.91 }, { width: 0.9 }],
])('knows %s from almost', (action, done, almost) => {
  expect([checkStep(face(done), action), checkStep(face(almost), action)]).toEqual([true, false]);
});

it('reads turns the other way round on an iPhone', () => {
  phone.os = 'ios';
  expect(checkStep(face({ yawAngle: 30 }), 'OLHAR_DIREITA')).toBe(true);
  expect(checkStep(face({ yawAngle: 30 }), 'OLHAR_ESQUERDA')).toBe(false);
  phone.reset();
});

it('draws two different actions, each as likely in either place, and then a step closer', () => {
  const runs = Array.from({ length: 500 }, createSteps);
  for (const run of runs) {
    expect(new Set(run).size).toBe(3);
    expect(run[2]).toBe('APROXIMAR');
  }
  for (const place of [0, 1]) expect(new Set(runs.map((run) => run[place])).size).toBe(5);
});

it('asks for actions after nine good frames in a row', () => {
  const eight = after(START, ...still(8));
  expect(instructionOf(eight)).toBe('Mantenha seu rosto fixo');
  expect(eight.steps).toBeUndefined();
  expect(after(eight, undefined, ...still(8)).steps).toBeUndefined();
  expect(after(eight, face()).steps).toHaveLength(3);
});

it('does not count the frame that draws the actions', () => {
  const everything = face({ smilingProbability: 1, yawAngle: 30, pitchAngle: 20 });
  expect(after(START, ...still(8), everything).steps).toHaveLength(3);
});

it('goes on only with the action that was asked for, and is done after the last', () => {
  const acting = performed(3);
  expect(nextScan(acting, face())).toBe(acting);
  expect(nextScan(acting, face(DOING.APROXIMAR))).toBe(acting);
  expect(nextScan(acting, face(DOING[firstOf(acting)])).steps).toEqual(acting.steps?.slice(1));
  expect(instructionOf(performed(1))).toBe('Aproxime seu rosto');
  expect(performed(0).steps).toEqual([]);
  expect(instructionOf(performed(0))).toBe('Mantenha seu rosto fixo');
});

it.each([3, 2, 1, 0])('begins anew after one bad frame with %i actions left', (left) => {
  const broken = nextScan(performed(left), undefined);
  expect(broken).toEqual({ ...START, isRestart: true });
  expect(after(broken, ...still(8))).toEqual({ steady: 8, isRestart: true });
  expect(after(broken, ...still(9))).toMatchObject({ isRestart: false });
});
