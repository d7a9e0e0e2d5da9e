import { View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { device } from '@/platform/device';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { AppSaudeConnectCard } from './AppSaudeConnectCard';
import { useOffer } from './useOffer';

/** To be offered it here, and to have its readings brought in. */
const PERMISSIONS = {
  ios: [F.ZL_APPLE_HEALTH_HOME, F.FUNC_APPLE_HEALTH],
  android: [F.ZL_HEALTH_CONNECT_HOME, F.FUNC_HEALTH_CONNECT],
};

/** Offers the phone's health platform on the home. */
export function ConexaoSaude() {
  const { isOffered, card } = useOffer([...PERMISSIONS[device.os], F.ZL_PAGE_MEDICOES]);
  if (!isOffered) return null;
  return (
    <View style={WidgetHomeContainer}>
      <AppSaudeConnectCard {...card} />
    </View>
  );
}
