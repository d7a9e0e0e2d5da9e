import { getGeocodePosition, type Position } from '@/core/location';
import type { Cidade } from '@/forms/cities/cidades';

/** A city that the table doesn't know has only its name and state. */
type CidadeAtual = Partial<Cidade> & Pick<Cidade, 'nome' | 'uf'> & { position: Position };

/** The city that the phone is in, or nothing. */
export async function buscaCidade(): Promise<CidadeAtual | undefined> {
  const [place, { cidades }] = await Promise.all([
    getGeocodePosition(),
    import('@/forms/cities/cidades'),
  ]);
  if (!place) return undefined;
  const { cidade: nome, uf, position } = place;
  return { ...cidades.find((each) => each.nome === nome && each.uf === uf), nome, uf, position };
}
