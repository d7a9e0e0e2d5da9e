import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing, type Dia } from '@/core/format';
import { useOnce, useToday } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import {
  type AtributoOcorrencia,
  formatDateToReadableTitle,
  getRecordsGroupByDate,
  ocorrenciaAtributes,
  type RegistroTimeline,
  timelineAtributesTitles,
} from '@/features/timeline';
import { AtributoSelect, DeleteModal } from '@/features/timeline/components';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ocorrenciaCards } from '../cards/ocorrenciaCards';
import type { OcorrenciaRoutes } from '../routes';
import { isOfMes } from '../services';
import type { FiltroOcorrencias } from '../slice';
import { AdicionarOcorrencia } from './AdicionarOcorrencia';
import { HistoricoOcorrenciasHeader } from './HistoricoOcorrenciasHeader';
import { useOcorrencias } from './useOcorrencias';

/** The member's health occurrences, the newest first. */
export function HistoricoOcorrencias() {
  const navigation = useNavigation<OcorrenciaRoutes>();
  const { saved } = useParams<OcorrenciaRoutes, 'Ocorrencias'>();
  const [kind, setKind] = useState<FiltroOcorrencias>('todos');
  const [mes, setMes] = useState<Dia>();
  useOnce(saved, ({ atributo, ocorrencia }) => {
    setKind(atributo);
    if (!isOfMes(mes)(ocorrencia)) setMes(undefined);
  });
  const [isAdding, setAdding] = useState(false);
  const [doomed, setDoomed] = useState<RegistroTimeline>();
  const { remove, ...list } = useOcorrencias(kind, mes);

  useEffect(
    () => logEvent(`zl_ocor_horSelect_${abbreviateWordWithFirstLetterFromSpacing(kind)}`),
    [kind],
  );

  function add() {
    logEvent('zl_ocor_modalAdicionar_abrir');
    setAdding(true);
  }

  function edit(ocorrencia: RegistroTimeline) {
    logEvent('zl_ocor_card_edit');
    navigation.navigate('FormularioOcorrencia', {
      atribute: ocorrencia.atributo as AtributoOcorrencia,
      ocorrencia,
    });
  }

  function askToRemove(ocorrencia: RegistroTimeline) {
    logEvent('zl_ocor_card_delete');
    setDoomed(ocorrencia);
  }

  return (
    <>
      <ListContent
        above={
          <>
            <AtributoSelect atributos={ocorrenciaAtributes} onChange={setKind} value={kind} />
            <HistoricoOcorrenciasHeader mes={mes} onChange={setMes} />
          </>
        }
        empty="Nenhuma ocorrência encontrada"
        list={{ ...list, data: list.data && getRecordsGroupByDate(list.data) }}
        renderRow={({ date, showDate, ...ocorrencia }) => (
          <Ocorrencia
            day={showDate ? date : undefined}
            ocorrencia={ocorrencia}
            onDelete={() => askToRemove(ocorrencia)}
            onEdit={() => edit(ocorrencia)}
          />
        )}
        right={{ label: 'Adicionar', onPress: add }}
        rowKey={({ id }) => id}
        skeleton={SKELETON}
        title="Ocorrências"
      />
      <AdicionarOcorrencia isVisible={isAdding} onClose={() => setAdding(false)} />
      <DeleteModal onClose={() => setDoomed(undefined)} onDeleted={remove} registro={doomed} />
    </>
  );
}

interface OcorrenciaProps {
  /** The heading of the day that begins with it. */
  day: Date | undefined;
  ocorrencia: RegistroTimeline;
  onEdit: () => void;
  onDelete: () => void;
}

function Ocorrencia({ day, ocorrencia, ...actions }: OcorrenciaProps) {
  const atributo = ocorrencia.atributo as AtributoOcorrencia;
  const Card = ocorrenciaCards[atributo];
  const today = useToday();
  // A later version may know more kinds.
  if (!Card) return null;
  return (
    <View style={styles.row}>
      {day && (
        <Text accessibilityRole="header" look="heading" style={styles.day}>
          {formatDateToReadableTitle(day, today)}
        </Text>
      )}
      <Text look="label">{timelineAtributesTitles[atributo]}</Text>
      <Card ocorrencia={ocorrencia} {...actions} />
    </View>
  );
}

const SKELETON = <Skeleton blocks={Array.from({ length: 6 }, () => ({ height: 120 }))} />;

const styles = StyleSheet.create({
  row: { gap: space.s, marginBottom: space.m },
  day: { marginTop: space.s },
});
