import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { dueLine, reais } from '../boleto';
import type { BoletosRoutes } from '../routes';

/** The bill's PIX code, for a bank's app on another phone. */
export function PagarQRCode() {
  const { boleto } = useParams<BoletosRoutes['PagarQRCode']>();

  return (
    <Content contentContainerStyle={styles.column} title="Pagamento via Qr Code PIX">
      <Text>Valor da fatura</Text>
      <Text size={20} weight="bold">
        {reais(boleto.valor)}
      </Text>
      <Text style={styles.centred}>{dueLine(boleto)}</Text>
      {boleto.codigoPixQrcode ? (
        <View
          accessibilityLabel="QR Code PIX"
          accessibilityRole="image"
          accessible
          style={styles.frame}
        >
          <QRCode size={192} value={boleto.codigoPixQrcode} />
        </View>
      ) : null}
      <Text style={styles.centred}>Abra o aplicativo do seu banco e escaneie o Qr Code.</Text>
    </Content>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  centred: { textAlign: 'center' },
  // Scanners need the white around the code.
  frame: {
    backgroundColor: colors.white,
    borderColor: colors.gray,
    borderRadius: 8,
    borderWidth: 1,
    marginVertical: space.l,
    padding: space.m,
  },
});
