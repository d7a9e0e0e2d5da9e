import { storage } from '@/platform/storage';

/** Set when the member does not want to see how to take a good photo again. */
export const IGNORE_ORIENTACOES_FOTOS = 'IGNORE_ORIENTACOES_FOTOS';

export const limparIgnoreOrientacoes = () => storage.remove(IGNORE_ORIENTACOES_FOTOS);
