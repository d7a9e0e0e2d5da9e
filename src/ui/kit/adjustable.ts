import type { ViewProps } from 'react-native';

const STEPS: Partial<Record<string, number>> = {
  increment: 1,
  ArrowUp: 1,
  ArrowRight: 1,
  decrement: -1,
  ArrowDown: -1,
  ArrowLeft: -1,
};

interface Adjustable {
  label?: string;
  /** The chosen value as it is read out. */
  text?: string;
  disabled?: boolean;
  onStep: (step: number) => void;
}

/** Lets screen readers and keyboards change a value that fingers drag. */
export function adjustable({ label, text, disabled, onStep }: Adjustable) {
  const take = (name: string) => {
    const step = STEPS[name];
    if (step && !disabled) onStep(step);
  };
  const props: ViewProps = {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    'aria-disabled': disabled,
    'aria-valuetext': text,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => take(nativeEvent.actionName),
    focusable: !disabled,
  };
  // Keys reach a view in browsers and on Android; its types do not know them.
  const onKeyDown = (event: { nativeEvent: { key: string } }) => take(event.nativeEvent.key);
  return { ...props, onKeyDown };
}
