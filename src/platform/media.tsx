import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { inBrowser } from '@/platform/browserFiles';
import { clock } from '@/platform/clock';
import { ask } from '@/platform/phone';
import { fromMember } from '@/platform/phoneError';

/** A vector animation in the players' common JSON format; these parts tell its length. */
export interface AnimationSource {
  /** Frames per second, first and last frame. */
  fr: number;
  ip: number;
  op: number;
}

export interface AnimationProps {
  source: AnimationSource;
  /** Starts from the beginning whenever it turns true, and returns there when it turns false. */
  playing: boolean;
  loop?: boolean;
  backwards?: boolean;
  speed?: number;
  /** The animation has come to its end by itself. */
  onEnd?: () => void;
}

/** A video with the player's own controls. Fills its parent, as `Animation` does. */
export function Video({ uri }: { uri: string }): ReactNode {
  // biome-ignore lint/a11y/useMediaCaption: members' own recordings have none
  return <video src={uri} controls playsInline style={{ ...FILLING, backgroundColor: 'black' }} />;
}

export function Animation(props: AnimationProps): ReactNode {
  const { source, playing, loop = false, backwards = false, speed = 1, onEnd } = props;
  const box = useRef<HTMLDivElement>(null);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const how = { source, playing, loop, backwards, speed };
    return box.current ? draw(box.current, how, end) : pretend(how, end);
  }, [source, playing, loop, backwards, speed]);

  return inBrowser ? <div ref={box} style={FILLING} aria-hidden /> : null;
}

type Playing = Required<Omit<AnimationProps, 'onEnd'>>;

function draw(container: Element, how: Playing, onEnd: () => void): () => void {
  const { source, playing, loop, backwards, speed } = how;
  let ended = false;
  let destroy = () => {};

  async function start() {
    // The light build: without the part that runs code from inside an animation.
    const { default: player } = await import('lottie-web/build/player/lottie_light');
    if (ended) return;
    // The player works on the data itself, which others may be showing too.
    const animationData = structuredClone(source);
    const animation = player.loadAnimation({ container, animationData, loop, autoplay: false });
    destroy = () => animation.destroy();
    animation.setSpeed(speed);
    animation.setDirection(backwards ? -1 : 1);
    animation.addEventListener('complete', onEnd);
    const first = backwards ? source.op - source.ip - 1 : 0;
    if (playing) animation.goToAndPlay(first, true);
    else animation.goToAndStop(first, true);
  }

  start();
  return () => {
    ended = true;
    destroy();
  };
}

/** Component tests draw nothing, but the animation takes its time. */
function pretend({ source, playing, loop, speed }: Playing, onEnd: () => void) {
  if (!playing || loop) return undefined;
  return clock.after(((source.op - source.ip) / source.fr / speed) * 1000, onEnd);
}

/** Makes a video small enough to send. Reports fractions up to 1. */
export function compressVideo(
  uri: string,
  onProgress: (fraction: number) => void,
): Promise<string> {
  return fromMember(() =>
    ask('media.compressVideo', [uri, onProgress], () => {
      onProgress(1);
      return uri;
    }),
  );
}

const FILLING = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
