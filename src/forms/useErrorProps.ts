import { createContext, use } from 'react';

/** The element that says what is wrong with the input above it. */
export const MessageId = createContext<string | undefined>(undefined);

/** Lets screen readers say what is wrong with an input: browsers go by the element, phones by the hint. */
export function useErrorProps(error?: string | boolean) {
  const messageId = use(MessageId);
  return {
    'aria-invalid': Boolean(error),
    'aria-describedby': error ? messageId : undefined,
    accessibilityHint: typeof error === 'string' ? error : undefined,
  };
}
