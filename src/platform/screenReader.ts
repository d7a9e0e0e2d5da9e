import type { HostInstance } from 'react-native';
import { follow } from '@/platform/follow';
import { instantAnswers, listen, settings } from '@/platform/phone';

export interface ScreenReader {
  /** Says it after what is being said. Screens use `useLiveRegion`. */
  announce(text: string): void;
  /** Moves its cursor there, and leaves the keyboard where it is. Not in browsers. */
  moveTo(control: HostInstance): void;
  /** Whether one is on. Starts with the current state; browsers don't tell. */
  onState(listener: (isOn: boolean) => void): () => void;
}

const onChange = (report: (isOn: boolean) => void) =>
  listen('phone.onSet', () => report(settings().screenReader));

export const screenReader: ScreenReader = {
  ...instantAnswers('screenReader', {
    announce(_text: string) {},
    moveTo(_control: HostInstance) {},
  }),
  onState: (listener) => follow(async () => settings().screenReader, onChange, listener),
};
