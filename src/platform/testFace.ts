import { clock } from '@/platform/clock';
import type { Face } from '@/platform/face';
import { phone } from '@/platform/phone';

const FRAME = 100;

/** Face width as a part of the view. */
const STILL = { size: 0.6, yaw: 0, pitch: 0, smile: 0 };
const RIGHT = 35;

const MOVES = [
  ...Array(12).fill(STILL),
  ...[
    { ...STILL, smile: 1 },
    { ...STILL, yaw: RIGHT },
    { ...STILL, yaw: -RIGHT },
    { ...STILL, pitch: 25 },
    { ...STILL, pitch: -25 },
    { ...STILL, size: 0.95 },
  ].flatMap((move) => [move, move, move]),
];

/** Where there is no camera: a face that holds still, smiles, turns, nods and comes closer. */
export async function findFaces(
  view: HTMLVideoElement,
  onFace: (face?: Face) => void,
  ending: AbortSignal,
) {
  for (let frame = 0; !ending.aborted; frame++) {
    onFace(faceIn(view, MOVES[frame % MOVES.length] ?? STILL));
    await clock.sleep(FRAME);
  }
}

function faceIn(
  { clientWidth, clientHeight }: HTMLVideoElement,
  { size, yaw, pitch, smile }: typeof STILL,
): Face {
  const width = clientWidth * size;
  return {
    bounds: { x: (clientWidth - width) / 2, y: (clientHeight - width) / 2, width, height: width },
    rollAngle: 0,
    yawAngle: phone.os === 'android' ? -yaw : yaw,
    pitchAngle: pitch,
    smilingProbability: smile,
  };
}
