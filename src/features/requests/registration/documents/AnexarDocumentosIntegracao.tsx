/*
 * Collects a photo for each detail to be proved and sends them in one request with the changed
 * data of the form. The group of fields reports its photos to `documentos`; on submit, `sendAll`
 * pairs them with the details from the route and passes the list to `envio`. Before it saves,
 * `envio` reads the register again and carries the form over to what it finds, so a form that no
 * longer fits is turned back before anything is posted.
 */
import { useRef, useState } from 'react';
import { keepAsker } from '@/core/http';
import { useParams } from '@/core/navigation';
import { useLeaveWithPhotos } from '@/forms/attachments/useLeaveWithPhotos';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { CamposAnexos, type CamposAnexosHandle } from '../../attachments/CamposAnexos';
import type { DocumentoComFotos } from '../../attachments/documentos';
import { ResultadoAlteracao } from '../ResultadoAlteracao';
import type { AlteracaoCadastralRoutes } from '../routes';
import { type AnexoAlteracao, salvarDadosAnexoIntegracao } from '../services';
import { cadastros } from '../topics';
import { getCadastro } from '../useCadastro';
import { renewValues } from '../values';
import { fotoEnvio } from './fotoEnvio';
import { styles, TITLE } from './look';
import { SolicitacaoPara } from './SolicitacaoPara';
import { useEnvioUnico } from './useEnvioUnico';

/** A change that no staff examine: it goes together with a photo for each detail to be proved. */
export function AnexarDocumentosIntegracao() {
  const { form, item, camposAnexos } = useParams<
    AlteracaoCadastralRoutes,
    'AnexarDocumentosIntegracao'
  >();
  const group = useRef<CamposAnexosHandle>(null);
  // A copy of what the group holds, kept here because both `sendAll` and the question on leaving
  // depend on it.
  const [documentos, setDocumentos] = useState<DocumentoComFotos[]>([]);
  const envio = useEnvioUnico(async (anexos: AnexoAlteracao[], report) => {
    // Taken before the first wait and used after it, for the save at the end.
    const ask = keepAsker();
    // Photos may take their time, and all the data go with them.
    const today = await getCadastro(item);
    // Without today's register there is nothing to compare the form with, so the failure is the
    // result and the save is not tried.
    if (!today.ok) return today;
    const renewed = renewValues(form, item, today.data);
    if (renewed.ok) return ask(() => salvarDadosAnexoIntegracao(renewed.data, anexos, report));
    // The form beneath still shows what it was made of.
    cadastros.changed();
    // Comes after `changed()`, so the listeners hear of the new register even though this attempt
    // failed.
    return renewed;
  });
  // Leaving needs a question from the first photo on, until the sending reports that it is safe.
  const isBegun = documentos.length > 0 && !envio.isSafe;
  const leave = useLeaveWithPhotos(isBegun);

  function sendAll() {
    // In the order of the photos. A document's id is the place of its detail.
    const anexos = documentos.flatMap(({ id, fotos: [foto] }) => {
      // The ids come from the `map` in the JSX below, so they are positions in `camposAnexos`.
      // With the details `nome` and `endereco`, id 1 finds `endereco`; the empty object covers an
      // id without a detail.
      const { campo, documento } = camposAnexos[Number(id)] ?? {};
      // An entry that lacks its detail or its photo is left out rather than sent half empty, while
      // a detail without a document name still goes, with an empty one.
      return campo && foto ? [{ campo, documento: documento ?? '', file: fotoEnvio(foto) }] : [];
    });
    return envio.send(anexos);
  }

  return (
    <Content contentContainerStyle={styles.content} onBackPress={leave} title={TITLE}>
      <SolicitacaoPara nome={form.nome} nomeSocial={form.nomeSocial} />
      <Text look="instruction">
        Para continuar sua solicitação, envie uma foto legível dos seguintes documentos do
        beneficiário
      </Text>
      <CamposAnexos
        anexos={camposAnexos.map(({ campo, documento }, id) => ({
          descricao: campo,
          documentos: [{ id, descricao: documento }],
        }))}
        maxFilesPerDocumento={1}
        onChangeDocumentos={setDocumentos}
        onSubmit={sendAll}
        ref={group}
        showDocumentoList={false}
        title="Foto anexada"
      />
      <Button
        label="Continuar"
        loading={envio.isSending}
        onPress={() => group.current?.submit()}
        type="green"
      />
      {envio.uploader}
      <ResultadoAlteracao onClose={envio.closeResposta} resposta={envio.resposta} />
    </Content>
  );
}
