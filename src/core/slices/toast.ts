import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { generateUniqueKey } from '@/core/util/uniqueKey';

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
}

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
      prepare: (payload: Omit<ToastMessage, 'id'>) => ({
        payload: { ...payload, id: generateUniqueKey() },
      }),
      reducer(queue, { payload }: PayloadAction<ToastMessage>) {
        if (!queue.some(({ message }) => message === payload.message)) queue.push(payload);
      },
    },
    removeToast: (queue, { payload }: PayloadAction<string>) =>
      queue.filter(({ id }) => id !== payload),
  },
});

export const { toast, removeToast } = slice.actions;
export const toastSlices = { toast: { reducer: slice.reducer, owner: 'login' } } as const;
