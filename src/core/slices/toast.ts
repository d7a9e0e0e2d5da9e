import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';

export const ToastTypeUser = {
  error: 'error',
  warning: 'warning',
  success: 'success',
  info: 'info',
  infogreen: 'infogreen',
  infored: 'infored',
  infopurple: 'infopurple',
  infoyellow: 'infoyellow',
} as const;

export type ToastType = keyof typeof ToastTypeUser;

export interface ToastMessage {
  id: string;
  message: string;
  type: ToastType;
  /** It speaks of what may lie under it, and presses reach that. */
  letsThrough?: boolean;
  /** Milliseconds since the epoch. */
  saidAt: number;
}

/** Requests that fail together have one message between them. */
const TOGETHER = 500;

declare module '@/core/store' {
  interface StateTree {
    toast: ToastMessage[];
  }
}

const slice = createSlice({
  name: 'toast',
  initialState: [] as ToastMessage[],
  reducers: {
    toast: {
      prepare: (payload: Omit<ToastMessage, 'id' | 'saidAt'>) => ({
        payload: { ...payload, id: generateUniqueKey(), saidAt: clock.now() },
      }),
      reducer(queue, { payload }: PayloadAction<ToastMessage>) {
        const same = queue.find(({ message }) => message === payload.message);
        if (!same) return void queue.push(payload);
        if (payload.saidAt - same.saidAt < TOGETHER) return;
        // It appears anew, for its whole time: who tries again sees that something has happened.
        same.id = payload.id;
        same.saidAt = payload.saidAt;
      },
    },
    removeToast: (queue, { payload }: PayloadAction<string>) =>
      queue.filter(({ id }) => id !== payload),
  },
});

export const { toast, removeToast } = slice.actions;
export const toastSlices = { toast: { reducer: slice.reducer, owner: 'login' } } as const;
