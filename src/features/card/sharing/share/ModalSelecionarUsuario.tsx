import { nameOf } from '@/core/member';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import type { UsuarioApp } from '../services';

interface Props {
  visible: boolean;
  usuarios: UsuarioApp[];
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onSelect: (usuario: UsuarioApp) => void;
}

export function ModalSelecionarUsuario({ visible, usuarios, onClose, onSelect }: Props) {
  function select(usuario: UsuarioApp) {
    onClose();
    afterDialog(() => onSelect(usuario));
  }

  return (
    <ModalBottom
      header={{ label: 'Selecione um usuário para compartilhar', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      {usuarios.map((usuario, index) => (
        <ModalBottomOption
          border={index > 0}
          extraLabel={usuario.email}
          key={usuario.id ?? index}
          label={nameOf(usuario)}
          onPress={() => select(usuario)}
        />
      ))}
    </ModalBottom>
  );
}
