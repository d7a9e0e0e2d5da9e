import { type Ref, useImperativeHandle } from 'react';
import type { Outcome, Service } from '@/core/http';
import { mimetypePorExtensao } from '@/core/util/files';
import { afterDialog } from '@/ui/kit/dialogs';
import type { Progress } from '../progress';
import type { ArquivoAnexo } from './arquivoAnexo';
import type { ArquivoEnvio } from './postAnexo';
import { UploadDialog } from './UploadDialog';
import { useUploads } from './useUploads';

/**
 * Sends one file and resolves to the back end's answer. `extra` says which request it belongs to;
 * the flag is true for the last file, where the sending `marksLast`. The bar moves on by itself after
 * each file; who knows better moves it meanwhile, from 0 to 100.
 */
export type UploadFunction<Extra, Answer> = Service<
  [file: ArquivoEnvio, isLast: boolean, extra: Extra, showProgress: (percent: number) => void],
  Answer | undefined
>;

export interface ModalUploadHandle<Extra, Answer> {
  /** Tried again with the same files and `extra`, it goes on at the file that failed. */
  upload(
    files: (string | ArquivoAnexo)[],
    /** Receives the answer to the last file once the dialog has gone. */
    onFinish: (answer: Answer | Record<string, never>) => void,
    onError: () => void,
    extra: Extra,
  ): Promise<void>;
}

interface ModalUploadProps<Extra, Answer> {
  uploadFunction: UploadFunction<Extra, Answer>;
  ref?: Ref<ModalUploadHandle<Extra, Answer>>;
}

/**
 * Sends the attachments of a request one by one. No screen uses it, for they have `useSending`: it
 * stands here because the app's design has it.
 */
export function ModalUpload<Extra, Answer>({
  uploadFunction,
  ref,
}: ModalUploadProps<Extra, Answer>) {
  const { state, sendFiles, hide } = useFileUploads(uploadFunction, true);

  useImperativeHandle(ref, () => ({
    async upload(files, onFinish, onError, extra) {
      const anexos = files.map((file) => (typeof file === 'string' ? { uri: file } : file));
      const outcome = await sendFiles(anexos, extra);
      hide();
      afterDialog(() => (outcome.ok ? onFinish(outcome.data ?? {}) : onError()));
    },
  }));

  return <UploadDialog {...state} />;
}

/** Uploads in which each file moves the bar by the same step. */
export function useFileUploads<Extra, Answer>(
  uploadFunction: UploadFunction<Extra, Answer>,
  marksLast: boolean,
  kept?: Progress['arrived'],
) {
  const { sendAll, showProgress, ...uploads } = useUploads(marksLast, kept);

  const sendFiles = <End = Answer>(
    anexos: ArquivoAnexo[],
    extra: Extra,
    finish?: () => Promise<Outcome<End>>,
  ) =>
    sendAll(
      extra,
      anexos.map(({ uri }) => uri),
      async (index, isLast) => {
        const file = toSend(anexos[index] as ArquivoAnexo, index);
        const outcome = await uploadFunction(file, isLast, extra, showProgress);
        if (outcome.ok) showProgress(((index + 1) * 100) / anexos.length);
        return outcome;
      },
      finish,
    );

  return { ...uploads, sendFiles };
}

/** The back end goes by the extension, so the type follows it, whatever the picker said. */
export function toSend(anexo: ArquivoAnexo, index: number): ArquivoEnvio {
  const [usual, usualType] = anexo.name ? ['pdf', 'application/pdf'] : ['png', 'image/png'];
  const extension = extensionOf(anexo.name || anexo.uri) ?? usual;
  return {
    ...anexo,
    name: `foto_${index}.${extension}`,
    type: mimetypePorExtensao(extension) ?? usualType,
  };
}

/** Letters and digits after the last piece's point: names and addresses come from outside. */
const extensionOf = (place: string) => /\.([a-z\d]+)(\?[^/]*)?$/i.exec(place)?.[1];
