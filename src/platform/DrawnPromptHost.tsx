import { useSyncExternalStore } from 'react';
import { DrawnPrompt } from '@/platform/DrawnPrompt';
import { onPrompt, openPrompt } from '@/platform/prompts';

/** Mounted once, at the root of the app. */
export function DrawnPromptHost() {
  const prompt = useSyncExternalStore(onPrompt, openPrompt);
  return prompt ? <DrawnPrompt prompt={prompt} /> : null;
}
