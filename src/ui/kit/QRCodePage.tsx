import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Content } from './Content';
import { QRCodeScanner, type QRCodeScannerProps } from './QRCodeScanner';

interface QRCodePageProps extends Omit<QRCodeScannerProps, 'children'> {
  title: string;
  /** What to hold the camera to. */
  text: string;
}

/** A screen that reads a QR code. The camera rests while another screen covers it. */
export function QRCodePage({ title, text, ...scanner }: QRCodePageProps) {
  const isFocused = useIsFocused();

  return (
    <Content contentContainerStyle={styles.page} padding={false} scroll={false} title={title}>
      {isFocused && (
        <QRCodeScanner {...scanner}>
          {/* Larger, it would lie over the frame on a small phone. */}
          <Text color={colors.white} look="lead" maxFontSizeMultiplier={1.2} style={styles.banner}>
            {text}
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
