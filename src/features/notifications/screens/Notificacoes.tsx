import { View } from 'react-native';
import { usePagedList } from '@/core/hooks';
import { Header } from '@/ui/kit/Header';
import { List } from '@/ui/kit/List';
import { Page } from '@/ui/styleGuide';
import { NotificacaoItem } from '../components/NotificacaoItem';
import { UnreadCount } from '../components/UnreadCount';
import { idOf, isListed, useOpenListed } from '../listed';
import { getNotificacoes } from '../services';
import { notificacoes } from '../topics';

export function Notificacoes() {
  const list = usePagedList(getNotificacoes, [], { of: notificacoes, keep: isListed, idOf });
  const open = useOpenListed(list.update);

  return (
    <View style={Page}>
      <Header label="NOTIFICAÇÕES" type="close" />
      <List
        above={list.data && <UnreadCount />}
        empty="Você não possui nenhuma notificação no momento."
        list={list}
        padding={false}
        renderRow={(item) => <NotificacaoItem item={item} onOpen={open} />}
        rowKey={(item, index) => idOf(item) ?? `at ${index}`}
        separators
      />
    </View>
  );
}
