import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { device } from '@/platform/device';
import { Collapse } from '@/ui/kit/Collapse';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { AppSaudeConnectCard } from './AppSaudeConnectCard';
import { fetchSaude } from './connection';
import { useOffer } from './useOffer';

const PLATFORMS = {
  ios: { name: 'apple health', permission: F.FUNC_APPLE_HEALTH },
  android: { name: 'Conexão Saúde Google', permission: F.FUNC_HEALTH_CONNECT },
};

/** Offers the phone's health platform above the measurements, and brings in what it has. */
export function CardIot() {
  const { name, permission } = PLATFORMS[device.os];
  const { isOffered, card } = useOffer([permission], () => void fetchSaude());
  if (!isOffered) return null;
  return (
    <Collapse
      header={<Text style={styles.header}>{`Trazer dados do ${name}`}</Text>}
      minHeight={44}
      style={styles.box}
    >
      <View style={styles.card}>
        <AppSaudeConnectCard {...card} />
      </View>
    </Collapse>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: colors.borderGrayDark,
    borderRadius: 8,
    borderWidth: 1,
    paddingHorizontal: space.m,
  },
  // Large texts take two lines.
  header: { paddingVertical: space.s },
  card: { paddingBottom: space.m },
});
