import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useInView, usePress } from '@/core/hooks';
import type { ApiError } from '@/core/http';
import { type Routes, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { type SupportRequest, sendSupportTicket, supportTicket } from '../sendSupportTicket';
import { SuporteForm } from './SuporteForm';

/** The support request: the form at once, or after a failure behind the page that tells of it. */
export function SuporteContent() {
  const { error, errorString, semModal = true } = useParams<Routes, 'Suporte'>();
  const goBack = useGoBack();
  const isInView = useInView();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [protocol, setProtocol] = useState<string>();
  const [isSent, setSent] = useState(false);

  const [send] = usePress(
    (request: SupportRequest) => sendSupportTicket(supportTicket(request, errorString)),
    {
      taken({ data }) {
        // On another screen, a number alone would say nothing.
        const message = ['Solicitação de suporte enviada', data?.mensagemProtocolo];
        if (!isInView()) say('success', message.filter(Boolean).join('. '));
        setProtocol(data?.mensagemProtocolo ?? '');
        setSheetOpen(false);
        setSent(true);
      },
    },
  );

  const openSheet = () => setSheetOpen(true);
  const closeSheet = () => setSheetOpen(false);

  return (
    <>
      {semModal ? (
        <SuporteForm asksWho onSubmit={send} />
      ) : (
        <>
          <Failure error={error} onAsk={openSheet} />
          <ModalBottom
            header={{ label: 'Solicitar suporte', labelSize: 'large', close: closeSheet }}
            modal={{ isVisible: isSheetOpen, onBackdropPress: closeSheet }}
          >
            <SuporteForm asksWho={false} onSubmit={send} />
          </ModalBottom>
        </>
      )}
      <Confirm
        confirmOnHide
        isVisible={isSent}
        message={protocol}
        onCancel={() => setSent(false)}
        onConfirm={goBack}
        showCancelButton={false}
        subtitle="Entraremos em contato para solucionar o seu pedido"
        title="Solicitação de suporte"
      />
    </>
  );
}

function Failure({ error, onAsk }: { error?: ApiError | null; onAsk: () => void }) {
  return (
    <View style={styles.failure}>
      <Text accessibilityRole="header" look="headline">
        Oops
      </Text>
      <Text look="lead" style={styles.text}>
        {error?.message}
      </Text>
      {error?.code ? (
        <Text look="caption" style={styles.text}>
          ({error.code})
        </Text>
      ) : null}
      <Image accessible={false} source={images.dadosNaoEncontrados} style={styles.picture} />
      <Button label="Solicitar suporte" onPress={onAsk} style={styles.ask} type="green" />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { marginTop: space.s, textAlign: 'center' },
  picture: { marginVertical: space.xl },
  ask: { paddingHorizontal: space.l },
});
