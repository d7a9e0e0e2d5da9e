import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { Slop } from './Slop';

export type TouchableProps = ComponentProps<typeof TouchableOpacity>;

/** A press target that fades under the finger. A button to screen readers unless told otherwise. */
export function Touchable({ children, ...props }: TouchableProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...props}>
      {children}
      <Slop around={props.style} hitSlop={props.hitSlop} />
    </TouchableOpacity>
  );
}
