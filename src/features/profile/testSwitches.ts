import { screen, waitFor } from '@/testing';

/** Waits until the switch of that name stands so, and can be moved again. */
export const rests = (name: string, checked: boolean) =>
  waitFor(() => screen.getByRole('switch', { name, checked, disabled: false }));
