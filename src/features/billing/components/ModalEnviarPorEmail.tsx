import { useUsuario } from '@/core/slices';
import { EmailSheet } from '@/forms/EmailSheet';
import { type Boleto, enviarBoletoEmail } from '../services';

interface ModalEnviarPorEmailProps {
  boleto: Boleto;
  isVisible: boolean;
  onClose: () => void;
}

export function ModalEnviarPorEmail({ boleto, ...sheet }: ModalEnviarPorEmailProps) {
  const numero = useUsuario()?.cartao ?? '';
  const send = (email: string) =>
    enviarBoletoEmail({ numero, to: [email], doc: String(boleto.doc ?? '') });

  return <EmailSheet {...sheet} send={send} title="ENVIAR POR EMAIL" />;
}
