import type { ReactNode } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { markUsed } from '@/core/reviews';
import { useLoggedIn } from '@/core/session';
import { List } from '@/ui/kit/List';
import type { Rows } from '@/ui/kit/useListEnd';
import type { Prestador } from '../records';
import type { GuiaMedicoRoutes } from '../routes';
import { GuiaMedicoBuscaItem } from './GuiaMedicoBuscaItem';
import { NoPosition } from './NoProviders';
import type { Localizacao } from './useLocalizacao';

interface GuiaMedicoListaProps {
  list: Rows<Prestador>;
  localizacao: Localizacao;
  above?: ReactNode;
  empty: ReactNode;
}

export function GuiaMedicoLista({ list, localizacao, above, empty }: GuiaMedicoListaProps) {
  const navigation = useNavigation<GuiaMedicoRoutes>();
  const isLoggedIn = useLoggedIn();
  const { here, isReady, isRefused, ask, isAsking } = localizacao;

  function open(prestador: Prestador) {
    if (isLoggedIn) markUsed(F.PAGE_GUIA_MEDICO);
    navigation.navigate('GuiaMedicoDetails', { prestador });
  }

  return (
    <List
      above={above}
      empty={isRefused ? <NoPosition isAsking={isAsking} onPress={ask} /> : empty}
      list={{ ...list, isLoading: list.isLoading || (!isReady && !list.error) }}
      padding={false}
      renderRow={(prestador) => (
        <GuiaMedicoBuscaItem
          here={here}
          hasStar={isLoggedIn}
          onPress={open}
          prestador={prestador}
        />
      )}
      rowKey={({ id }, index) => `${id} ${index}`}
    />
  );
}
