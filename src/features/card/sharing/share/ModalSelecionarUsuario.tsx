import { capitalizeFirstLetterOfWords } from '@/core/format';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { useAfterHide } from '@/ui/kit/useAfterHide';
import type { UsuarioApp } from '../services';

interface Props {
  visible: boolean;
  usuarios: UsuarioApp[];
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onSelect: (usuario: UsuarioApp) => void;
}

export function ModalSelecionarUsuario({ visible, usuarios, onClose, onSelect }: Props) {
  const [closeAnd, onModalHide] = useAfterHide(onClose);
  return (
    <ModalBottom
      header={{ label: 'Selecione um usuário para compartilhar', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose, modalProps: { onModalHide } }}
    >
      {usuarios.map((usuario, index) => (
        <ModalBottomOption
          border={index > 0}
          extraLabel={usuario.email}
          key={usuario.id ?? index}
          label={capitalizeFirstLetterOfWords(usuario.nome)}
          onPress={() => closeAnd(() => onSelect(usuario))}
        />
      ))}
    </ModalBottom>
  );
}
