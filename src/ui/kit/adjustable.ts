import type { ViewProps } from 'react-native';

const STEPS: Partial<Record<string, number>> = {
  increment: 1,
  ArrowUp: 1,
  ArrowRight: 1,
  decrement: -1,
  ArrowDown: -1,
  ArrowLeft: -1,
};

const LEAPS: typeof STEPS = { leapOn: 10, PageUp: 10, leapBack: -10, PageDown: -10 };

const STEP_ACTIONS = [
  { name: 'increment', label: 'Avançar' },
  { name: 'decrement', label: 'Voltar' },
];
const leapActions = (leap: number) => [
  { name: 'leapOn', label: `Avançar ${leap}` },
  { name: 'leapBack', label: `Voltar ${leap}` },
];

interface Adjustable {
  label?: string;
  /** The chosen value as it is read out. */
  text?: string;
  disabled?: boolean;
  /** Offers ten steps at once as well: what they come to. */
  leap?: number;
  onStep: (step: number) => void;
}

interface KeyEvent {
  nativeEvent: { key: string; altKey?: boolean };
  preventDefault: () => void;
}

/** Lets screen readers and keyboards change a value that fingers drag. */
export function adjustable({ label, text, disabled, leap, onStep }: Adjustable) {
  function take(name: string) {
    const step = STEPS[name] ?? (leap ? LEAPS[name] : undefined);
    if (!step || disabled) return false;
    onStep(step);
    return true;
  }
  const props = {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    'aria-disabled': disabled,
    'aria-valuetext': text,
    accessibilityActions: leap ? [...STEP_ACTIONS, ...leapActions(leap)] : STEP_ACTIONS,
    onAccessibilityAction: ({ nativeEvent }) => take(nativeEvent.actionName),
    focusable: !disabled,
  } satisfies ViewProps;
  // Keys reach a view in browsers and on Android; its types do not know them.
  function onKeyDown(event: KeyEvent) {
    const { key, altKey } = event.nativeEvent;
    // The same keys would scroll the page. With Alt, they are a browser's way back.
    if (!altKey && take(key)) event.preventDefault();
  }
  return { ...props, onKeyDown };
}
