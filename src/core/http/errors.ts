import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { decodeCharacterReferences } from '@/core/format/characterReferences';
import { dispatch, getState } from '@/core/store';

export interface ApiError {
  /** Such as "SEG-49"; empty when the failure carries none. */
  code: string;
  /** What the member reads. */
  message: string;
}

/** What is kept of a failed call: its answer, or why there was none. Never anything it sent. */
export interface Failure {
  status?: number;
  data?: unknown;
  headers?: Record<string, unknown>;
  code?: string;
  message?: string;
}

declare module '@/core/store' {
  interface StateTree {
    /** The last failure of each path template, until somebody asks for it. */
    error: Record<string, Failure | undefined>;
  }
}

const slice = createSlice({
  name: 'error',
  initialState: {} as Record<string, Failure | undefined>,
  reducers: {
    setError: (state, { payload }: PayloadAction<{ type: string; error: Failure }>) => ({
      ...state,
      [payload.type]: payload.error,
    }),
    consumeError(state, { payload: template }: PayloadAction<string>) {
      delete state[template];
    },
  },
});

export const { setError, consumeError } = slice.actions;
export const errorReducers = { error: slice.reducer };

export const DEFAULT_MESSAGE = 'Ocorreu um erro ao comunicar com o sistema, tente novamente';

const CODE_IN_DESCRIPTION = /([A-Z]{3}-\d{1,4}): /;

const record = (value: unknown) =>
  (typeof value === 'object' && value !== null ? value : {}) as Record<string, unknown>;

export function getError(failure: { data?: unknown } | undefined): ApiError {
  const { errorCode, errorMessage, error, error_description } = record(failure?.data);
  if (errorCode && errorMessage) return { code: String(errorCode), message: String(errorMessage) };

  const description = error && error_description ? String(error_description) : '';
  const [found, code] = CODE_IN_DESCRIPTION.exec(description) ?? [];
  if (!found || !code) return { code: '', message: DEFAULT_MESSAGE };
  return { code, message: decodeCharacterReferences(description.replace(found, '')) };
}

type Target = string | { url: string };

type WithError = (code: string, message: string) => unknown;
type WithBody = (body: Record<string, unknown>) => unknown;

/**
 * Tells whether the last call of a service failed, and forgets that failure. A callback that
 * answers true or false decides the result itself and leaves the failure for the next question.
 * With `raw` the callback gets the answer's body in place of code and message.
 */
export function hasError(target: Target, onError?: WithError, raw?: false): boolean;
export function hasError(target: Target, onError: WithBody, raw: true): boolean;
export function hasError(target: Target, onError?: WithError | WithBody, raw = false): boolean {
  const template = typeof target === 'string' ? target : target.url;
  const failure = getState().error[template];
  if (!failure) return false;

  if (onError && raw) {
    const { headers, ...body } = record(failure.data);
    dispatch(consumeError(template));
    (onError as WithBody)(body);
    return true;
  }
  if (onError) {
    const { code, message } = getError(failure);
    const decided = (onError as WithError)(code, message);
    if (typeof decided === 'boolean') return decided;
  }
  dispatch(consumeError(template));
  return true;
}
