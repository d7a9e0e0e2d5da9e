import type { Maybe } from '@/core/maybe';
import { isMarkup } from '@/ui/kit/parseHtml';

/** What was typed as plain text keeps its lines. Markup brings its own. */
export const asHtml = (message: Maybe<string>) =>
  isMarkup(message ?? '') ? message : message?.replace(/\r?\n/g, '<br>');
