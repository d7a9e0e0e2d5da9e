import { Touchable, type TouchableProps } from '@/ui/kit/Touchable';

interface ChoiceProps extends TouchableProps {
  accessibilityRole: 'checkbox' | 'radio';
  onPress: () => void;
}

interface KeyEvent {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

/** What is ticked with a finger, and with the space bar of a keyboard. */
export function Choice({ onPress, disabled, ...rest }: ChoiceProps) {
  // Keys reach a view in browsers and on Android; its types do not know them.
  const keyboard = {
    onKeyDownCapture(event: KeyEvent) {
      if (event.nativeEvent.key !== ' ' || disabled) return;
      event.preventDefault();
      onPress();
    },
  };
  return (
    <Touchable
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      {...keyboard}
      {...rest}
    />
  );
}
