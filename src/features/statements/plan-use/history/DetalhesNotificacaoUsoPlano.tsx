import { ScrollView, View } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { FixedBottom } from '@/ui/kit/FixedBottom';
import { Header } from '@/ui/kit/Header';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page } from '@/ui/styleGuide';
import { DetalheUso } from '../DetalheUso';
import { listedIn } from '../notificacao';
import { UsoActions } from '../UsoActions';
import { useHistorico } from './NotificacaoUsoPlanoProvider';
import type { UsoPlanoRoutes } from './routes';

export function DetalhesNotificacaoUsoPlano() {
  const { navigate } = useNavigation<UsoPlanoRoutes>();
  const { notificacao: opened } = useParams<UsoPlanoRoutes['DetalhesNotificacaoUsoPlano']>();
  const { notificacoes, updateNotificacao } = useHistorico();
  const contentStyle = useContentStyle(true);
  // The list hears of every answer, also of a rating that the member didn't wait for.
  const shown = listedIn(notificacoes.data, opened) ?? opened;

  return (
    <View style={Page}>
      <Header label="Histórico de uso" type="arrow" />
      <ScrollView contentContainerStyle={contentStyle}>
        <DetalheUso notificacao={shown} />
      </ScrollView>
      <FixedBottom>
        <UsoActions
          notificacao={shown}
          onAnswer={updateNotificacao}
          onPressAvaliar={(notificacao) => navigate('Avaliar', { notificacao })}
        />
      </FixedBottom>
    </View>
  );
}
