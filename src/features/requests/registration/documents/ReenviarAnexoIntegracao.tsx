/*
 * Takes new photos for a rejected change and sends them together under the number of its
 * `atendimento`. The strip of photos keeps the files itself; the screen knows just whether there
 * are some, for the question on leaving. The button validates the strip and opens the
 * confirmation, and the files are read from the strip when the member confirms. After a success
 * the message leads back to the list.
 */
import { useRef, useState } from 'react';
import { useParams } from '@/core/navigation';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { useLeaveWithPhotos } from '@/forms/attachments/useLeaveWithPhotos';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import type { AlteracaoCadastralRoutes } from '../routes';
import { reenviarAnexoIntegracao } from '../services';
import { useReturnToList } from '../useReturnToList';
import { fotoEnvio } from './fotoEnvio';
import { styles, TITLE } from './look';
import { SolicitacaoPara } from './SolicitacaoPara';
import { useEnvioUnico } from './useEnvioUnico';

/** New documents for a change that was rejected because of the first ones. */
export function ReenviarAnexoIntegracao() {
  const { atendimento, nome, obs } = useParams<
    AlteracaoCadastralRoutes,
    'ReenviarAnexoIntegracao'
  >();
  const strip = useRef<FotosAnexoHandle>(null);
  // Follows the strip through `onChange`, and turns false again when the last photo is removed.
  const [hasFotos, setHasFotos] = useState(false);
  // True while the confirmation is open. It is set from the result of `validate()`, so an empty
  // strip, or one that is not mounted, does not open it.
  const [asks, setAsks] = useState(false);
  const returnToList = useReturnToList();
  // All the photos go in one call, each turned into its upload form by `fotoEnvio`, so there is no
  // partly sent state to resume as with the photo by photo upload.
  const envio = useEnvioUnico((fotos: ArquivoAnexo[], report) =>
    reenviarAnexoIntegracao(atendimento, fotos.map(fotoEnvio), report),
  );
  // Once the sending is safe the photos no longer hold the member back, although the strip may
  // still show them.
  const isBegun = hasFotos && !envio.isSafe;
  const leave = useLeaveWithPhotos(isBegun);

  return (
    <Content contentContainerStyle={styles.content} onBackPress={leave} title={TITLE}>
      <SolicitacaoPara nome={nome} />
      {obs ? <Text look="instruction">{obs}</Text> : null}
      <FotosAnexo onChange={(uris) => setHasFotos(uris.length > 0)} ref={strip} type="photo" />
      <Button
        label="Continuar"
        loading={envio.isSending}
        onPress={() => setAsks(Boolean(strip.current?.validate()))}
        type="green"
      />
      <Confirm
        confirmLabel="Enviar"
        confirmOnHide
        isVisible={asks}
        message="Você confirma o envio dos anexos selecionados?"
        onCancel={() => setAsks(false)}
        onConfirm={() => envio.send(strip.current?.listUploadFile ?? [])}
        title={TITLE}
      />
      {envio.uploader}
      <Message
        isVisible={envio.resposta != null}
        message={envio.resposta?.obs || 'Os anexos foram enviados com sucesso'}
        next={returnToList}
        onClose={envio.closeResposta}
        title="Solicitação reenviada"
      />
    </Content>
  );
}
