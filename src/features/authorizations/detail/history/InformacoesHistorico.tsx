import { StyleSheet, View } from 'react-native';
import { capitalizeString, formatDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { Icon } from '@/ui/icons/Icon';
import { Load } from '@/ui/kit/Load';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ItemSolicitacao } from '../../records';
import { getHistorico } from '../../services';
import { coresOf } from '../../situations/item';
import { Title } from '../../Title';
import { guias } from '../../topics';
import { type TimelineEntry, timelineOf } from './timeline';

export function InformacoesHistorico({ item }: { item: ItemSolicitacao }) {
  const { autorizacao, solicitacao } = item;
  const steps = useLoad(getHistorico, [solicitacao?.id, autorizacao?.autorizacao], { of: guias });

  return (
    <Load block="o histórico" load={steps}>
      {(data) => <Historico entries={timelineOf(item, data)} item={item} />}
    </Load>
  );
}

function Historico({ item, entries }: { item: ItemSolicitacao; entries: TimelineEntry[] }) {
  if (entries.length === 0) return null;

  const ground = coresOf(item)?.bgColor ?? colors.black;
  const activeColor = ground === colors.lightGray3 ? colors.gray : ground;
  return (
    <View>
      <Title label="Histórico" />
      <View style={styles.entries}>
        {entries.map((entry, place) => (
          <HistoricoItem
            {...entry}
            color={entry.active ? activeColor : colors.grayLight2}
            // biome-ignore lint/suspicious/noArrayIndexKey: steps have no name, and none moves
            key={place}
            last={place === entries.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

type HistoricoItemProps = TimelineEntry & { color: string; last: boolean };

const HistoricoItem = ({ situacaoDesc, date, active, color, last }: HistoricoItemProps) => (
  <View accessible style={styles.entry}>
    <View style={styles.rail}>
      <Icon color={color} name="circle" size={13} solid />
      {!last && <View style={styles.line} />}
    </View>
    <View style={[styles.texts, !last && styles.beforeNext]}>
      <Text look={active ? 'strong' : 'body'}>{situacaoDesc}</Text>
      {date && (
        <Text look="caption">{capitalizeString(formatDate(date, 'ddd[.] DD MMM[.] YYYY'))}</Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  entries: { marginTop: space.s },
  entry: { flexDirection: 'row', gap: space.m },
  rail: { alignItems: 'center', gap: space.xs, paddingTop: space.xs },
  line: { backgroundColor: colors.grayLight2, flex: 1, width: 1 },
  texts: { flex: 1, gap: space.xxs },
  beforeNext: { paddingBottom: space.m },
});
