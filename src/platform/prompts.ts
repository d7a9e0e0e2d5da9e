// Questions that the app draws itself, where the phone has none of its own for them.
import { createEvent } from '@/platform/event';
import { createTurns } from '@/platform/inTurn';

export interface PromptButton {
  text: string;
  style?: 'cancel' | 'destructive';
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** "OK" when left out. */
  buttons?: PromptButton[];
  /** Whether a tap outside or the back key closes it. */
  dismissable?: boolean;
}

export interface ChoiceOptions {
  title?: string;
  options: string[];
  /** Position of the option that gives up. */
  cancel?: number;
  /** Position of the option in red. */
  destructive?: number;
}

interface Prompt extends AlertOptions {
  look: 'dialog' | 'sheet';
  buttons: PromptButton[];
}

export interface OpenPrompt extends Prompt {
  id: number;
  answer(index?: number): void;
}

const answered = createEvent<[]>();
let answers = 0;

/** How many questions have been answered. What lay beneath the last one is under the finger now. */
export const answersGiven = () => answers;
export const onAnswered = answered.on;

/**
 * Asks one question after another, whoever draws them. One that is asked already comes of a double
 * press: it gets no answer.
 */
export function createQuestions() {
  const inTurn = createTurns();
  const waiting = new Set<string>();
  return async <T>(question: AlertOptions | ChoiceOptions, ask: () => Promise<T>) => {
    const text = JSON.stringify(question);
    if (waiting.has(text)) return undefined;
    waiting.add(text);
    try {
      return await inTurn(ask);
    } finally {
      waiting.delete(text);
      answers += 1;
      answered.emit();
    }
  };
}

let open: OpenPrompt | undefined;
let count = 0;
const changed = createEvent<[]>();

export const openPrompt = () => open;
export const onPrompt = changed.on;

function setOpen(next?: OpenPrompt) {
  open = next;
  changed.emit();
}

function drawPrompt(prompt: Prompt): Promise<number | undefined> {
  return new Promise((resolve) => {
    const asked: OpenPrompt = {
      ...prompt,
      id: ++count,
      answer(index) {
        // A second tap must not answer the next question.
        if (open !== asked) return;
        setOpen();
        resolve(index);
      },
    };
    setOpen(asked);
  });
}

export const dropPrompt = () => setOpen();

/** Resolves to the pressed button's position, to nothing when dismissed. */
export const drawAlert = ({ buttons = [{ text: 'OK' }], ...alert }: AlertOptions) =>
  drawPrompt({ look: 'dialog', buttons, ...alert });

/** Resolves to the chosen option's position, to nothing when given up. */
export async function drawChoice({ title, options, cancel, destructive }: ChoiceOptions) {
  const buttons = options.map((text, index): PromptButton => {
    if (index === destructive) return { text, style: 'destructive' };
    return index === cancel ? { text, style: 'cancel' } : { text };
  });
  const index = await drawPrompt({ look: 'sheet', title, buttons, dismissable: true });
  return index === cancel ? undefined : index;
}
