import { failure, tell } from '@/core/http';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';

const tellFailure = () => void tell(failure('Não foi possível abrir o documento, tente novamente'));

/** Keeps a document on the phone and hands it to the viewer, without waiting for that to close. */
export const openDocument = (name: string, bytes: ArrayBuffer) =>
  files
    .write('documents', safeName(name), new Uint8Array(bytes))
    .then((uri) => void files.open(uri).catch(tellFailure), tellFailure);
