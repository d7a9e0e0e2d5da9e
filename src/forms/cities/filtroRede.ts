import type { Maybe } from '@/core/maybe';
import { getState } from '@/core/store';
import type { Cidade } from './cidades';

export type FiltroRede = (cidade: Pick<Cidade, 'ibge' | 'uf'>) => boolean;

/** Which cities the network of a plan covers; nothing when it covers them all. */
export function getFiltroRede(
  plano?: Maybe<string>,
  cartao?: Maybe<string>,
): FiltroRede | undefined {
  const { singular, cartoes, usuario } = getState().beneficiario;

  switch (plano?.slice(0, 2)) {
    case 'RB':
    case 'MU': {
      const card = cartoes?.find(({ numero }) => numero === (cartao || usuario?.cartao));
      return (
        among(card?.cidades?.map(Number), ({ ibge }) => ibge) ??
        among(
          singular?.cidades?.map(({ codigoIbge }) => Number(codigoIbge)),
          ({ ibge }) => ibge,
        )
      );
    }
    case 'ES':
      return among(singular?.uf ? [singular.uf] : [], ({ uf }) => uf);
    case 'RA': {
      const network = singular?.redes?.find(({ nome }) => nome === plano);
      return among(network?.abrangencia, ({ uf }) => uf);
    }
    default:
      return undefined;
  }
}

/** An empty list limits nothing. */
function among<Key>(
  keys: Maybe<Key[]>,
  keyOf: (cidade: Parameters<FiltroRede>[0]) => Key,
): FiltroRede | undefined {
  if (!keys?.length) return undefined;
  const allowed = new Set(keys);
  return (cidade) => allowed.has(keyOf(cidade));
}
