import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Boundary, type Failure } from '@/ui/Boundary';
import { colors } from '@/ui/theme';
import { Failed } from './Failed';

/** Around every page: waits for its code, and offers to try again when it cannot be shown. */
export const Page = ({ children }: { children: ReactNode }) => (
  <Boundary failed={(failure) => <PageFailed {...failure} />} waiting={<Waiting />}>
    {children}
  </Boundary>
);

const Waiting = () => (
  <ActivityIndicator accessibilityLabel="Carregando" color={colors.green} style={styles.waiting} />
);

function PageFailed(failure: Failure) {
  const navigation = useNavigation();
  return (
    <Failed
      {...failure}
      goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
      title="Não foi possível abrir esta página"
    />
  );
}

const styles = StyleSheet.create({ waiting: { backgroundColor: colors.white, flex: 1 } });
