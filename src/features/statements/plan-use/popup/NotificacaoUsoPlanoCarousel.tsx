import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOTS_HEIGHT, NewCarousel } from '@/ui/kit/NewCarousel';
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
            // The one before is seen as it slides away.
            index === current || index === current - 1 ? renderCard(item, index) : null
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
