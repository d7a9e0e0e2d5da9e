import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { Text } from '@/ui/Text';
import type { Anexo, Documento } from './documentos';

interface ModalSelectDocumentoProps {
  visible: boolean;
  campo?: Anexo;
  onClose: () => void;
  onPressAdd: (documento: Documento) => void;
}

/** Which of a field's documents the member is going to photograph. */
export function ModalSelectDocumento({
  visible,
  campo,
  onClose,
  onPressAdd,
}: ModalSelectDocumentoProps) {
  return (
    <ModalBottom
      header={{ label: campo?.descricao ?? '' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      <Text look="instruction">Escolha o documento que deseja enviar:</Text>
      {campo?.documentos.map((documento, index) => (
        <ModalBottomOption
          border={index > 0}
          key={documento.id}
          label={documento.descricao ?? ''}
          onPress={() => onPressAdd(documento)}
        />
      ))}
    </ModalBottom>
  );
}
