/*
 * Collects photos for a request that already exists, asks for confirmation and uploads them. The
 * button validates the strip of photos and opens the dialog; confirming hands the request's
 * identifiers and the files to the sending hook, whose callback stores the answer as a receipt.
 * The receipt brings up the closing message, while the hook's progress drives the button and the
 * question asked on leaving.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { existing, useSending } from '@/forms/attachments/useSending';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { space } from '@/ui/theme';
import type { Solicitacao } from '../records';
import { postFotoPendente, type RespostaFoto } from '../releases/services';
import type { LiberacaoGuiaRoutes } from '../routes';
import { getFoto } from '../services';
import { guias } from '../topics';
import { CaixaMensagem } from './CaixaMensagem';
import { AnswerSent, DiscardAnswer } from './dialogs';

const SENT = 'Sua complementação foi enviada com sucesso!';

/** Sends the photos that the cooperative has asked for. */
export function PendenteEnvioFoto() {
  const { solicitacao } = useParams<LiberacaoGuiaRoutes, 'SolicitacaoPendenteEnvioFoto'>();
  const { id, cartaoBeneficiario, protocolo, fotos, justificativa } = solicitacao;
  const guidance = useSingular()?.instrucoesEnvioFoto;
  // The files stay in the strip and are read through this ref on confirming; the state below holds
  // only whether there are some, for the question on leaving.
  const strip = useRef<FotosAnexoHandle>(null);
  const [hasPhotos, setHasPhotos] = useState(false);
  const [asks, setAsks] = useState(false);
  const [receipt, setReceipt] = useState<RespostaFoto>();

  // No message goes ahead of the photos, as the request is there already. With marksLast, two
  // photos go up marked 'false' and then 'true'.
  const { send, isSending, isSafe, unfinished, arrived, notice, uploader } = useSending({
    changes: guias,
    create: existing<Solicitacao>,
    upload: postFotoPendente,
    marksLast: true,
    unseen: SENT,
    // The presence of a receipt is what opens the closing message, so an answer without content
    // becomes an empty object; left undefined, a finished send would end with no message.
    done: (_, answer) => setReceipt(answer ?? {}),
  });

  return (
    <Content title="Complementar">
      <View style={styles.body}>
        {justificativa ? <CaixaMensagem expandable={false} html={justificativa} /> : null}
        <FotosAnexo
          arrived={arrived}
          initial={fotos?.map(getFoto)}
          onChange={(uris) => setHasPhotos(uris.length > 0)}
          ref={strip}
          showOrientacoes={Boolean(guidance)}
        />
        <View>
          {notice}
          <Button
            label="Enviar"
            loading={isSending}
            onPress={() => setAsks(Boolean(id && strip.current?.validate()))}
            type="green"
          />
        </View>
      </View>

      <Confirm
        confirmLabel="Confirmar"
        confirmOnHide
        isVisible={asks}
        onCancel={() => setAsks(false)}
        onConfirm={() =>
          send({ id, cartaoBeneficiario, protocolo }, strip.current?.listUploadFile ?? [])
        }
        title="Confirma o envio desta solicitação?"
      />
      {uploader}
      <DiscardAnswer hasPhotos={hasPhotos} isBrokenOff={unfinished !== undefined} isSafe={isSafe} />
      {receipt && <AnswerSent message={receipt.mensagemProtocolo} title={SENT} />}
    </Content>
  );
}

const styles = StyleSheet.create({ body: { gap: space.m } });
