import type { ComponentProps, ReactNode } from 'react';
import { Pressable as NativePressable } from 'react-native';
import { Slop } from './Slop';

type PressableProps = ComponentProps<typeof NativePressable> & { children?: ReactNode };

/** A press target that keeps its look under the finger. Its `hitSlop` holds in browsers too. */
export function Pressable({ children, ...props }: PressableProps) {
  return (
    <NativePressable {...props}>
      {children}
      <Slop around={props.style} hitSlop={props.hitSlop} />
    </NativePressable>
  );
}

/** For a target that repeats another control: keyboards and screen readers pass it by. */
export const fingersOnly = {
  accessible: false,
  'aria-hidden': true,
  focusable: false,
  tabIndex: -1,
} as const;
