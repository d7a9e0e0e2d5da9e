import { type ReactNode, useSyncExternalStore } from 'react';
import { DrawnPrompt } from '@/platform/DrawnPrompt';
import { onPrompt, openPrompt } from '@/platform/prompts';

/** Mounted once, at the root of the app. What stands in it lies over each question as it comes. */
export function DrawnPromptHost({ children }: { children?: ReactNode }) {
  const prompt = useSyncExternalStore(onPrompt, openPrompt);
  return prompt ? (
    <DrawnPrompt key={prompt.id} prompt={prompt}>
      {children}
    </DrawnPrompt>
  ) : null;
}
