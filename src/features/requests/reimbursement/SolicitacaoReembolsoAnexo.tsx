/*
 * Collects the receipts for the request held in the shared draft and sends both. A press on
 * SOLICITAR checks the connection, then has the photo strip validate itself, and only then opens
 * the question; confirming that calls send. useSending creates the request, uploads the files to
 * it and calls done, which keeps the answer and opens the closing message. One dialog state drives
 * the three dialogs, so no two are asked to show at once.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { useLeaveWithPhotos } from '@/forms/attachments/useLeaveWithPhotos';
import { useSending } from '@/forms/attachments/useSending';
import { partOf } from '@/forms/draft';
import { network } from '@/platform/network';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { HTML } from '@/ui/kit/HTML';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { Message } from '@/ui/kit/Message';
import { SmallTextStyleGuide, TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { usePedido } from './draft';
import type { Comprovante, IdSolicitacao } from './records';
import type { ReembolsoRoutes } from './routes';
import { postEnviarSolicitacao, postUploadFotoSolicitacao } from './services';
import { reembolsos } from './topics';

const OFFLINE =
  'Para enviar anexos é necessário uma conexão com a internet. Verifique sua configuração de dados móveis ou sinal Wi-Fi.';

/** The receipts of a request, which is sent with them. */
export function SolicitacaoReembolsoAnexo() {
  const navigation = useNavigation<ReembolsoRoutes>();
  const documentacao = useSingular()?.configReembolso?.textoDocumentacaoNecessaria;
  const draft = usePedido();
  const { cartao, solicitacao, anexos } = draft.data;
  const strip = useRef<FotosAnexoHandle>(null);
  const [dialog, setDialog] = useState<'offline' | 'question' | 'sent'>();
  // Kept apart from dialog: closing the last message clears only dialog, so next still finds the
  // id to go to the list with, whichever of the two runs first.
  const [sent, setSent] = useState<{ id: IdSolicitacao; comprovante?: Comprovante }>();

  // The request has to exist before its files, as the upload puts the id from create's answer into
  // its address.
  const { send, isSending, isSafe, unfinished, arrived, notice, uploader } = useSending({
    draft,
    create: postEnviarSolicitacao,
    upload: postUploadFotoSolicitacao,
    marksLast: true,
    changes: reembolsos,
    unseen: 'Recebemos o seu pedido de reembolso!',
    // When the answer to the last file is lost but the list shows the file, comprovante is an
    // empty object, and the message falls back to its fixed title.
    done({ id }, comprovante) {
      setSent({ id, comprovante });
      setDialog('sent');
    },
  });
  // What was sent in part goes on with the same files, so these outlast a step back.
  const leave = useLeaveWithPhotos(anexos.length > 0 && !unfinished && !isSafe, {
    // Drops the files alone; SOLICITAR then asks for at least one again when the member returns.
    onLeave: () => draft.put({ anexos: [] }),
  });

  const [ask, isAsking] = usePress(async () => {
    // The connection comes first, so a member who is offline and has no file hears about the
    // connection. A strip that isn't valid, or isn't mounted, opens no dialog.
    if (!(await network.online())) setDialog('offline');
    else if (strip.current?.validate()) setDialog('question');
    // Choosing a dialog, or none, is all this press has to do, so it ends as a success in each
    // case.
    return success(undefined);
  });

  // Stands below the hooks, which must run in the same order on each render.
  if (!solicitacao) return null;
  const closeDialog = () => setDialog(undefined);

  return (
    <>
      <Content
        contentContainerStyle={styles.content}
        fixedBar
        onBackPress={leave}
        title="SOLICITAÇÃO REEMBOLSO"
      >
        <InfoDestaque
          label="Solicitação de reembolso para:"
          value={capitalizeString(solicitacao.beneficiarioNome)}
        />
        {documentacao ? <HTML baseFontStyle={SMALL} source={{ html: documentacao }} /> : null}
        <FotosAnexo
          arrived={arrived}
          draft={partOf(draft, 'anexos')}
          label="Adicionar anexo"
          modalInApp
          ref={strip}
          type="all"
        />
        <Text look="instruction">
          Você receberá o status da solicitação no celular, mantenha o número atualizado.
        </Text>
        <View>
          {notice}
          <Button label="SOLICITAR" loading={isAsking || isSending} onPress={ask} type="green" />
        </View>
      </Content>
      <Message
        dismissible={false}
        isVisible={dialog === 'offline'}
        message={OFFLINE}
        onClose={closeDialog}
      />
      <Confirm
        confirmLabel="Confirmar"
        confirmOnHide
        isVisible={dialog === 'question'}
        onCancel={closeDialog}
        onConfirm={() => send(solicitacao, anexos)}
        title="Confirma o envio desta solicitação?"
      />
      {uploader}
      <Message
        dismissible={false}
        isVisible={dialog === 'sent'}
        message={sent?.comprovante?.mensagemProtocolo}
        next={() => sent && navigation.navigate('Reembolso', { sentFor: { id: sent.id, cartao } })}
        onClose={closeDialog}
        title={
          sent?.comprovante?.textoAcompanhamentoSolicitacao ||
          'Sua solicitação foi enviada com sucesso!'
        }
      />
    </>
  );
}

/**
 * Built once outside the component, so each render passes the same object.
 */
const SMALL = { ...SmallTextStyleGuide, ...TextCenter };

const styles = StyleSheet.create({ content: { gap: space.m } });
