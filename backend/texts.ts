export const withoutAccents = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');

/** For comparing what people type, whatever its accents and capitals. */
export const plain = (text: string) => withoutAccents(text).toLowerCase();
