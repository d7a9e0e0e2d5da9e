import { instantAnswers } from '@/platform/phone';

export interface Haptics {
  success(): void;
  error(): void;
}

export const haptics: Haptics = instantAnswers('haptics', {
  success() {},
  error() {},
});
