import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { Boundary } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import { colors } from '@/ui/theme';

const ContractOverlay = lazyComponent(() => import('./ContractOverlay'), 'ContractOverlay');

/** Covers the signed-in pages, and takes the back key, while another contract is loaded. */
export function AuthLoading() {
  const isLoading = useAppSelector((state) => state.authLoading);

  useEffect(() => (isLoading ? appEvents.onBack(() => true) : undefined), [isLoading]);

  return (
    isLoading && (
      <Boundary failed={() => <Cover />}>
        <ContractOverlay />
      </Boundary>
    )
  );
}

const Cover = () => (
  <ActivityIndicator
    accessibilityLabel="Aguarde"
    color={colors.white}
    size="large"
    style={styles.cover}
  />
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.green },
});
