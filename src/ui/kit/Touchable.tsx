import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { useIsHeld, waiting } from './hold';
import { Slop } from './Slop';

export type TouchableProps = ComponentProps<typeof TouchableOpacity>;

/**
 * A press target that fades under the finger, and while it waits for what its dialog sends. A button
 * to screen readers unless told otherwise.
 */
export function Touchable({ children, ...props }: TouchableProps) {
  const isWaiting = useIsHeld() && props.disabled === true && props['aria-busy'] !== true;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...props}
      style={isWaiting ? [props.style, waiting] : props.style}
    >
      {children}
      <Slop around={props.style} hitSlop={props.hitSlop} />
    </TouchableOpacity>
  );
}
