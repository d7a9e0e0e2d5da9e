import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { baixarPdf } from '../pdf/baixarPdf';
import { realizarDownloadIR } from './services';

const NOT_OPENED = 'Não foi possível baixar os Procedimentos selecionados, tente novamente!';

const download = async (numeroCartao: string | undefined, ano: string) =>
  numeroCartao
    ? baixarPdf(realizarDownloadIR(numeroCartao, ano), `Extrato de IR ${ano}`, NOT_OPENED)
    : failure('Escolha o beneficiário do demonstrativo.');

interface ActionsProps {
  ano: string;
  askEmail: () => void;
  numeroCartao?: string;
}

/** The ways to take the statement along: one member's as a file, the contract's by e-mail. */
export function Actions({ ano, askEmail, numeroCartao }: ActionsProps) {
  const canDownload = usePermission(F.FUNC_DEMONSTRATIVO_DOWNLOAD_PDF);
  const canSend = usePermission(F.FUNC_DEMONSTRATIVO_FINANCEIRO_EMAIL);
  const [start, isDownloading] = usePress(download);

  return (
    <View style={styles.buttons}>
      {canDownload && (
        <Button
          label="Baixar"
          loading={isDownloading}
          onPress={() => start(numeroCartao, ano)}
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

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  button: { flexGrow: 1 },
});
