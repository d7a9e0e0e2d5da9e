import { DrawnPromptHost } from '@/platform/DrawnPromptHost';
import { listen, memberAnswers } from '@/platform/phone';
import {
  type AlertOptions,
  type ChoiceOptions,
  createQuestions,
  drawAlert,
  drawChoice,
  dropPrompt,
} from '@/platform/prompts';

export interface Alerts {
  /** Resolves to the pressed button's position, to nothing when dismissed. */
  show(alert: AlertOptions): Promise<number | undefined>;
  /** Resolves to the chosen option's position, to nothing when given up. */
  choose(choice: ChoiceOptions): Promise<number | undefined>;
}

let inTurn = createQuestions();

export const alerts: Alerts = memberAnswers('alerts', {
  show: (alert: AlertOptions) => inTurn(() => drawAlert(alert)),
  choose: (choice: ChoiceOptions) => inTurn(() => drawChoice(choice)),
});

/** Draws the questions; the root mounts it. */
export const AlertHost = DrawnPromptHost;

listen('phone.onReset', () => {
  dropPrompt();
  inTurn = createQuestions();
});
