import { View } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

/**
 * A row or card that is a button when it has something to do and plain content otherwise, so that
 * screen readers never announce a button that does nothing.
 */
export function PressArea({ onPress, disabled, children, style, ...rest }: TouchableProps) {
  if (!onPress || disabled) {
    return <View style={style}>{children}</View>;
  }
  return (
    <Touchable activeOpacity={0.5} {...rest} onPress={onPress} style={style}>
      {children}
    </Touchable>
  );
}
