import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { readAsBase64 } from '@/core/util/files';
import { CamposAnexos, type CamposAnexosHandle, type DocumentoComFotos } from '@/features/requests';
import { partOf } from '@/forms/draft';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { SegundaViaRoutes } from './routes';
import { type Solicitacao, useSegundaVia } from './solicitacao';

const TITLE = 'Segunda via do cartão';

/** Puts a photo into each document that the reason asks for. One that can't be read holds up all. */
async function withPhotos(
  { motivo, ...solicitacao }: Solicitacao,
  taken: DocumentoComFotos[],
): Promise<Outcome<Solicitacao>> {
  const anexos = [];
  for (const anexo of motivo.anexos ?? []) {
    const foto = taken.find(({ id }) => id === anexo.id)?.fotos[0];
    const contents = foto && (await readAsBase64(foto.uri));
    if (!contents) return failure('Erro ao anexar arquivo.');
    anexos.push({ ...anexo, contents, fileName: foto.name });
  }
  return success({ ...solicitacao, motivo: { ...motivo, anexos } });
}

export function SegundaViaCartaoAnexos() {
  const navigation = useNavigation<SegundaViaRoutes>();
  const draft = useSegundaVia();
  const { solicitacao, documentos } = draft.data;
  const group = useRef<CamposAnexosHandle>(null);

  const [goOn, isReading] = usePress(withPhotos, {
    done(complete) {
      draft.put({ solicitacao: complete });
      navigation.navigate('SegundaViaCartaoAceitarTermo');
    },
  });
  if (!solicitacao) return null;

  return (
    <Content fixedBar title={TITLE}>
      <Text look="instruction">Envie uma foto dos documentos listados abaixo.</Text>
      <CamposAnexos
        anexos={(solicitacao.motivo.anexos ?? []).map(({ id, descricao }) => ({
          descricao,
          documentos: [{ id, descricao }],
        }))}
        draft={partOf(draft, 'documentos')}
        maxFilesPerDocumento={1}
        onSubmit={() => goOn(solicitacao, documentos)}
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
