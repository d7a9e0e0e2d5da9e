import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { Form } from '@/forms/Form';
import { BROKEN_OFF } from '@/forms/progress';
import { Confirm } from '@/ui/kit/Confirm';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { Message } from '@/ui/kit/Message';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { LiberacaoGuiaRoutes } from '../routes';
import { HoldMessage } from './HoldMessage';
import { useSendMensagem } from './useSendMensagem';

const CAMPOS = [
  { type: 'textarea', field: { name: 'mensagem', required: true }, props: { label: 'Mensagem' } },
] as const;

/** Writes to the service team about a request that is being analysed. */
export function EnviarMensagem() {
  const goBack = useGoBack();
  const { item } = useParams<LiberacaoGuiaRoutes, 'EnviarMensagemSolicitacao'>();
  const strip = useRef<FotosAnexoHandle>(null);
  const [hasPhotos, setHasPhotos] = useState(false);
  const [mensagem, setMensagem] = useState('');
  const [dialog, setDialog] = useState<'question' | 'sent'>();
  const closeDialog = () => setDialog(undefined);

  const { send, isSending, isSafe, unfinished, arrived, notice, uploader } = useSendMensagem(
    item.id,
    () => setDialog('sent'),
  );

  function ask(values: { mensagem: string }) {
    setMensagem(values.mensagem);
    setDialog('question');
  }

  return (
    <Content title="Enviar mensagem">
      <Form
        campos={CAMPOS}
        header={
          <Text style={styles.part}>
            Você pode entrar em contato com o atendimento enviando uma mensagem, responderemos o
            mais breve possível.
          </Text>
        }
        onSubmit={ask}
        submitButton={{ label: 'Enviar', loading: isSending }}
      >
        <View style={styles.part}>
          <FotosAnexo
            arrived={arrived}
            onChange={(uris) => setHasPhotos(uris.length > 0)}
            ref={strip}
            type="all"
          />
        </View>
        {notice}
        <HoldMessage hasPhotos={hasPhotos} isSafe={isSafe} />
      </Form>
      <Confirm
        confirmLabel="Sim, enviar"
        confirmOnHide
        isVisible={dialog === 'question'}
        message="Você confirma o envio desta mensagem?"
        onCancel={closeDialog}
        onConfirm={() => send(mensagem, strip.current?.listUploadFile)}
        title="Confirmar e enviar mensagem"
      />
      {uploader}
      <ConfirmLeave {...BROKEN_OFF} asks={unfinished !== undefined && !isSending} />
      <Message
        dismissible={false}
        isVisible={dialog === 'sent'}
        label="Fechar"
        message="Sua mensagem foi enviada para a Corvia. Responderemos o mais breve possível."
        next={goBack}
        onClose={closeDialog}
        title="Mensagem enviada"
      />
    </Content>
  );
}

const styles = StyleSheet.create({ part: { marginBottom: space.m } });
