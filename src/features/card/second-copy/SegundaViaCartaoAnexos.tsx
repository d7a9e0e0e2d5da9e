import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { readAsBase64 } from '@/core/util/files';
import { CamposAnexos, type CamposAnexosHandle, type DocumentoComFotos } from '@/features/requests';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { SegundaViaRoutes } from './routes';
import type { Motivo } from './services';

const TITLE = 'Segunda via do cartão';

/** The reason with a photo in each of its documents. One that can't be read holds up all. */
async function withPhotos(motivo: Motivo, taken: DocumentoComFotos[]): Promise<Outcome<Motivo>> {
  const anexos = [];
  for (const anexo of motivo.anexos ?? []) {
    const foto = taken.find(({ id }) => id === anexo.id)?.fotos[0];
    const contents = foto && (await readAsBase64(foto.uri));
    if (!contents) return failure('Erro ao anexar arquivo.');
    anexos.push({ ...anexo, contents, fileName: foto.name });
  }
  return success({ ...motivo, anexos });
}

export function SegundaViaCartaoAnexos() {
  const navigation = useNavigation<SegundaViaRoutes>();
  const { solicitacao } = useParams<SegundaViaRoutes['SegundaViaCartaoAnexos']>();
  const group = useRef<CamposAnexosHandle>(null);
  const [taken, setTaken] = useState<DocumentoComFotos[]>([]);

  const [goOn, isReading] = usePress(() => withPhotos(solicitacao.motivo, taken), {
    done: (motivo) =>
      navigation.navigate('SegundaViaCartaoAceitarTermo', {
        solicitacao: { ...solicitacao, motivo },
      }),
  });

  return (
    <Content title={TITLE}>
      <Text look="instruction">Envie uma foto dos documentos listados abaixo.</Text>
      <CamposAnexos
        anexos={(solicitacao.motivo.anexos ?? []).map(({ id, descricao }) => ({
          descricao,
          documentos: [{ id, descricao }],
        }))}
        maxFilesPerDocumento={1}
        onChangeDocumentos={setTaken}
        onSubmit={goOn}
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
    </Content>
  );
}

const styles = StyleSheet.create({ button: { marginTop: space.m } });
