import { inBrowser } from '@/platform/browserFiles';
import { retestDeadlines } from '@/platform/clock';
import { tell } from '@/platform/event';
import { instantAnswers, listen, phone, phoneAnswers } from '@/platform/phone';
import { painted, whenIdle } from '@/platform/whenIdle';

export type AppState = 'active' | 'inactive' | 'background';

type TextField = Pick<HTMLElement, 'focus' | 'blur'>;

export interface AppEvents {
  state(): AppState;
  onState(listener: (state: AppState) => void): () => void;
  /** The newest listener is asked first; true means that it took the key press. */
  onBack(listener: () => boolean): () => void;
  onKeyboard(listener: (shown: boolean, height: number) => void): () => void;
  hideKeyboard(): void;
  /** For what a press beside the text field fills in: focuses it, and brings its keyboard back. */
  showKeyboard(field: TextField | null): void;
  /** Runs once no press is on its way: browsers lose one whose target moves meanwhile. */
  afterPress(run: () => void): void;
  /** Resolves once what is being drawn can be seen. */
  painted(): Promise<void>;
  /** Runs after what is being drawn, a second later at most. Returns what cancels it. */
  whenIdle(run: () => void): () => void;
  hideSplash(): Promise<void>;
}

let state: AppState = 'active';
let backListeners: { listener: () => boolean }[] = [];

let isPressing = false;
let held: (() => void)[] = [];

listen('appEvents.onState', (next: AppState) => {
  state = next;
  if (state === 'active') retestDeadlines();
});
listen('appEvents.onBack', () => backListeners.some(({ listener }) => tell(listener)));
listen('phone.onReset', () => {
  state = 'active';
});

export const appEvents: AppEvents = {
  ...instantAnswers('appEvents', {
    state: () => state,
    hideKeyboard() {
      if (inBrowser && isTextField(document.activeElement)) document.activeElement.blur();
    },
  }),
  ...phoneAnswers('appEvents', { hideSplash: async () => undefined }),
  showKeyboard: (field) => field?.focus(),
  afterPress(run) {
    if (!inBrowser) run();
    else if (isPressing) held.push(run);
    else setTimeout(run);
  },
  painted,
  whenIdle,
  onState: (listener) => listen('appEvents.onState', listener),
  onBack(listener) {
    const entry = { listener };
    backListeners = [entry, ...backListeners];
    return () => {
      backListeners = backListeners.filter((other) => other !== entry);
    };
  },
  onKeyboard: (listener) => listen('appEvents.onKeyboard', listener),
};

const NO_TEXT = [
  'button',
  'checkbox',
  'color',
  'file',
  'image',
  'radio',
  'range',
  'reset',
  'submit',
];

function isTextField(element: unknown): element is HTMLElement {
  if (element instanceof HTMLInputElement) return !NO_TEXT.includes(element.type);
  return element instanceof HTMLTextAreaElement;
}

if (inBrowser) {
  document.addEventListener('visibilitychange', () =>
    phone.emit('appEvents.onState', document.hidden ? 'background' : 'active'),
  );
  const press = (isDown: boolean) => () => {
    isPressing = isDown;
    if (isDown) return;
    // The click itself comes after the finger has left.
    for (const run of held) setTimeout(run);
    held = [];
  };
  window.addEventListener('pointerdown', press(true), true);
  window.addEventListener('pointerup', press(false), true);
  window.addEventListener('pointercancel', press(false), true);
  // On the window, so that an open dialog can take the key before.
  window.addEventListener('keyup', (event) => {
    if (event.key === 'Escape') phone.emit('appEvents.onBack');
  });
  // The browser makes room for its own keyboard, so it covers nothing.
  document.addEventListener('focusin', (event) => {
    if (isTextField(event.target)) phone.emit('appEvents.onKeyboard', true, 0);
  });
  document.addEventListener('focusout', (event) => {
    if (isTextField(event.target) && !isTextField(event.relatedTarget)) {
      phone.emit('appEvents.onKeyboard', false, 0);
    }
  });
}
