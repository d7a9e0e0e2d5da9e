import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario, useSingular } from '@/core/slices';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { useLeaveWithPhotos } from '@/forms/attachments/useLeaveWithPhotos';
import { existing, useSending } from '@/forms/attachments/useSending';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Message } from '@/ui/kit/Message';
import { space } from '@/ui/theme';
import type { AutorizacaoRoutes } from '../routes';
import { type EnvioPendencia, getFoto, getPendencia, postUploadPendencia } from '../services';
import { guias } from '../topics';
import { useReturnToList } from '../useReturnToList';
import { PendenciaFacts } from './PendenciaFacts';
import { PENDENTE_ENVIO_FOTO } from './situacoes';

const SENT = 'As fotos foram enviadas com sucesso!';

/** One pending item, and the photos that answer it. */
export function AutorizacaoPendencia() {
  const { autorizacao, pendencia: opened } = useParams<AutorizacaoRoutes, 'AutorizacaoPendencia'>();
  const load = useLoad(getPendencia, [autorizacao.autorizacao, opened], {
    of: guias,
    given: opened,
  });
  const contrato = useCartaoUsuario()?.contrato;
  const hasGuidance = Boolean(useSingular()?.instrucoesEnvioFoto);
  const returnToList = useReturnToList();
  const strip = useRef<FotosAnexoHandle>(null);
  const [hasPhotos, setHasPhotos] = useState(false);
  const [dialog, setDialog] = useState<'question' | 'sent'>();
  const [protocol, setProtocol] = useState('');

  const { send, isSending, isSafe, unfinished, arrived, notice, uploader } = useSending({
    changes: guias,
    create: existing<EnvioPendencia>,
    upload: postUploadPendencia,
    marksLast: true,
    unseen: SENT,
    done(_, answer) {
      setProtocol(answer?.mensagemProtocolo ?? '');
      setDialog('sent');
    },
  });
  const isBegun = hasPhotos && !isSafe;
  const leave = useLeaveWithPhotos(isBegun, { isBrokenOff: unfinished !== undefined });

  const sendPhotos = () =>
    send(
      {
        idAutorizacao: autorizacao.autorizacao ?? '',
        contrato,
        idPendencia: opened.id,
        protocolo: autorizacao.protocolo,
      },
      strip.current?.listUploadFile ?? [],
    );

  function ask() {
    if (strip.current?.validate()) setDialog('question');
  }

  const closeDialog = () => setDialog(undefined);
  const pendencia = load.data ?? opened;
  const takesPhotos = pendencia.situacao === PENDENTE_ENVIO_FOTO;

  return (
    <LoadContent load={load} onBackPress={leave} title="Pendência">
      {() => (
        <>
          <PendenciaFacts numeroCartao={autorizacao.numeroCartao} pendencia={pendencia} />
          <View style={styles.answer}>
            <FotosAnexo
              arrived={arrived}
              // Not those that came since: the member's own still stand beside them.
              initial={opened.fotos?.map(getFoto)}
              onChange={(uris) => setHasPhotos(uris.length > 0)}
              readOnly={!takesPhotos}
              ref={strip}
              showOrientacoes={hasGuidance}
              type="photo"
            />
            {takesPhotos && (
              <View>
                {notice}
                <Button label="ENVIAR" loading={isSending} onPress={ask} type="green" />
              </View>
            )}
          </View>
          <Confirm
            confirmLabel="Confirmar"
            confirmOnHide
            isVisible={dialog === 'question'}
            onCancel={closeDialog}
            onConfirm={sendPhotos}
            title="Confirma o envio desta pendência?"
          />
          {uploader}
          <Message
            dismissible={false}
            isVisible={dialog === 'sent'}
            message={protocol}
            next={returnToList}
            onClose={closeDialog}
            title={SENT}
          />
        </>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({ answer: { gap: space.m, marginTop: space.xl } });
