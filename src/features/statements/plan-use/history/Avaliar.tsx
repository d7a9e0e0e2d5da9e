import { View } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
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
    <View style={Page}>
      <Header label="Avaliar Atendimento" type="arrow" />
      <NotificacaoAvaliar avaliacao={avaliacao} next={backToDetail} />
    </View>
  );
}
