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
  /** Resolves to the pressed button's position, to nothing when dismissed or asked already. */
  show(alert: AlertOptions): Promise<number | undefined>;
  /** Resolves to the chosen option's position, to nothing when given up or asked already. */
  choose(choice: ChoiceOptions): Promise<number | undefined>;
}

let ask = createQuestions();

export const alerts: Alerts = memberAnswers('alerts', {
  show: (alert: AlertOptions) => ask(alert, () => drawAlert(alert)),
  choose: (choice: ChoiceOptions) => ask(choice, () => drawChoice(choice)),
});

/** Draws the questions; the root mounts it. */
export const AlertHost = DrawnPromptHost;

listen('phone.onReset', () => {
  dropPrompt();
  ask = createQuestions();
});
