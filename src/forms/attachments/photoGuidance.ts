import { storage } from '@/platform/storage';

/** Set when the member does not want to see how to take a good photo again. */
export const STORAGE_IGNORE_ORIENTACOES = 'IGNORE_ORIENTACOES_FOTOS';

export const limparIgnoreOrientacoes = () => storage.remove(STORAGE_IGNORE_ORIENTACOES);
