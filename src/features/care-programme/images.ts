import { BASE_URL } from '@/core/config';
import type { Maybe } from '@/core/maybe';

/** Address of a picture of the care programme's library. It is open to everybody. */
export const getImagemUrl = (path: Maybe<string>) =>
  path
    ? `${BASE_URL}/zelora/app/v3/acervo-imagens/download/path?path=${encodeURIComponent(path)}`
    : undefined;
