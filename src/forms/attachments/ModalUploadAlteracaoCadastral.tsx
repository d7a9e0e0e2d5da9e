import { type Ref, useImperativeHandle } from 'react';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { enviarAnexo, type RespostaEnvio } from './postAnexo';
import { UploadDialog } from './UploadDialog';
import { useUploads } from './useUploads';

export interface ModalUploadAlteracaoCadastralHandle {
  /** Takes the photos' addresses and the documents that they show. */
  upload(uris: string[], documentos: (number | string)[]): Promise<void>;
}

interface ModalUploadAlteracaoCadastralProps {
  idSolicitacao: number;
  onError: () => void;
  /** Receives the answer to the last photo. */
  onUploaded?: (answer: RespostaEnvio | undefined) => void;
  ref?: Ref<ModalUploadAlteracaoCadastralHandle>;
}

/** Sends the photos of a registration change one by one, each with a bar of its own. */
export function ModalUploadAlteracaoCadastral({
  idSolicitacao,
  onError,
  onUploaded,
  ref,
}: ModalUploadAlteracaoCadastralProps) {
  const { state, sendAll, showProgress, hide } = useUploads();

  useImperativeHandle(ref, () => ({
    async upload(uris, documentos) {
      const outcome = await sendAll(idSolicitacao, uris, (index, isLast) => {
        showProgress(0);
        const photo = {
          uri: uris[index] as string,
          name: `${generateUniqueKey()}.jpg`,
          type: 'image/jpeg',
        };
        return enviarAnexo(idSolicitacao, photo, isLast, documentos, ({ loaded, total = loaded }) =>
          showProgress((100 * loaded) / total),
        );
      });
      hide();
      if (outcome.ok) onUploaded?.(outcome.data);
      else onError();
    },
  }));

  return <UploadDialog {...state} borderRadius={6} />;
}
