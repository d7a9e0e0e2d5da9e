import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePagedList } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { Checkbox } from '@/forms/Checkbox';
import { ButtonGroup } from '@/ui/kit/ButtonGroup';
import { FilterButtons } from '@/ui/kit/FilterButtons';
import { space } from '@/ui/theme';
import type { FiltroBuscaPrestador } from '../records';
import { getPesquisaPrestadores } from '../services';
import { GuiaMedicoLista } from './GuiaMedicoLista';
import { NoProviders } from './NoProviders';
import { chipsOf, isByProximity, searchOf } from './search';
import { UnderMap } from './UnderMap';
import { useFavoritos } from './useFavoritos';
import { useLocalizacao } from './useLocalizacao';

const ORDERS = [
  { name: 'proximidade', value: 'proximidade' },
  { name: 'ordem alfabética', value: 'nome' },
] as const;

const NONE_AROUND = 'Nenhum prestador foi encontrado até 50 km da cidade selecionada';

/** What the search form found. Each change of order or filter is a new search. */
export function FormResults({ first }: { first: FiltroBuscaPrestador }) {
  const [filtro, setFiltro] = useState(first);
  const change = (changed: FiltroBuscaPrestador) => setFiltro({ ...filtro, ...changed });
  const mayWiden = usePermission(F.FUNC_BUSCA_CIDADES_PROXIMAS);
  const localizacao = useLocalizacao();
  useFavoritos({ quiet: true });

  const search = searchOf(filtro, localizacao.here);
  const lacksPosition = localizacao.isRefused && isByProximity(filtro);
  const found = usePagedList(
    getPesquisaPrestadores,
    localizacao.isReady && !lacksPosition && [search],
  );

  return (
    <UnderMap cidade={filtro.cidade} isLocated={Boolean(localizacao.here)} list={found}>
      <GuiaMedicoLista
        above={
          <>
            <ButtonGroup
              onChange={(tipoOrdenacao) => change({ tipoOrdenacao })}
              options={ORDERS}
              value={search.tipoOrdenacao}
            />
            <FilterButtons
              onChange={({ value }) => change({ [value]: undefined })}
              options={chipsOf(filtro)}
            />
            {mayWiden && filtro.urgenciaEmergencia && !isByProximity(filtro) && (
              <Checkbox
                label="Buscar cidades próximas"
                onChange={(buscarCidadesProximas) => change({ buscarCidadesProximas })}
                style={styles.around}
                value={filtro.buscarCidadesProximas}
              />
            )}
          </>
        }
        empty={<NoProviders text={search.buscarCidadesProximas ? NONE_AROUND : undefined} />}
        list={lacksPosition ? { ...found, data: [] } : found}
        localizacao={localizacao}
      />
    </UnderMap>
  );
}

const styles = StyleSheet.create({
  around: { marginHorizontal: space.m, marginVertical: space.s },
});
