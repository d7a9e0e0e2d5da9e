import { removerAcentos } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Coordinates } from '@/platform/position';
import { type FiltroBuscaPrestador, type FiltroPesquisaPrestador, isChosen } from '../records';

export const isByProximity = ({ tipoOrdenacao }: FiltroBuscaPrestador) => tipoOrdenacao !== 'nome';

/** What the back end is asked, in the order in which it expects the keys. */
export const searchOf = (
  filtro: FiltroBuscaPrestador,
  here: Maybe<Coordinates>,
): FiltroPesquisaPrestador => ({
  municipio: filtro.cidade?.ibge,
  tipoPrestador: filtro.tipo,
  bairro: removerAcentos(filtro.bairro).trim(),
  especialidade: filtro.especialidade?.id,
  nomePrestador: removerAcentos(filtro.nome).trim(),
  urgenciaEmergencia: filtro.urgenciaEmergencia ? '1' : undefined,
  plano: filtro.filtroRede ? filtro.plano : undefined,
  tipoOrdenacao: isByProximity(filtro) ? 'proximidade' : 'nome',
  latitude: here?.latitude,
  longitude: here?.longitude,
  buscarCidadesProximas: filtro.buscarCidadesProximas && !isByProximity(filtro),
  buscaExata: filtro.buscaExata,
});

/** Each `value` is the field that goes with its chip. */
export const chipsOf = ({ cidade, bairro, nome, especialidade }: FiltroBuscaPrestador) => [
  { value: 'cidade', label: cidade?.nome, fixed: true },
  { value: 'bairro', label: bairro?.trim() },
  { value: 'nome', label: nome?.trim() },
  { value: 'especialidade', label: isChosen(especialidade) ? especialidade?.descricao : undefined },
];
