import { instantAnswers } from '@/platform/phone';

export interface ScreenReader {
  /** Says it after what is being said. Screens use `useLiveRegion`. */
  announce(text: string): void;
}

export const screenReader: ScreenReader = instantAnswers<ScreenReader>('screenReader', {
  announce() {},
});
