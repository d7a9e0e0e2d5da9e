import type { Maybe } from '@/core/maybe';

/** What was typed as plain text keeps its lines. Markup brings its own. */
export const asHtml = (message: Maybe<string>) =>
  /<\/?[a-z]/i.test(message ?? '') ? message : message?.replace(/\r?\n/g, '<br>');
