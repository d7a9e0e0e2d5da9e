import { getExtensaoArquivo } from '@/core/util/files';
import { files } from '@/platform/files';

// These functions are called by nobody: they stand here because the app's design has them.

/** An attachment of the back end with a copy of its own on the phone. */
export interface KeptAnexo {
  id: string | number;
  /** Its name when it was picked. */
  nome: string;
  /** Where the copy is. */
  image?: string;
  data?: string;
}

export const fileName = ({ id, nome }: KeptAnexo) => `${id}.${getExtensaoArquivo(nome)}`;

/** The address of the copy; nothing when the phone has none. */
export const verifyFile = (anexo: KeptAnexo) => files.find('app', fileName(anexo));

export async function deleteList(anexos: KeptAnexo[] = []) {
  const copies = anexos.map(({ image, data }) => (image || data)?.trim());
  await Promise.all(copies.map((copy) => copy && files.remove(copy)));
}
