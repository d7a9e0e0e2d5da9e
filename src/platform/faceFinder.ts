import { type Config, type FaceResult, Human, type Point } from '@vladmandic/human';
import { clock } from '@/platform/clock';
import type { Face } from '@/platform/face';
import { phone } from '@/platform/phone';

const MODELS = '/face-models/';

const off = { enabled: false };
const everyFrame = { skipFrames: 0, skipTime: 0 };

const SETTINGS: Partial<Config> = {
  // As fast without a graphics card as with one.
  backend: 'wasm',
  wasmPath: MODELS,
  modelBasePath: MODELS,
  cacheSensitivity: 0,
  warmup: 'none',
  filter: off,
  gesture: off,
  body: off,
  hand: off,
  object: off,
  segmentation: off,
  face: {
    enabled: true,
    detector: { ...everyFrame, maxDetected: 1 },
    emotion: everyFrame,
    iris: off,
    description: off,
  },
};

let human: Human | undefined;

/** Leaves the page time to draw between two looks. */
const BREATH = 30;

/** Looks at one frame after another until the signal comes. */
export async function findFaces(
  video: HTMLVideoElement,
  onFace: (face?: Face) => void,
  ending: AbortSignal,
) {
  human ??= new Human(SETTINGS);
  while (!ending.aborted) {
    const { face } = await human.detect(video);
    if (!ending.aborted) onFace(face[0] && seenBy(video, face[0]));
    await clock.sleep(BREATH);
  }
}

const DEGREES = 180 / Math.PI;

/** The face as the phones' own detectors would describe it. */
function seenBy(video: HTMLVideoElement, { mesh, rotation, emotion }: FaceResult): Face {
  const { roll, yaw, pitch } = rotation?.angle ?? { roll: 0, yaw: 0, pitch: 0 };
  const side = phone.os === 'android' ? -DEGREES : DEGREES;
  const smile = emotion?.find((entry) => entry.emotion === 'happy');
  return {
    bounds: inView(video, mesh),
    rollAngle: roll * side,
    yawAngle: yaw * side,
    pitchAngle: -pitch * DEGREES,
    smilingProbability: smile?.score ?? 0,
  };
}

/** The picture covers its view and shows it mirrored. */
function inView(video: HTMLVideoElement, mesh: Point[]) {
  const { clientWidth, clientHeight, videoWidth, videoHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const across = mesh.map(([x]) => clientWidth / 2 + (videoWidth / 2 - x) * scale);
  const down = mesh.map(([, y]) => clientHeight / 2 + (y - videoHeight / 2) * scale);
  const [x, y] = [Math.min(...across), Math.min(...down)];
  return { x, y, width: Math.max(...across) - x, height: Math.max(...down) - y };
}
