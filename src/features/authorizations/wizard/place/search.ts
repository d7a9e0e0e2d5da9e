import { removerAcentos } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { FiltroPesquisaPrestador, Prestador } from '@/features/directory';
import type { FiltroLocal } from '../record';

/** The types of provider at which a procedure can be done. */
export const TIPOS_PRESTADOR = [1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16, 17];

export const searchOf = (filtro: FiltroLocal, rede: Maybe<string>): FiltroPesquisaPrestador => ({
  municipio: filtro.cidade?.ibge,
  tipoPrestador: TIPOS_PRESTADOR,
  bairro: removerAcentos(filtro.bairro),
  especialidade: filtro.especialidade?.id,
  nomePrestador: removerAcentos(filtro.nome),
  // The whole code, where the directory sends only its beginning.
  plano: rede ?? undefined,
});

export const emptyTextOf = ({ nome, bairro, especialidade }: FiltroLocal) =>
  nome || bairro || especialidade
    ? 'Nenhum prestador para a busca informada'
    : 'Nenhum local de realização encontrado para a cidade selecionada';

/** Where in that city the provider attends, each neighbourhood once. */
export function bairrosOf({ enderecos }: Prestador, ibge: number | undefined) {
  const inCity = enderecos?.filter(({ municipio }) => Number(municipio?.codigo) === ibge) ?? [];
  return [...new Set(inCity.flatMap(({ bairro }) => bairro || []))];
}
