import { useRef } from 'react';
import { useNavigation } from '@/core/navigation';
import { QRCodePage } from '@/ui/kit/QRCodePage';
import type { ResRoutes } from '../routes';
import type { MedicoQrCode } from './records';

const isFilled = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');

/** The doctor whom a QR code names. Any other code may come before the camera too. */
function medicoOf(text: string): MedicoQrCode | undefined {
  try {
    const { codMedico, nomeMedico } = JSON.parse(text) as MedicoQrCode;
    return isFilled(codMedico) && isFilled(nomeMedico) ? { codMedico, nomeMedico } : undefined;
  } catch {
    return undefined;
  }
}

/** Reads the QR code on the doctor's screen. */
export function ResCompartilhamentoMedicoQrCode() {
  const navigation = useNavigation<ResRoutes>();
  const last = useRef('');

  // The camera tells of a code again and again. Who comes back from the doctor wants another one.
  function read(text: string) {
    if (text === last.current) return;
    last.current = text;
    const medico = medicoOf(text);
    if (medico) navigation.navigate('ResCompartilhamentoMedicoQrCodeAutorizador', medico);
  }

  return (
    <QRCodePage
      onBarCodeRead={read}
      text="Posicione a marcação sobre o QRCode exibido na tela do médico que está atendendo você."
      title="Compartilhamento médico"
    />
  );
}
