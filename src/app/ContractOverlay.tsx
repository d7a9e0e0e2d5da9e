import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import avatar from '@/assets/animations/avatar.json';
import { sendings } from '@/core/session';
import { Animation } from '@/platform/media';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

const LOADING = 'Estamos trazendo os dados do contrato...';
const SENDING = 'Estamos terminando de enviar os seus dados...';

/** Lies over the signed-in pages while the data of another contract are fetched. */
export function ContractOverlay() {
  const isSending = useSyncExternalStore(sendings.onChange, sendings.isUnderWay);
  const waiting = isSending ? SENDING : LOADING;
  const live = useLiveRegion(`Aguarde. ${waiting}`);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.overlay}>
      <View style={styles.avatar}>
        <View style={flex}>
          <Animation backwards loop playing source={avatar} />
        </View>
      </View>
      <Animated.View {...live} style={styles.texts}>
        <Text color={colors.white} look="headline" style={styles.centred}>
          Aguarde
        </Text>
        <Text color={colors.white} look="lead" style={[styles.centred, styles.line]}>
          {waiting}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: colors.green,
    justifyContent: 'center',
  },
  // The drawing reaches its edges, and the texts reach into its box.
  avatar: { height: 150, padding: space.m, width: 150 },
  texts: { marginTop: -space.m, maxWidth: '75%' },
  centred: { textAlign: 'center' },
  line: { marginTop: space.xs, opacity: 0.75 },
});
