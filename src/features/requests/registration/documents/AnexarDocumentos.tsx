/*
 * Shows the fields for the photos that a request waits for and passes what is chosen on to the
 * upload hook. Control takes a detour: the button asks the group of fields to submit through its
 * ref, the group calls `ask`, and the upload starts once the member confirms it. The hook holds
 * the state that the rest of the screen reads, such as what has arrived, the notice, the loading
 * button and the final answer. The question on leaving is asked until the hook reports `isSafe`.
 */
import { useRef } from 'react';
import { useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { CamposAnexos, type CamposAnexosHandle } from '../../attachments/CamposAnexos';
import { ResultadoAlteracao } from '../ResultadoAlteracao';
import type { AlteracaoCadastralRoutes } from '../routes';
import { useReturnToList } from '../useReturnToList';
import { confirmaEnvio } from './confirmaEnvio';
import { DOCUMENTS_NEEDED, styles, TITLE } from './look';
import { SolicitacaoPara } from './SolicitacaoPara';
import { useUploadAlteracaoCadastral } from './useUploadAlteracaoCadastral';

/** The documents that a request waits for. */
export function AnexarDocumentos() {
  const { solicitacaoAnalise, nome, desbloqueioCartao } = useParams<
    AlteracaoCadastralRoutes,
    'AnexarDocumentos'
  >();
  const group = useRef<CamposAnexosHandle>(null);
  const returnToList = useReturnToList();
  const { idSolicitacao, anexos } = solicitacaoAnalise;
  // No `first` step is given here, unlike in `CorrigirCadastro`: the request exists already under
  // its id, so there are no values to save before the photos go.
  const envio = useUploadAlteracaoCadastral<number | undefined>({ idSolicitacao });

  // Cancelling the alert changes nothing: the photos stay in the group, and the button can be
  // pressed again.
  async function ask() {
    if (await confirmaEnvio('Confirma o envio desta solicitação?')) envio.send(undefined);
  }

  return (
    <Content contentContainerStyle={styles.content} title={TITLE}>
      <SolicitacaoPara nome={nome} />
      <Text look="instruction">{DOCUMENTS_NEEDED}</Text>
      <CamposAnexos
        anexos={anexos ?? []}
        arrived={envio.arrived}
        onChangeDocumentos={envio.setDocumentos}
        onSubmit={ask}
        ref={group}
      />
      {envio.notice}
      <Button
        label="Continuar"
        loading={envio.isSending}
        onPress={() => group.current?.submit()}
        type="green"
      />
      {envio.uploader}
      <ConfirmLeave
        asks={!envio.isSafe}
        confirmLabel="Sim, sair"
        // One step back, the same change could be asked for a second time.
        leadsTo={returnToList}
        message="Sua solicitação só será analisada com os documentos. Se sair agora, abra a solicitação em “Cadastro” para enviá-los depois. Deseja sair mesmo assim?"
        title="Faltam os documentos"
      />
      <ResultadoAlteracao
        desbloqueioCartao={desbloqueioCartao}
        onClose={envio.closeResposta}
        resposta={envio.resposta}
      />
    </Content>
  );
}
