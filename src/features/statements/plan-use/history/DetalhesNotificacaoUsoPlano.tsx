import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { usePull } from '@/ui/kit/usePull';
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
  const answers = useLoad(untilAnswered, [opened.idEvento]);
  // The list hears of every answer, also of a rating that the member didn't wait for.
  const shown = listedIn(notificacoes.data, opened) ?? opened;

  return (
    <Content
      fixedBar
      footer={
        answers.data !== undefined && (
          <UsoActions
            notificacao={shown}
            onAnswer={updateNotificacao}
            onPressAvaliar={(notificacao) => navigate('Avaliar', { notificacao })}
          />
        )
      }
      refreshControl={usePull(notificacoes)}
      title="Histórico de uso"
    >
      <Load load={answers}>{() => <DetalheUso notificacao={shown} />}</Load>
    </Content>
  );
}
