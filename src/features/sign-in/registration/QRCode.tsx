import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Content } from '@/ui/kit/Content';
import { QRCodeScanner } from '@/ui/kit/QRCodeScanner';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useCartaoReader } from './useCartaoReader';

/** The code on the card spares its holder most of the typing. */
export function QRCode() {
  const isFocused = useIsFocused();
  const [read, isValidating] = useCartaoReader();

  return (
    <Content
      contentContainerStyle={styles.page}
      padding={false}
      scroll={false}
      title="Criar nova conta"
    >
      {isFocused && (
        <QRCodeScanner loading={isValidating} onBarCodeRead={read}>
          <Text color={colors.white} style={styles.banner}>
            Posicione o quadrado sobre o QRCode da sua carteirinha e aguarde. A leitura é automática
          </Text>
        </QRCodeScanner>
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.black, paddingBottom: 0 },
  banner: {
    backgroundColor: colors.green,
    left: 0,
    padding: space.m,
    position: 'absolute',
    right: 0,
    textAlign: 'center',
    top: 0,
  },
});
