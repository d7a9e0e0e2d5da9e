import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';

/** How far a finger pulls before letting go refreshes. */
const PULL = 100;

const fingerOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

const isAtTop = ({ currentTarget }: GestureResponderEvent) =>
  !(currentTarget as unknown as Element).firstElementChild?.scrollTop;

/** Browsers have no pull to refresh. A scroll view puts itself inside its control. */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  tintColor,
  children,
}: RefreshControlProps) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);
  const shown = refreshing ? 1 : pulled;

  const begin = (event: GestureResponderEvent) => {
    start.current = isAtTop(event) && !refreshing ? fingerOf(event) : undefined;
  };
  const move = (event: GestureResponderEvent) => {
    if (start.current === undefined) return;
    const distance = isAtTop(event) ? fingerOf(event) - start.current : 0;
    setPulled(Math.min(Math.max(distance / PULL, 0), 1));
  };
  const letGo = () => {
    setPulled(0);
    if (pulled === 1) onRefresh?.();
  };

  return (
    <View
      onTouchCancel={() => setPulled(0)}
      onTouchEnd={letGo}
      onTouchMove={move}
      onTouchStart={begin}
      style={styles.area}
    >
      {children}
      {shown > 0 && (
        <ActivityIndicator
          accessibilityLabel="Atualizando"
          color={tintColor}
          style={[styles.spinner, { opacity: shown, top: progressViewOffset + shown * 24 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  spinner: {
    alignSelf: 'center',
    backgroundColor: 'white',
    borderRadius: 20,
    boxShadow: '0 1px 4px #00000040',
    padding: 10,
    position: 'absolute',
  },
});
