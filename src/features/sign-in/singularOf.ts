/** The first digits of a card are the code of its cooperative. */
export const singularOf = (cartao: string) => cartao.slice(0, 4);
