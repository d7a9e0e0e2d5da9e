import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { dueLine, reais } from '../boleto';
import { BoletoAPagar } from './BoletoAPagar';

/** The bill's PIX code, for a bank's app on another phone. */
export const PagarQRCode = () => (
  <BoletoAPagar contentContainerStyle={styles.column} title="Pagamento via Qr Code PIX">
    {(boleto) => (
      <>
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
      </>
    )}
  </BoletoAPagar>
);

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
