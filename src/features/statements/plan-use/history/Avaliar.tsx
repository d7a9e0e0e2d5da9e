import { useNavigation, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { NotificacaoAvaliar } from '../rating/NotificacaoAvaliar';
import { useAvaliacao } from '../rating/useAvaliacao';
import { useHistorico } from './NotificacaoUsoPlanoProvider';
import type { UsoPlanoRoutes } from './routes';

export function Avaliar() {
  const { navigate } = useNavigation<UsoPlanoRoutes>();
  const { notificacao } = useParams<UsoPlanoRoutes, 'Avaliar'>();
  const avaliacao = useAvaliacao(notificacao, useHistorico().updateNotificacao);

  const backToDetail = () =>
    navigate('DetalhesNotificacaoUsoPlano', { notificacao: avaliacao.rated ?? notificacao });

  return (
    <Content fixedBar title="Avaliar Atendimento">
      <NotificacaoAvaliar avaliacao={avaliacao} next={backToDetail} />
    </Content>
  );
}
