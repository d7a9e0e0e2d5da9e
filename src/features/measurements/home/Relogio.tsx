import { StyleSheet, View } from 'react-native';
import { formatMinutesToHourAndMinutes, numberOf, type ResumoMedicoes } from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';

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
        subValue={`Metas ${resume.metaPassos || '-'}`}
        type="passos"
        value={String(numberOf(resume.passos?.valor) || '-')}
      />
      <RelogioCard
        onPress={() => handlePress('sono')}
        type="sono"
        value={minutes ? formatMinutesToHourAndMinutes(minutes) : '-'}
      />
      <RelogioCard
        onPress={() => handlePress('frequencia_cardiaca')}
        type="frequencia_cardiaca"
        value={`${numberOf(resume.frequencia_cardiaca?.valor) || '-'} bpm`}
      />
    </View>
  );
}

interface RelogioCardProps {
  type: AtributoRelogio;
  value: string;
  subValue?: string;
  onPress: () => void;
}

function RelogioCard({ type, value, subValue, onPress }: RelogioCardProps) {
  const { title, Icon } = TILES[type];
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <Icon />
      <Text look="footnote" style={styles.text}>
        {title}
      </Text>
      <Text look="label" style={styles.text}>
        {value}
      </Text>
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
    justifyContent: 'center',
    minHeight: 94,
    padding: space.xs,
  },
  text: { textAlign: 'center' },
});
