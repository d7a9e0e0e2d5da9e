import { generateUniqueKey } from '@/core/util/uniqueKey';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';

/** The register takes photos under this one type, and names that it hasn't seen. */
export const fotoEnvio = ({ uri }: ArquivoAnexo) => ({
  uri,
  name: `${generateUniqueKey()}.jpg`,
  type: 'image/jpeg',
});
