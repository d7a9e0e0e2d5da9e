import { StyleSheet, View } from 'react-native';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { Icon } from '@/ui/icons/Icon';
import { DateHeading } from '@/ui/kit/DateHeading';
import { ListContent } from '@/ui/kit/ListContent';
import { ListItem } from '@/ui/kit/ListItem';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { GrupoNotificacaoUso, NotificacaoUso } from '../notificacao';
import { Status } from '../Status';
import { useHistorico } from './NotificacaoUsoPlanoProvider';
import type { UsoPlanoRoutes } from './routes';

const DAY = [{ height: 20, width: '45%' }, { height: 80 }] as const;

/** Every use that the plan has recorded, by day. */
export function NotificacaoUsoPlano() {
  const { notificacoes } = useHistorico();

  return (
    <ListContent
      above={
        <Text look="instruction" style={styles.introduction}>
          Acompanhe os registros de utilização do plano.
        </Text>
      }
      empty="Não possui notificações"
      fixedBar
      list={notificacoes}
      renderRow={(day) => <Day {...day} />}
      rowKey={({ data }) => data ?? ''}
      skeleton={<Skeleton blocks={[...DAY, ...DAY]} />}
      title="Histórico de uso"
    />
  );
}

function Day({ data, list }: GrupoNotificacaoUso) {
  return (
    <View>
      <DateHeading capitals date={data} />
      {list.map((notificacao) => (
        <Use key={notificacao.idEvento} notificacao={notificacao} />
      ))}
    </View>
  );
}

function Use({ notificacao }: { notificacao: NotificacaoUso }) {
  const { navigate } = useNavigation<UsoPlanoRoutes>();

  return (
    <ListItem onPress={() => navigate('DetalhesNotificacaoUsoPlano', { notificacao })}>
      <View style={styles.use}>
        <View style={styles.texts}>
          <Text look="strong">{notificacao.desc}</Text>
          <Text look="caption">Para: {nameOf(notificacao)}</Text>
        </View>
        <View>
          <Status notificacao={notificacao} />
        </View>
      </View>
      <Icon color={colors.mediumGray} name="chevron-right" size={14} />
    </ListItem>
  );
}

const styles = StyleSheet.create({
  introduction: { marginBottom: space.m },
  // A long tag goes under the texts before it would squeeze them.
  use: { ...row, columnGap: space.s, flex: 1, flexWrap: 'wrap', marginRight: space.s },
  texts: { flexBasis: '55%', flexGrow: 1, gap: space.xxs },
});
