// Documents that the member reads in another app.
import { failure, tell } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { links } from '@/platform/links';

const NOT_OPENED = 'Não foi possível abrir o documento, tente novamente';

const telling = (message: string) => () => void tell(failure(message));

/** Hands a file to the phone's viewer, without waiting for that to close. */
export const openFile = (uri: string, message = NOT_OPENED) =>
  void files.open(uri).catch(telling(message));

/** Keeps a document on the phone, and opens it. */
export const openDocument = (
  name: string,
  content: ArrayBuffer | { base64: string },
  message = NOT_OPENED,
) =>
  files
    .write('documents', safeName(name), 'base64' in content ? content : new Uint8Array(content))
    .then((uri) => void files.open(uri).catch(telling(message)), telling(message));

/**
 * Opens an address of the back end, which must be one of the web. Call it within the press, with
 * the promise of an address still to come: browsers open no window later.
 */
export const openLink = (
  address: Maybe<string> | Promise<string | undefined>,
  message = NOT_OPENED,
) => links.open(address ?? '').catch(telling(message));
