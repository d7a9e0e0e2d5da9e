import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Emblema, ProgressoGamificacao } from '../records';
import { TOUR } from '../tour/steps';
import { TourGuideStep } from '../tour/TourGuideStep';
import { EmblemsList } from './EmblemsList';
import { ProgressCard } from './ProgressCard';
import { ribbons } from './ribbons';

/** How the member is doing, and the shelves of emblems. */
export function Progresso({ progress }: { progress?: ProgressoGamificacao }) {
  const emblems = progress?.emblemas;
  const ofLevel = (wanted: Emblema['nivel']) => emblems?.filter(({ nivel }) => nivel === wanted);

  return (
    <View style={styles.page}>
      <ProgressCard progress={progress} />
      <Text accessibilityRole="header" look="title" size={20}>
        Prateleira de emblemas
      </Text>
      <TourGuideStep step={TOUR.emblems} style={styles.explained}>
        <EmblemsList
          emblemList={ofLevel('SIMPLES')}
          headerSource={ribbons.simple}
          title="Emblemas simples"
        />
      </TourGuideStep>
      <EmblemsList
        emblemList={ofLevel('MEDIA')}
        headerSource={ribbons.medium}
        title="Emblemas médios"
      />
      <EmblemsList
        emblemList={ofLevel('RARA')}
        headerSource={ribbons.rare}
        title="Emblemas raros"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
  // The tour lights the whole shelf, which goes from edge to edge.
  explained: {
    marginHorizontal: -space.m,
    marginVertical: -space.xs,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
});
