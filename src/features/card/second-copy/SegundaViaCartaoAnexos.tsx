/*
 * Collects the photos that the chosen reason asks for, before the terms are shown. The button
 * reads nothing itself: it submits the CamposAnexos group through its ref, and the group's
 * onSubmit starts the reading. The contents then go into the draft as fotos, and the terms screen
 * follows.
 */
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
import { type Shown, SolicitacaoContent } from './SolicitacaoContent';
import { type Foto, useSegundaVia } from './solicitacao';

const TITLE = 'Segunda via do cartão';

/** A photo of each document that the reason asks for. One that can't be read holds up all. */
async function readFotos(
  asked: { id: number }[],
  taken: DocumentoComFotos[],
): Promise<Outcome<Foto[]>> {
  const fotos = [];
  for (const { id } of asked) {
    // Matched by id, not by place. If 5 and 6 are asked for and just 5 was taken, 6 finds nothing
    // and the whole result is a failure, as it is for a file with empty contents.
    const foto = taken.find((each) => each.id === id)?.fotos[0];
    const contents = foto && (await readAsBase64(foto.uri));
    if (!contents) return failure('Erro ao anexar arquivo.');
    fotos.push({ id, contents, fileName: foto.name });
  }
  return success(fotos);
}

export const SegundaViaCartaoAnexos = () => (
  <SolicitacaoContent title={TITLE}>{(shown) => <Documentos {...shown} />}</SolicitacaoContent>
);

/**
 * One array for all renders; a literal in the call would be a new one each time.
 */
const NO_DOCUMENTOS: DocumentoComFotos[] = [];

function Documentos({ solicitacao: { cartao, motivo }, config }: Shown) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const draft = useSegundaVia();
  // Bound to the card's number, so that one person's documents don't turn up in a request for
  // another.
  const documentos = draftFor(partOf(draft, 'documentos'), cartao.numero, NO_DOCUMENTOS);
  const group = useRef<CamposAnexosHandle>(null);
  const anexos = motivo.anexos ?? [];

  const [goOn, isReading] = usePress(readFotos, {
    done(fotos) {
      // Put before navigating, because the terms screen looks in the draft for the photos and
      // would report them missing.
      draft.put({ fotos });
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
