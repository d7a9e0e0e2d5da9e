import type { Cartao } from '@/core/member';

/** Care network and its kind, as cards name them. */
export const redeOf = ({ rede, tipoRedeDesc }: Cartao) =>
  [rede, tipoRedeDesc].filter(Boolean).join(' ');
