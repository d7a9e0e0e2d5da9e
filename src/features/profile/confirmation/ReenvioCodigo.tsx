import { useState } from 'react';
import { usePress, useSecondsLeft } from '@/core/hooks';
import { enviarToken } from '@/features/sign-in';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';

/** A minute, of which the first second still reads "60s". */
const WAIT = 60_999;

const nextEnd = () => clock.now() + WAIT;

/** Seconds until a new code may be asked for. */
export function useWait() {
  const [end, setEnd] = useState(nextEnd);
  return {
    seconds: useSecondsLeft(end),
    restart: () => setEnd(nextEnd()),
    skip: () => setEnd(clock.now()),
  };
}

interface ReenvioCodigoProps {
  contact: ConfirmarDadosOperadoraRoutes['ValidarToken'];
  wait: ReturnType<typeof useWait>;
  /** A new code is on its way: the old one counts no more. */
  onSent: () => void;
}

export function ReenvioCodigo({ contact, wait, onSent }: ReenvioCodigoProps) {
  const [isSent, setSent] = useState(false);
  const { seconds, restart } = wait;
  const isSms = contact.tipo === 'SMS';

  const [resend, isSending] = usePress(
    () => enviarToken(contact.tipo, isSms ? undefined : contact.email).finally(restart),
    {
      taken: onSent,
      done: () => setSent(true),
    },
  );

  return (
    <>
      {seconds > 0 && (
        <HelperMessage color={colors.darkYellow}>
          <Text color={colors.darkYellow} look="detail">
            Você pode solicitar um novo código em{' '}
            <Text color={colors.darkYellow} look="label">
              {seconds}s
            </Text>
          </Text>
        </HelperMessage>
      )}
      <Button
        disabled={seconds > 0}
        label="Enviar código novamente"
        loading={isSending}
        loadingColor={colors.green}
        onPress={resend}
        type={seconds > 0 ? 'gray' : 'lightGreen'}
        uppercase={false}
      />
      <Message
        dismissible={false}
        isVisible={isSent}
        message={`Um novo código foi enviado para o ${
          isSms ? `número: ${contact.celularMascara}` : `e-mail: ${contact.email}`
        }`}
        onClose={() => setSent(false)}
        title="Código enviado"
      />
    </>
  );
}
