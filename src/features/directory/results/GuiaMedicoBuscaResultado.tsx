import { View } from 'react-native';
import { useParams } from '@/core/navigation';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import type { GuiaMedicoRoutes } from '../routes';
import { FormResults } from './FormResults';
import { GuiaResults } from './GuiaResults';
import { Favoritos, Recentes } from './OwnLists';

const TITLES = {
  form: 'RESULTADO BUSCA',
  guia: 'RESULTADO BUSCA',
  favoritos: 'FAVORITOS',
  recentes: 'RECENTES',
};

/** The four lists of providers. */
export function GuiaMedicoBuscaResultado() {
  const { tipo = 'form', filtro = {} } = useParams<GuiaMedicoRoutes, 'GuiaMedicoBuscaResultado'>();

  return (
    <View style={Page}>
      <Header label={TITLES[tipo]} type="arrow" />
      {tipo === 'form' && <FormResults first={filtro} />}
      {tipo === 'guia' && <GuiaResults first={filtro.evento ?? ''} />}
      {tipo === 'favoritos' && <Favoritos />}
      {tipo === 'recentes' && <Recentes />}
    </View>
  );
}
