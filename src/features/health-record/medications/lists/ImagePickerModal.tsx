/*
 * Asks whether a picture comes from the camera, the gallery or a file, and reports the choice
 * without fetching anything itself. The parent holds whether it is open.
 */
import type { Choice } from '@/forms/attachments/getPicture';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';

interface ImagePickerModalProps {
  isActive: boolean;
  onClose: () => void;
  /**
   * Its result is ignored, so an async function has to deal with its own failures.
   */
  onChoose: (source: Choice) => unknown;
}

/** Where the picture of a prescription is to come from. */
export function ImagePickerModal({ isActive, onClose, onChoose }: ImagePickerModalProps) {
  // Closes first and leaves the choice to afterDialog, so that what opens next doesn't meet this
  // modal.
  function choose(source: Choice) {
    onClose();
    afterDialog(() => onChoose(source));
  }

  return (
    <ModalBottom
      header={{ label: 'Selecione uma opção', showCloseButton: false }}
      modal={{ isVisible: isActive, onBackdropPress: onClose }}
    >
      <ModalBottomOption border={false} label="Tirar foto" onPress={() => choose('TIRAR_FOTO')} />
      <ModalBottomOption
        label="Escolher foto da galeria"
        onPress={() => choose('SELECIONAR_IMAGEM')}
      />
      <ModalBottomOption label="Anexar Arquivo" onPress={() => choose('SELECIONAR_ARQUIVO')} />
    </ModalBottom>
  );
}
