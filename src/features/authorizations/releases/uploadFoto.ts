import { failure } from '@/core/http';
import { postUploadFotoSolicitacao } from './services';

/** Sends a photo of a request. The request is complete only if the answer to the last says so. */
export const uploadFoto: typeof postUploadFotoSolicitacao = async (file, isLast, { id }) => {
  const outcome = await postUploadFotoSolicitacao(file, isLast, { id });
  return outcome.ok && isLast && !outcome.data?.ok ? failure() : outcome;
};
