import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { failure, type Outcome, success } from '@/core/http';
import type { Sent } from '@/forms/attachments/postAnexo';
import { useComplaint } from '@/forms/useComplaint';
import type { FotoGuia } from '../record';
import { postValidacaoFotosGuia } from '../services';
import { verificaLeituraProcedimentosGuiaOCR, verificaRemoverFotosInvalidas } from '../switches';
import { useStep } from '../useStep';
import {
  type Guia,
  isInvalid,
  isUnread,
  isValid,
  unread,
  withoutPhoto,
  withPhoto,
  withReading,
} from './guidePhotos';

export const PHOTO_NEEDED = 'Precisamos ao menos de uma foto legível da sua guia';

/** The photos of the guide: gathered, read by the back end, and good enough to go on. */
export function useFormAnexoGuias() {
  const { dados, put, footer, handOn } = useStep('FormAnexosGuias');
  const { fotosGuia: anexos = [], procedimentos = [] } = dados;
  const cardapios = dados.singular?.cardapios;
  const findsProcedures = verificaLeituraProcedimentosGuiaOCR(cardapios);
  const dropsInvalid = verificaRemoverFotosInvalidas(cardapios);

  const complain = useComplaint();
  const [progress, setProgress] = useState(0);
  const [showConfirmFotoInvalida, setShowConfirmFotoInvalida] = useState(false);

  function advanceIfReady(photos: FotoGuia[]) {
    if (photos.some(isUnread) || !photos.some(isValid)) return;
    if (dropsInvalid && photos.some(isInvalid)) setShowConfirmFotoInvalida(true);
    else handOn();
  }

  async function readUnread(): Promise<Outcome<Guia>> {
    const cartao = dados.cartao?.numero;
    if (!cartao) return failure();
    const show = ({ loaded, total }: Sent) =>
      setProgress(total ? Math.round((100 * loaded) / total) : 0);

    setProgress(0);
    const fotos = anexos.filter(isUnread).map(unread);
    const answer = await postValidacaoFotosGuia(cartao, fotos, show, findsProcedures);
    return answer.ok
      ? success(withReading({ anexos, procedimentos }, answer.data, cardapios))
      : answer;
  }

  const [read, loading] = usePress(readUnread, {
    taken: (guia) =>
      put({
        fotosGuia: guia.anexos,
        procedimentos: findsProcedures ? guia.procedimentos : dados.procedimentos,
      }),
    done: (guia) => advanceIfReady(guia.anexos),
  });

  return {
    anexos,
    footer,
    dropsInvalid,
    loading,
    progress,
    showConfirmFotoInvalida,
    setShowConfirmFotoInvalida,
    adicionarAnexo: (photo: FotoGuia, replaced?: string) =>
      put((now) => ({ fotosGuia: withPhoto(now.fotosGuia ?? [], unread(photo), replaced) })),
    removerAnexo(photo: FotoGuia) {
      const left = withoutPhoto({ anexos, procedimentos }, photo);
      put({ fotosGuia: left.anexos, procedimentos: dados.procedimentos && left.procedimentos });
    },
    /** Only this moves the wizard on: adding or removing a photo never does. */
    next() {
      complain(anexos.every(isInvalid) ? PHOTO_NEEDED : undefined);
      if (anexos.some(isUnread)) void read();
      else advanceIfReady(anexos);
    },
    goOnWithValid: () => handOn(),
  };
}
