import { createContext, type RefCallback, use } from 'react';
import type { HostInstance } from 'react-native';

/** The element that says what is wrong with the input above it. */
export const MessageId = createContext<string | undefined>(undefined);

/** Hears which element of an input a screen reader's cursor can stand on, such as the first option. */
export const ControlRef = createContext<RefCallback<HostInstance> | undefined>(undefined);

/** Lets screen readers say what is wrong with an input: browsers go by the element, phones by the hint. */
export function useErrorProps(error?: string | boolean) {
  const messageId = use(MessageId);
  return {
    'aria-invalid': Boolean(error),
    'aria-describedby': error ? messageId : undefined,
    accessibilityHint: typeof error === 'string' ? error : undefined,
  };
}

/** What is wrong with a group, for the option of it that a screen reader's cursor is led to. */
export const complaintOf = (question?: string, error?: string | boolean) =>
  typeof error === 'string' && error ? [question, error].filter(Boolean).join(': ') : undefined;
