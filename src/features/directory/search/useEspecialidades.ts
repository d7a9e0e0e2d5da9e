import { useLoad } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import type { FiltroMenuGuiaMedico } from '../home/options';
import { getEspecialidades } from '../services';
import { fetchEspecialidades } from '../specialties';

/** The specialties that a city has for that type of provider, by name. */
export function useEspecialidades(ibge: number | undefined, filtro: FiltroMenuGuiaMedico) {
  const { tipoPrestador, filtroRede } = filtro;
  const table = useAppSelector(({ guiaMedico }) => guiaMedico.especialidades);
  const offered = useLoad(
    getEspecialidades,
    ibge !== undefined && [{ codigoIbge: ibge, tipoPrestador, pesquisarTodosPlanos: !filtroRede }],
  );
  // The directory's home has asked for the table, but may have got none.
  const anew = useLoad(fetchEspecialidades, offered.data && table.length === 0 && []);

  return {
    list: table.filter(({ id }) => offered.data?.includes(id)),
    isLoading: offered.isLoading || anew.isLoading,
    hasNone: offered.data?.length === 0,
    retry: [offered, anew].find(({ error }) => error)?.reload,
  };
}
