import type { Maybe, Received } from '@/core/maybe';
import { say } from '@/core/say';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { images } from '@/platform/images';

// Some of these functions are called by nobody: they stand here because the app's design has them.

export const getFileName = (path?: Maybe<string>) => path?.slice(path.lastIndexOf('/') + 1);

export const directoryPath = (path: string) => path.slice(0, path.lastIndexOf('/') + 1) || '/';

export function getExtensaoArquivo(name?: Maybe<string>) {
  if (name == null) return undefined;
  return name.includes('.') ? name.slice(name.lastIndexOf('.') + 1) : '';
}

export const nomeSemExtensao = (name?: Maybe<string>) => (name ?? '').replace(/(?<=.)\.[^.]*$/, '');

const MEDIA_TYPES: Record<string, string | undefined> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  pdf: 'application/pdf',
  xls: 'application/excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  word: 'application/msword',
  text: 'text/plain',
  txt: 'text/plain',
};

export const mimetypePorExtensao = (extension?: Maybe<string>) =>
  MEDIA_TYPES[extension?.toLowerCase() ?? ''];

const SHEETS = [
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.template',
  'text/csv',
];
const DOCUMENTS = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.template',
  'text/plain',
];

/** Which picture stands for a document: by its media type, else by its name. */
export function defineIconePorArquivo(
  name?: Maybe<string>,
  mediaType?: Maybe<string>,
): 'pdf' | 'xls' | 'doc' {
  if (mediaType === 'application/pdf') return 'pdf';
  if (SHEETS.includes(mediaType ?? '')) return 'xls';
  if (DOCUMENTS.includes(mediaType ?? '')) return 'doc';
  const extension = getExtensaoArquivo(name) ?? '';
  if (extension === 'pdf') return 'pdf';
  return ['xls', 'xlsx', 'numbers', 'csv'].includes(extension) ? 'xls' : 'doc';
}

const UPLOADS = 'pdf doc docx txt xls xlsx numbers png jpg jpeg'.split(' ');
const LARGEST_UPLOAD = 2_000_000;

export interface PickedFile {
  uri?: string;
  name?: string;
  fileName?: string;
  size?: number;
  fileSize?: number;
}

/** Whether a picked file may be sent: of a kind the cooperative takes, up to two million bytes. */
export const validarArquivo = (file?: Maybe<Received<PickedFile>>) =>
  Boolean(file?.uri) &&
  UPLOADS.includes(getExtensaoArquivo(file?.name ?? file?.fileName) ?? '') &&
  (file?.size || file?.fileSize || 0) <= LARGEST_UPLOAD;

const PICTURE_TYPES = ['image/jpg', 'image/png', 'image/jpeg', 'image/gif'];
const PICTURES = ['png', 'jpg', 'jpeg', 'gif'];

/** Whether an attachment is anything but a picture. */
export function isFile(attachment?: Maybe<Received<{ mimetype?: string; nome?: string }>>) {
  if (!attachment) return false;
  const { mimetype, nome } = attachment;
  if (mimetype) return !PICTURE_TYPES.includes(mimetype);
  return !PICTURES.includes(getExtensaoArquivo(nome) ?? '');
}

/** The content of a file that is about to be attached; tells the member when it cannot be read. */
export async function readAsBase64(uri: string) {
  try {
    return await files.readBase64(uri);
  } catch {
    say('error', 'Erro ao anexar arquivo.');
    return undefined;
  }
}

export const imageToBase64 = async (uri?: Maybe<string>) =>
  (uri && (await files.readBase64(uri))) || undefined;

export interface Shot {
  orientation?: string;
  width: number;
  height: number;
}

/** Some Android cameras store an upright photo lying on its side. */
export const setRotation = ({ orientation, width, height }: Shot) =>
  device.os === 'android' && orientation === 'portrait' && width > height ? -90 : 0;

/** A JPEG within size by size, without the data that cameras add. */
export const resizeImage = (uri: string, size: number, quality = 100, rotation = 0) =>
  images.resize(uri, { size, quality: quality / 100, rotation });
