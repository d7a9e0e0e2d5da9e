import { StyleSheet, View } from 'react-native';
import { toDia } from '@/core/format';
import { useToday } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import {
  formatMinutesToHourAndMinutes,
  momentoDe,
  numberOf,
  type RegistroTimeline,
  type ResumoMedicoes,
} from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import { diaDe } from './quando';

const TILES = {
  passos: { title: 'Passos', Icon: svgIcons.FeetsSvg },
  sono: { title: 'Tempo de sono', Icon: svgIcons.ClockSvg },
  frequencia_cardiaca: { title: 'Freq. cardíaca', Icon: svgIcons.HeartSvg },
};

export type AtributoRelogio = keyof typeof TILES;

interface RelogioProps {
  resume: ResumoMedicoes;
  handlePress: (atribute: AtributoRelogio) => void;
}

/** What a watch counts, or the member in its place. */
export function Relogio({ resume, handlePress }: RelogioProps) {
  const minutes = numberOf(resume.sono?.valor);
  return (
    <View style={styles.tiles}>
      <RelogioCard
        onPress={() => handlePress('passos')}
        record={resume.passos}
        subValue={`Metas ${resume.metaPassos || '-'}`}
        type="passos"
        value={String(numberOf(resume.passos?.valor) || '-')}
      />
      <RelogioCard
        onPress={() => handlePress('sono')}
        record={resume.sono}
        type="sono"
        value={minutes ? formatMinutesToHourAndMinutes(minutes) : '-'}
      />
      <RelogioCard
        onPress={() => handlePress('frequencia_cardiaca')}
        record={resume.frequencia_cardiaca}
        type="frequencia_cardiaca"
        value={`${numberOf(resume.frequencia_cardiaca?.valor) || '-'} bpm`}
      />
    </View>
  );
}

interface RelogioCardProps {
  type: AtributoRelogio;
  value: string;
  /** What the value is of: it says its day, unless that is today. */
  record: Maybe<RegistroTimeline>;
  subValue?: string;
  onPress: () => void;
}

function RelogioCard({ type, value, record, subValue, onPress }: RelogioCardProps) {
  const { title, Icon } = TILES[type];
  const today = useToday();
  const day = record && toDia(momentoDe(record)) !== today && diaDe(record, today);
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <Icon />
      <Text look="footnote" style={styles.text}>
        {title}
      </Text>
      <Text look="label" style={styles.text}>
        {value}
      </Text>
      {!!day && (
        <Text look="footnote" maxFontSizeMultiplier={1.1} style={styles.text}>
          {day}
        </Text>
      )}
      {subValue && (
        <Text look="footnote" style={styles.text}>
          {subValue}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: space.s, paddingBottom: space.m },
  tile: {
    ...borderWithRadius,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.menuBorderGray,
    flex: 1,
    minHeight: 94,
    paddingHorizontal: space.xs,
    paddingVertical: space.s,
  },
  text: { textAlign: 'center' },
});
