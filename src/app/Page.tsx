import { Component, type ReactNode, Suspense } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { crashReports } from '@/platform/crashReports';
import { forgetFailures } from '@/ui/lazyComponent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface PageProps {
  children: ReactNode;
}

/** Around every page: waits for its code, and offers to try again when it cannot be shown. */
export const Page = ({ children }: PageProps) => <PageBoundary>{children}</PageBoundary>;

class PageBoundary extends Component<PageProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: Error) {
    crashReports.error(error);
  }

  retry = () => {
    forgetFailures();
    this.setState({ failed: false });
  };

  override render() {
    if (this.state.failed) return <Failed retry={this.retry} />;
    return <Suspense fallback={<Waiting />}>{this.props.children}</Suspense>;
  }
}

function Waiting() {
  return (
    <View style={styles.centred}>
      <ActivityIndicator accessibilityLabel="Carregando" color={colors.green} />
    </View>
  );
}

function Failed({ retry }: { retry: () => void }) {
  return (
    <View style={styles.centred}>
      <Text look="lead" style={styles.text}>
        Não foi possível abrir esta página. Verifique sua conexão.
      </Text>
      <Pressable accessibilityRole="button" hitSlop={16} onPress={retry}>
        <Text color={colors.green} look="heading">
          Tentar novamente
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flex: 1,
    justifyContent: 'center',
    padding: space.xl,
  },
  text: { marginBottom: space.l, textAlign: 'center' },
});
