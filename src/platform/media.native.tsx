import { lazy, type ReactNode, Suspense } from 'react';
import { keepAwake } from '@/platform/keepAwake';
import type { AnimationProps } from '@/platform/media';
import { fromMember } from '@/platform/phoneError';

// The players are large, and load with the first one on screen.
const players = () => import('@/platform/players.native');
const PhoneVideo = lazy(async () => ({ default: (await players()).Video }));
const PhoneAnimation = lazy(async () => ({ default: (await players()).Animation }));

export const Video = ({ uri }: { uri: string }): ReactNode => (
  <Suspense fallback={null}>
    <PhoneVideo uri={uri} />
  </Suspense>
);

export const Animation = (props: AnimationProps): ReactNode => (
  <Suspense fallback={null}>
    <PhoneAnimation {...props} />
  </Suspense>
);

export function compressVideo(
  uri: string,
  onProgress: (fraction: number) => void,
): Promise<string> {
  return fromMember(async () => {
    const compressor = await import('react-native-compressor');
    // An iPhone that locks breaks it off.
    const letSleep = keepAwake.start();
    return compressor.Video.compress(uri, {}, onProgress).finally(letSleep);
  });
}
