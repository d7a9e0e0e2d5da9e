import { clock } from '@/platform/clock';

/**
 * Called when a drag ends. Browsers end one with a click on what lay under the pointer, which would
 * press it; phones do not.
 */
export function dropClick() {
  const drop = (event: Event) => event.stopPropagation();
  window.addEventListener('click', drop, true);
  clock.after(0, () => window.removeEventListener('click', drop, true));
}
