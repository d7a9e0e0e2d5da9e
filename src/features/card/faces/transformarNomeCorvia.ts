import { capitalizeFirstLetterOfWords } from '@/core/format';

/** A cooperative's name without the brand, which the logo above it says already. */
export const transformarNomeCorvia = (nome: string) =>
  capitalizeFirstLetterOfWords(nome.toLowerCase().replace('corvia', '').trim());
