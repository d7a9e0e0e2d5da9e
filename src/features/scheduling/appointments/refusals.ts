import type { ApiError } from '@/core/http';
import { alerts } from '@/platform/alerts';
import { isRegraDaAgenda } from './services';

/** A toast passes too soon for a rule that the member has to act on. */
export function explainRefusal(title: string, { code, message }: ApiError) {
  if (!isRegraDaAgenda(code)) return;
  void alerts.show({ title, message: message.replace(new RegExp(`^${code}: `), '') });
}
