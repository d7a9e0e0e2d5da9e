import { decodeCharacterReferences } from '@/core/format/characterReferences';

export interface ApiError {
  /** Such as "SEG-49"; empty when the failure carries none. */
  code: string;
  /** What the member reads. */
  message: string;
  /** Of the answer, when there was one. Nothing that the call sent is ever kept. */
  status?: number;
  body?: unknown;
  /** It was answered in good order, and the answer is no. */
  isNo?: true;
  /** It never went out. */
  isUnsent?: boolean;
  /** It may have been done all the same, and nobody can say. */
  isUnknown?: true;
}

export const DEFAULT_MESSAGE = 'Ocorreu um erro ao comunicar com o sistema, tente novamente';

/** For a fault of the app's own, which the connection must not be blamed for. */
export const UNEXPECTED_MESSAGE = 'Ocorreu um erro inesperado, tente novamente';

/** For a change whose answer is lost, where nothing tells what became of it. */
export const UNKNOWN_MESSAGE =
  'A conexão falhou e não sabemos se deu certo. Confira antes de tentar novamente.';

/** The same where the app looks for it at the next press, and does nothing twice. */
export const TRY_AGAIN_MESSAGE =
  'A conexão falhou e não sabemos se deu certo. Tente novamente: o que já foi feito não se repete.';

/**
 * The back end has said no. Whatever its status: with a reason it is an answer. The member reads it at
 * every press, and nothing is sent again by itself.
 */
export const isRefusal = ({ code, status = 0, isNo, body }: ApiError) =>
  isNo === true ||
  status === 401 ||
  code !== '' ||
  // A wrong password may be refused with a description alone.
  (status < 500 && Boolean(Object(body).error_description));

/** It won't answer that, however often it is asked: it is neither in trouble nor too busy. */
export const isDenied = ({ status = 0 }: ApiError) =>
  status >= 400 && status < 500 && status !== 408 && status !== 429;

/** Its message says more than that it failed: what a screen says in its place must not hide that. */
export const saysWhy = ({ code, isUnknown }: ApiError) => code !== '' || isUnknown === true;

/** It would say no again. A server in trouble has its reasons too, but they prove nothing. */
export const isLasting = (error: ApiError) => isRefusal(error) && (error.status ?? 0) < 500;

const CODE_IN_DESCRIPTION = /([A-Z]{3}-\d{1,4}): /;

/** Code and message of a refusal. */
export function getError({ data }: { data?: unknown }): ApiError {
  const { errorCode, errorMessage, error, error_description } = Object(data);
  if (errorCode && errorMessage) return { code: String(errorCode), message: String(errorMessage) };

  const description = error && error_description ? String(error_description) : '';
  const [found, code] = CODE_IN_DESCRIPTION.exec(description) ?? [];
  if (!found || !code) return { code: '', message: DEFAULT_MESSAGE };
  return { code, message: decodeCharacterReferences(description.replace(found, '')) };
}
