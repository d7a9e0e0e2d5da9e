import { useVideoPlayer, VideoView } from 'expo-video';
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { AnimationProps } from '@/platform/media';

export function Video({ uri }: { uri: string }): ReactNode {
  // The member has just pressed it, and may find no controls to press again.
  const player = useVideoPlayer(uri, (film) => film.play());
  return <VideoView player={player} style={StyleSheet.absoluteFill} />;
}

export function Animation(props: AnimationProps): ReactNode {
  const { source, playing, loop = false, backwards = false, speed = 1, onEnd } = props;
  const view = useRef<LottieView>(null);

  useEffect(() => {
    if (playing) view.current?.play();
    else view.current?.reset();
  }, [playing]);

  return (
    <LottieView
      ref={view}
      source={source as AnimationObject}
      loop={loop}
      speed={backwards ? -speed : speed}
      onAnimationFinish={(cancelled) => !cancelled && onEnd?.()}
      style={StyleSheet.absoluteFill}
    />
  );
}
