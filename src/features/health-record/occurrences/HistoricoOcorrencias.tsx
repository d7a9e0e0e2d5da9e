import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import {
  type AtributoOcorrencia,
  formatDateToReadableTitle,
  getRecordsGroupByDate,
  ocorrenciaAtributes,
  optionsLabels,
  TIMEZONE,
  timelineAtributesTitles,
  useTimeline,
} from '@/features/timeline';
import { CardItem } from '@/ui/kit/CardItem';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { AdicionarOcorrencia } from './AdicionarOcorrencia';
import type { OcorrenciaRoutes } from './routes';

const KINDS = (['todos', ...ocorrenciaAtributes] as const).map((value) => ({
  value,
  label: optionsLabels[value],
}));

/** The member's health occurrences, the newest first. */
export function HistoricoOcorrencias() {
  const navigation = useNavigation<OcorrenciaRoutes>();
  const { saved } = useParams<OcorrenciaRoutes['Ocorrencias']>();
  const [kind, setKind] = useState<AtributoOcorrencia | 'todos'>('todos');
  useOnce(saved, ({ atributo }) => setKind(atributo));
  const [isAdding, setAdding] = useState(false);
  const list = useTimeline({
    atributo: kind === 'todos' ? ocorrenciaAtributes : kind,
    timezone: TIMEZONE,
    pageSize: 10,
  });

  function add() {
    logEvent('zl_ocor_modalAdicionar_abrir');
    setAdding(true);
  }

  return (
    <>
      <ListContent
        above={
          <HorizontalSelect
            contentContainerStyle={styles.kinds}
            onChange={setKind}
            options={KINDS}
            style={styles.edgeToEdge}
            value={kind}
          />
        }
        empty="Nenhuma ocorrência encontrada"
        list={{ ...list, data: list.data && getRecordsGroupByDate(list.data) }}
        renderRow={({ date, showDate, ...ocorrencia }) => {
          const atribute = ocorrencia.atributo as AtributoOcorrencia;
          return (
            <View style={styles.row}>
              {date && showDate && (
                <Text accessibilityRole="header" look="heading" style={styles.day}>
                  {formatDateToReadableTitle(date)}
                </Text>
              )}
              <CardItem
                // Its form would bring the old answers back.
                disabled={list.isOutdated}
                onPress={() =>
                  navigation.navigate('FormularioOcorrencia', { atribute, ocorrencia })
                }
                useZeloraStyle
              >
                <Text look="strong">{timelineAtributesTitles[atribute]}</Text>
                <Text look="caption">{formatDate(date, 'DD/MM/YYYY')}</Text>
              </CardItem>
            </View>
          );
        }}
        right={{ label: 'Adicionar', onPress: add }}
        rowKey={({ id }) => id}
        title="Ocorrências"
      />
      <AdicionarOcorrencia isVisible={isAdding} onClose={() => setAdding(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -space.m },
  kinds: { paddingHorizontal: space.m },
  row: { marginTop: space.s },
  day: { marginVertical: space.s },
});
