import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { readAsBase64 } from '@/core/util/files';
import { CamposAnexos, type CamposAnexosHandle, type DocumentoComFotos } from '@/features/requests';
import { draftFor, partOf } from '@/forms/draft';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { SegundaViaRoutes } from './routes';
import { SolicitacaoContent } from './SolicitacaoContent';
import type { ConfigSegundaVia } from './services';
import { type Anexo, type Solicitacao, useSegundaVia } from './solicitacao';

const TITLE = 'Segunda via do cartão';

/** Puts a photo into each document that the reason asks for. One that can't be read holds up all. */
async function withPhotos(asked: Anexo[], taken: DocumentoComFotos[]): Promise<Outcome<Anexo[]>> {
  const anexos = [];
  for (const anexo of asked) {
    const foto = taken.find(({ id }) => id === anexo.id)?.fotos[0];
    const contents = foto && (await readAsBase64(foto.uri));
    if (!contents) return failure('Erro ao anexar arquivo.');
    anexos.push({ ...anexo, contents, fileName: foto.name });
  }
  return success(anexos);
}

export const SegundaViaCartaoAnexos = () => (
  <SolicitacaoContent title={TITLE}>
    {(solicitacao, config) => <Documentos config={config} solicitacao={solicitacao} />}
  </SolicitacaoContent>
);

const NO_DOCUMENTOS: DocumentoComFotos[] = [];

interface DocumentosProps {
  solicitacao: Solicitacao;
  config: ConfigSegundaVia;
}

function Documentos({ solicitacao: { cartao, motivo }, config }: DocumentosProps) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const draft = useSegundaVia();
  const documentos = draftFor(partOf(draft, 'documentos'), cartao.numero, NO_DOCUMENTOS);
  const group = useRef<CamposAnexosHandle>(null);
  const anexos = motivo.anexos ?? [];

  const [goOn, isReading] = usePress(withPhotos, {
    done(complete) {
      draft.put({ anexos: complete });
      navigation.navigate('SegundaViaCartaoAceitarTermo', { config });
    },
  });

  return (
    <>
      <Text look="instruction">Envie uma foto dos documentos listados abaixo.</Text>
      <CamposAnexos
        anexos={anexos.map(({ id, descricao }) => ({
          descricao,
          documentos: [{ id, descricao }],
        }))}
        draft={documentos}
        maxFilesPerDocumento={1}
        onSubmit={() => goOn(anexos, documentos.data)}
        ref={group}
        title={TITLE}
      />
      <Button
        label="Continuar"
        loading={isReading}
        onPress={() => group.current?.submit()}
        style={styles.button}
        type="green"
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: space.m } });
