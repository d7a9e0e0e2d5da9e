/*
 * Offers the download and the e-mail, each button subject to a permission of its own. It holds no
 * state: the parent passes both handlers and tells whether a download is running, which affects
 * the download button alone.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';

interface ActionsProps {
  askEmail: () => void;
  download: () => void;
  isDownloading: boolean;
}

/** The ways to take the statement along: one member's as a file, the contract's by e-mail. */
export function Actions({ askEmail, download, isDownloading }: ActionsProps) {
  const canDownload = usePermission(F.FUNC_DEMONSTRATIVO_DOWNLOAD_PDF);
  const canSend = usePermission(F.FUNC_DEMONSTRATIVO_FINANCEIRO_EMAIL);

  return (
    <View style={styles.buttons}>
      {canDownload && (
        <Button
          label="Baixar"
          loading={isDownloading}
          onPress={download}
          style={styles.button}
          type="green"
        />
      )}
      {canSend && (
        <Button label="ENVIAR POR EMAIL" onPress={askEmail} style={styles.button} type="green" />
      )}
    </View>
  );
}

/**
 * The buttons share a row and grow to fill it; if they do not fit side by side, the second wraps
 * to a line of its own and fills that.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  button: { flexGrow: 1 },
});
