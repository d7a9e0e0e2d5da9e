import { ScrollView, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { FixedBottom } from '@/ui/kit/FixedBottom';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { usePull } from '@/ui/kit/usePull';
import { Page } from '@/ui/styleGuide';
import { usos } from '../../topics';
import { DetalheUso } from '../DetalheUso';
import { listedIn, type NotificacaoUso } from '../notificacao';
import { UsoActions } from '../UsoActions';
import { useHistorico } from './NotificacaoUsoPlanoProvider';
import type { UsoPlanoRoutes } from './routes';

/** While an answer that was given earlier is on its way, nobody can say how the use stands. */
const untilAnswered = async (_use: NotificacaoUso['idEvento']) => success(await usos.settled());

export function DetalhesNotificacaoUsoPlano() {
  const { navigate } = useNavigation<UsoPlanoRoutes>();
  const { notificacao: opened } = useParams<UsoPlanoRoutes, 'DetalhesNotificacaoUsoPlano'>();
  const { notificacoes, updateNotificacao } = useHistorico();
  const contentStyle = useContentStyle(true);
  const refreshControl = usePull(notificacoes);
  const answers = useLoad(untilAnswered, [opened.idEvento]);
  // The list hears of every answer, also of a rating that the member didn't wait for.
  const shown = listedIn(notificacoes.data, opened) ?? opened;

  return (
    <View style={Page}>
      <Header label="Histórico de uso" type="arrow" />
      <Load fullSize load={answers}>
        {() => (
          <>
            <ScrollView contentContainerStyle={contentStyle} refreshControl={refreshControl}>
              <DetalheUso notificacao={shown} />
            </ScrollView>
            <FixedBottom>
              <UsoActions
                notificacao={shown}
                onAnswer={updateNotificacao}
                onPressAvaliar={(notificacao) => navigate('Avaliar', { notificacao })}
              />
            </FixedBottom>
          </>
        )}
      </Load>
    </View>
  );
}
