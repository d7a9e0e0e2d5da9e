import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import type { Sent } from '@/forms/attachments/postAnexo';
import { postValidacaoFotosGuia } from '../../releases/services';
import type { FotoGuia } from '../record';
import { verificaLeituraProcedimentosGuiaOCR, verificaRemoverFotosInvalidas } from '../switches';
import { useStep } from '../useStep';
import {
  type Guia,
  isInvalid,
  isUnread,
  isValid,
  unread,
  withPhoto,
  withReading,
} from './guidePhotos';

/** The photos of the guide: gathered, read by the back end, and handed on when they will do. */
export function useFormAnexoGuias() {
  const { dados, footer, handOn } = useStep('FormAnexosGuias');
  const cardapios = dados.singular?.cardapios;
  const findsProcedures = verificaLeituraProcedimentosGuiaOCR(cardapios);
  const dropsInvalid = verificaRemoverFotosInvalidas(cardapios);

  // A request that starts over in another unit brings its photos, which that unit has yet to read.
  const [guia, setGuia] = useState<Guia>({
    anexos: dados.fotos?.map(unread) ?? [],
    procedimentos: [],
  });
  const [progress, setProgress] = useState(0);
  const [showConfirmFotoInvalida, setShowConfirmFotoInvalida] = useState(false);

  const advance = ({ anexos, procedimentos }: Guia) =>
    handOn({
      editarProcedimentos: findsProcedures,
      procedimentos: findsProcedures ? procedimentos : undefined,
      fotos: dropsInvalid ? anexos.filter(isValid) : anexos,
    });

  function advanceIfReady(read: Guia) {
    if (read.anexos.some(isUnread) || !read.anexos.some(isValid)) return;
    if (dropsInvalid && read.anexos.some(isInvalid)) setShowConfirmFotoInvalida(true);
    else advance(read);
  }

  async function readUnread(): Promise<Outcome<Guia>> {
    const cartao = dados.cartao?.numero;
    if (!cartao) return failure();
    const show = ({ loaded, total }: Sent) =>
      setProgress(total ? Math.round((100 * loaded) / total) : 0);

    setProgress(0);
    const fotos = guia.anexos.filter(isUnread);
    const answer = await postValidacaoFotosGuia(cartao, fotos, show, findsProcedures);
    return answer.ok ? success(withReading(guia, answer.data, cardapios)) : answer;
  }

  const [read, loading] = usePress(readUnread, { taken: setGuia, done: advanceIfReady });

  return {
    anexos: guia.anexos,
    footer,
    dropsInvalid,
    loading,
    progress,
    showConfirmFotoInvalida,
    setShowConfirmFotoInvalida,
    adicionarAnexo: (photo: FotoGuia, replaced?: string) =>
      setGuia((was) => ({ ...was, anexos: withPhoto(was.anexos, unread(photo), replaced) })),
    removerAnexo: ({ uri }: FotoGuia) =>
      setGuia((was) => ({ ...was, anexos: was.anexos.filter((anexo) => anexo.uri !== uri) })),
    /** Only this moves the wizard on: adding or removing a photo never does. */
    next: () => (guia.anexos.some(isUnread) ? void read() : advanceIfReady(guia)),
    goOnWithValid: () => advance(guia),
  };
}
