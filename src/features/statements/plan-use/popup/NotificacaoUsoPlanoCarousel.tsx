import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '@/platform/clock';
import { DOTS_HEIGHT } from '@/ui/kit/carouselFrame';
import { NewCarousel, TURN } from '@/ui/kit/NewCarousel';
import { colors, space } from '@/ui/theme';
import type { NotificacaoUso } from '../notificacao';

interface NotificacaoUsoPlanoCarouselProps {
  historicoUso: NotificacaoUso[];
  current: number;
  width: number;
  renderCard: (item: NotificacaoUso, index: number) => ReactNode;
}

/** Fills the room that it is left. Only the cards' own buttons move it on. */
export function NotificacaoUsoPlanoCarousel({
  historicoUso,
  current,
  width,
  renderCard,
}: NotificacaoUsoPlanoCarouselProps) {
  const [room, setRoom] = useState<number>();
  const dots = historicoUso.length > 1 ? DOTS_HEIGHT : 0;
  // A card is seen as it slides away. Then it goes, and with it what its form complained of.
  const [leaving, setLeaving] = useState(current);
  useEffect(() => clock.after(TURN.duration, () => setLeaving(current)), [current]);

  return (
    <View style={styles.ground}>
      <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.room}>
        <NewCarousel
          data={historicoUso}
          enabled={false}
          height={room && room - dots}
          index={current}
          loop={false}
          pageName="Atendimento"
          renderItem={({ item, index }) =>
            index === current || index === leaving ? renderCard(item, index) : null
          }
          width={width}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white, flex: 1, paddingBottom: space.m },
  room: { flex: 1, paddingHorizontal: space.m },
});
