import { QRCodePage } from '@/ui/kit/QRCodePage';
import { useCartaoReader } from './useCartaoReader';

/** The code on the card spares its holder most of the typing. */
export function QRCode() {
  const [read, isValidating] = useCartaoReader();
  return (
    <QRCodePage
      loading={isValidating}
      onBarCodeRead={read}
      text="Posicione o quadrado sobre o QRCode da sua carteirinha e aguarde. A leitura é automática"
      title="Criar nova conta"
    />
  );
}
