import { StyleSheet, View } from 'react-native';
import {
  abbreviateWordWithFirstLetterFromSpacing,
  formatarNumber,
  formatDate,
} from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { logEvent } from '@/core/reports';
import {
  formataValorPorAtributo,
  momentoDe,
  momentoEscrito,
  type RegistroTimeline,
  timelineAtributesTitles,
  timelineUnits,
} from '@/features/timeline';
import { DayHeading } from '@/ui/kit/DayHeading';
import { EditAndDelete } from '@/ui/kit/EditAndDelete';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { DispositivoBanner } from '../DispositivoBanner';
import { ImcStatus } from '../ImcStatus';
import { useMedicaoForm } from '../useMedicaoForm';
import { MedicaoRecordsSono } from './MedicaoRecordsSono';

interface MedicaoListItemProps {
  /** As `getRecordsGroupByDate` gives it: the first one of a day stands under its heading. */
  record: RegistroTimeline & { date?: Date; showDate?: boolean };
  onDelete: (record: RegistroTimeline) => void;
}

/** A measurement that can be changed or deleted. */
export function MedicaoListItem({
  record: { date, showDate, ...record },
  onDelete,
}: MedicaoListItemProps) {
  const form = useMedicaoForm();
  const { atributo, camposAtributo } = record;
  const title = timelineAtributesTitles[atributo];

  function edit() {
    logEvent(`zl_mdc_${abbreviateWordWithFirstLetterFromSpacing(atributo)}_edit`);
    form.edit(record);
  }

  return (
    <View style={styles.item}>
      <DayHeading date={date} first showDate={showDate} />
      <View style={styles.card}>
        <View style={styles.line}>
          <Text look="detail" style={flex}>
            {title}
          </Text>
          <Text look="caption">{formatDate(momentoDe(record), 'HH:mm')}</Text>
        </View>
        <View style={styles.line}>
          <Text look="heading" style={flex} weight="bold">
            {formataValorPorAtributo(record, false) || '-'}
            <Text look="caption">{` ${timelineUnits[atributo] ?? ''}`}</Text>
          </Text>
          <EditAndDelete
            name={`${title}, ${momentoEscrito(record)}`}
            onDelete={() => onDelete(record)}
            onEdit={edit}
            size={28}
          />
        </View>
        {atributo === 'passos' && <Caminhada {...camposAtributo} />}
        {atributo === 'peso' && <ImcStatus dotColor={colorOf(record)} registro={record} />}
        {atributo === 'sono' && <MedicaoRecordsSono record={record} />}
        <DispositivoBanner record={record} />
      </View>
    </View>
  );
}

const colorOf = ({ camposAtributo }: RegistroTimeline) =>
  camposAtributo?.imc_situacao === 'imc_normal' ? colors.green : colors.zelora.orange;

const rounded = (value: Maybe<number>) => formatarNumber(Math.round((value ?? 0) * 100) / 100);

const Caminhada = ({
  distanciaKm,
  caloriasKcal,
}: NonNullable<RegistroTimeline['camposAtributo']>) =>
  distanciaKm || caloriasKcal ? (
    <View>
      <Text look="footnote">{`${rounded(distanciaKm)} km distância`}</Text>
      <Text look="footnote">{`${rounded(caloriasKcal)} kcal calorias`}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  item: { gap: space.s, marginBottom: space.m - space.xs },
  card: {
    ...careCard,
    gap: space.s,
    padding: space.m,
  },
  // So far apart that neither button is pressed in place of the other.
  line: { ...row, gap: space.m },
});
