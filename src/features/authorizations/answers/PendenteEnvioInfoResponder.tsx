/*
 * Takes a written answer and optional photos, and sends them after a confirmation. Submitting the
 * form stores its words and opens the dialog; confirming passes those words and the files in the
 * strip to the sending hook. When the hook reports success, a flag brings up the closing message,
 * which leads back to the list. The hook's state also feeds the form and the guard that asks
 * before an unfinished answer is left.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { Form } from '@/forms/Form';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { HoldMessage } from '../messages/HoldMessage';
import { useSendMensagem } from '../messages/useSendMensagem';
import type { LiberacaoGuiaRoutes } from '../routes';
import { CaixaMensagem } from './CaixaMensagem';
import { AnswerSent, DiscardAnswer } from './dialogs';

/**
 * The constant assertion keeps the field name as a literal type; it has to match the key that ask
 * reads from the submitted values.
 */
const CAMPOS = [
  {
    type: 'textarea',
    field: { name: 'mensagem', required: true },
    props: { label: 'Sua mensagem de resposta ao solicitante' },
  },
] as const;

/** Answers a question of the cooperative in writing, with photos if need be. */
export function PendenteEnvioInfoResponder() {
  const { item } = useParams<LiberacaoGuiaRoutes, 'SolicitacaoPendenteEnvioInfoResponder'>();
  const guidance = useSingular()?.instrucoesEnvioFoto;
  // Photos are optional here, so the strip isn't validated: with none picked, the words go alone.
  const strip = useRef<FotosAnexoHandle>(null);
  const [hasPhotos, setHasPhotos] = useState(false);
  // Copy of the submitted words, since the dialog sits outside the form and sends them only at a
  // later press.
  const [mensagem, setMensagem] = useState('');
  const [asks, setAsks] = useState(false);
  const [isSent, setSent] = useState(false);

  const { send, isSending, isSafe, unfinished, arrived, notice, uploader } = useSendMensagem(
    item.idSolicitacaoAutorizacao,
    () => setSent(true),
  );

  // Nothing is sent yet. Cancelling the dialog leaves the form and the photos as they were, and
  // the next submit replaces the stored words.
  function ask(values: { mensagem: string }) {
    setMensagem(values.mensagem);
    setAsks(true);
  }

  return (
    <Content title="Responder pendência">
      <Form
        campos={CAMPOS}
        header={
          <View style={styles.part}>
            <Text>Envie todas as informações solicitadas pelo atendente na caixa de mensagem</Text>
            {item.mensagem ? <CaixaMensagem html={item.mensagem} /> : null}
          </View>
        }
        onSubmit={ask}
        submitButton={{ label: 'Enviar resposta', loading: isSending }}
        submitButtonDisabledOnFormInvalid
      >
        <View style={styles.part}>
          <FotosAnexo
            arrived={arrived}
            onChange={(uris) => setHasPhotos(uris.length > 0)}
            ref={strip}
            showOrientacoes={Boolean(guidance)}
          />
        </View>
        {notice}
        <HoldMessage isSafe={isSafe} />
      </Form>

      <Confirm
        confirmLabel="Sim, enviar"
        confirmOnHide
        isVisible={asks}
        message="Você confirma que as informações solicitadas foram respondidas e deseja enviar sua resposta?"
        onCancel={() => setAsks(false)}
        onConfirm={() => send(mensagem, strip.current?.listUploadFile)}
        title="Confirmar e enviar resposta"
      />
      {uploader}
      <DiscardAnswer hasPhotos={hasPhotos} isBrokenOff={unfinished !== undefined} isSafe={isSafe} />
      {isSent && (
        <AnswerSent
          dismissible={false}
          label="Fechar"
          message="Sua mensagem foi enviada para a Corvia. O tempo de resposta é de até 5 dias úteis."
          title="Mensagem enviada"
        />
      )}
    </Content>
  );
}

const styles = StyleSheet.create({ part: { gap: space.m, marginBottom: space.m } });
