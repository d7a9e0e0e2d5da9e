import { type Ref, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';
import { FotoNews } from '@/forms/attachments/FotoNews';
import { ModalFotosDocumento } from '@/forms/attachments/ModalFotosDocumento';
import { mustWaitForFile, usePicker } from '@/forms/attachments/usePicker';
import { useDrafted } from '@/forms/draft';
import { useComplaint } from '@/forms/useComplaint';
import { device } from '@/platform/device';
import { afterDialog } from '@/ui/kit/dialogs';
import { CampoAnexo } from './CampoAnexo';
import {
  type Anexo,
  attachedTo,
  type Documento,
  type DocumentoComFotos,
  withFoto,
  withoutFoto,
} from './documentos';
import { ModalSelectDocumento } from './ModalSelectDocumento';

export interface CamposAnexosHandle {
  /** Calls `onSubmit`, or marks the fields that lack a photo. */
  submit: () => void;
}

interface CamposAnexosProps {
  anexos: Anexo[];
  /** The documents are kept there, and not here: `draft={partOf(draft, 'documentos')}`. */
  draft?: {
    data: DocumentoComFotos[];
    put(change: (now: DocumentoComFotos[]) => DocumentoComFotos[]): void;
  };
  /** Hears the documents that have photos, at first and after every change. */
  onChangeDocumentos?: (documentos: DocumentoComFotos[]) => void;
  onSubmit?: () => void;
  /** The addresses of photos that the back end has by now: they can't be taken back. */
  arrived?: string[];
  maxFilesPerDocumento?: number;
  /** False: a field stands for its first document, and `title` heads the sheet of its photos. */
  showDocumentoList?: boolean;
  title?: string;
  ref?: Ref<CamposAnexosHandle>;
}

const NONE: DocumentoComFotos[] = [];
const NOTHING_ARRIVED: string[] = [];

/** Gathers photos of the documents that a request needs. Sending them is up to the screen. */
export function CamposAnexos({
  anexos,
  draft,
  onChangeDocumentos,
  onSubmit,
  arrived = NOTHING_ARRIVED,
  maxFilesPerDocumento,
  showDocumentoList = true,
  title,
  ref,
}: CamposAnexosProps) {
  const [documentos, setDocumentos] = useDrafted(draft, NONE);
  const [isTried, setTried] = useState(false);
  const [pick] = usePicker();
  const [sheet, setSheet] = useState<'choice' | 'photos'>();
  // Outlives the sheet, which is still seen while it closes.
  const [pressed, setPressed] = useState<Anexo>();
  const shown = pressed && attachedTo(documentos, pressed);
  const fotos = shown?.fotos.map((foto) => ({ ...foto, uploaded: arrived.includes(foto.uri) }));

  // In a sheet it would lie over what puts it right.
  const complain = useComplaint();

  const report = useEffectEvent((list: DocumentoComFotos[]) => onChangeDocumentos?.(list));
  // Before anything can be pressed, which would go without the new photo.
  useLayoutEffect(() => {
    report(documentos);
  }, [documentos]);

  useImperativeHandle(ref, () => ({
    submit() {
      setTried(true);
      if (mustWaitForFile()) return;
      const isComplete = anexos.every((campo) => attachedTo(documentos, campo));
      complain(isComplete ? undefined : 'Verifique os anexos solicitados');
      if (isComplete) onSubmit?.();
    },
  }));

  const close = () => setSheet(undefined);

  function add(documento: Documento) {
    let isTaken = false;
    const take = () =>
      pick((foto) => {
        isTaken = true;
        setSheet((now) => (now === 'choice' ? undefined : now));
        setDocumentos((list) => withFoto(list, documento, foto));
      }, 'photo');
    if (!sheet || device.os !== 'ios') return void take();

    // Beside a sheet an iPhone opens no other window, and the app's own camera would never come.
    close();
    afterDialog(async () => {
      if (!(await take())) return;
      // Not before the new photo is told of on the page.
      if (sheet === 'photos' || !isTaken) afterDialog(() => setSheet((now) => now ?? sheet));
    });
  }

  function open(campo: Anexo) {
    const [first] = campo.documentos;
    complain();
    setPressed(campo);
    if (attachedTo(documentos, campo)) setSheet('photos');
    else if (showDocumentoList) setSheet('choice');
    else if (first) add(first);
  }

  function remove(documento: DocumentoComFotos, foto: ArquivoAnexo) {
    if (documento.fotos.length === 1) close();
    setDocumentos((list) => withoutFoto(list, documento, foto));
  }

  function chooseAnother({ id }: Documento) {
    close();
    setDocumentos((list) => list.filter((each) => each.id !== id));
    afterDialog(() => setSheet('choice'));
  }

  return (
    <View>
      {sheet !== 'photos' && <FotoNews count={documentos.flatMap((each) => each.fotos).length} />}
      {anexos.map((campo, index) => (
        <CampoAnexo
          border={index > 0}
          campo={campo}
          // biome-ignore lint/suspicious/noArrayIndexKey: fields have no id, and never move
          key={index}
          onPress={() => open(campo)}
          showDocumentoList={showDocumentoList}
          valid={attachedTo(documentos, campo) ? true : isTried ? false : undefined}
        />
      ))}
      <ModalSelectDocumento
        campo={pressed}
        onClose={close}
        onPressAdd={add}
        visible={sheet === 'choice'}
      />
      <ModalFotosDocumento
        campo={pressed}
        documento={shown && { ...shown, fotos: fotos ?? [] }}
        max={maxFilesPerDocumento}
        onClose={close}
        onPressAdd={add}
        onPressAlterarDocumento={chooseAnother}
        onPressDelete={(documento) => (foto) => remove(documento, foto)}
        showDocumentoList={showDocumentoList}
        title={title}
        visible={sheet === 'photos'}
      />
    </View>
  );
}
