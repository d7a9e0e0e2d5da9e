import { act, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import type { Face } from '@/platform/faceCamera';
import { phone } from '@/platform/phone';
import { advance } from '@/testing';

const { width: W } = Dimensions.get('window');

const STILL: Face = {
  bounds: { x: 0.2 * W, y: 0.2 * W, width: 0.6 * W, height: 0.6 * W },
  rollAngle: 0,
  yawAngle: 0,
  pitchAngle: 0,
  smilingProbability: 0,
};

const DOING: [string, Partial<Face>][] = [
  ['Sorria para a camera', { smilingProbability: 1 }],
  ['Vire o rosto para a DIREITA', { yawAngle: -30 }],
  ['Vire o rosto para a ESQUERDA', { yawAngle: 30 }],
  ['Mova o rosto para CIMA', { pitchAngle: 20 }],
  ['Mova o rosto para BAIXO', { pitchAngle: -20 }],
  ['Aproxime seu rosto', { bounds: { ...STILL.bounds, width: W } }],
];

/** What the front camera sees next; nothing when the face is gone. */
export const see = (...faces: (Face | undefined)[]) =>
  act(async () => {
    for (const face of faces) phone.emit('faceCamera.onFace', face);
  });

/** Holds still and does what the screen asks for, up to the countdown. */
export async function followInstructions() {
  await advance(1000);
  await see(...Array<Face>(9).fill(STILL));
  for (let step = 0; step < 3; step++) {
    await advance(1000);
    const [, move] = DOING.find(([text]) => screen.queryByText(text)) ?? [];
    await see({ ...STILL, ...move });
  }
}

/** Holds still while the countdown runs, has the photo taken and its check answered. */
export async function waitForPhoto() {
  for (let second = 0; second < 6; second++) await advance(1000);
}
