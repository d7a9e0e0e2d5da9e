import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCovered } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { clock } from '@/platform/clock';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { LiberacaoGuiaRoutes } from '../releases/routes';
import { enviarResposta, postUploadFotoHistoricoMensagem } from '../releases/services';
import { watchMensagem } from '../wizard/confirmation/lostAnswers';

const CAMPOS = [
  { type: 'textarea', field: { name: 'mensagem', required: true }, props: { label: 'Mensagem' } },
] as const;

/** Writes to the service team about a request that is being analysed. */
export function EnviarMensagem() {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { item } = useParams<LiberacaoGuiaRoutes['EnviarMensagemSolicitacao']>();
  const nome = useUsuario()?.nome;
  const strip = useRef<FotosAnexoHandle>(null);
  const [mensagem, setMensagem] = useState('');
  const [dialog, setDialog] = useState<'question' | 'sent'>();
  const closeDialog = () => setDialog(undefined);

  const { send, isSending, arrived, notice, uploader } = useSending({
    create: enviarResposta,
    watch: watchMensagem,
    upload: postUploadFotoHistoricoMensagem,
    onSent: () => setDialog('sent'),
  });

  // Whoever left now would never learn whether the message arrived.
  const isCovered = useIsCovered();
  usePreventRemove(isSending && !isCovered, () => {});

  function ask(values: { mensagem: string }) {
    setMensagem(values.mensagem);
    setDialog('question');
  }

  function sendMessage() {
    if (!item.id || !nome) return;
    const files = strip.current?.listUploadFile ?? [];
    const envioConcluido = files.length === 0;
    void send({ idSolicitacaoAutorizacao: item.id, nome, mensagem, envioConcluido }, files);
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
          <FotosAnexo arrived={arrived} ref={strip} type="all" />
        </View>
        {notice}
      </Form>
      <Confirm
        confirmLabel="Sim, enviar"
        confirmOnHide
        isVisible={dialog === 'question'}
        message="Você confirma o envio desta mensagem?"
        onCancel={closeDialog}
        onConfirm={sendMessage}
        title="Confirmar e enviar mensagem"
      />
      {uploader}
      <Confirm
        cancelOnBackdropPress={false}
        confirmLabel="Fechar"
        confirmOnHide
        isVisible={dialog === 'sent'}
        message="Sua mensagem foi enviada para a Corvia. Responderemos o mais breve possível."
        onCancel={closeDialog}
        onConfirm={() => navigation.navigate('DetalheSolicitacao', { update: clock.now() })}
        showCancelButton={false}
        title="Mensagem enviada"
      />
    </Content>
  );
}

const styles = StyleSheet.create({ part: { marginBottom: space.m } });
