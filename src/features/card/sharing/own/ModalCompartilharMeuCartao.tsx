import { useState } from 'react';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import type { PermissaoCartao } from '@/core/slices';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { useAfterHide } from '@/ui/kit/useAfterHide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { conceder, revogar, useFamilia } from '../acessoFamiliar';
import { IconeAcesso, LinhaChave } from '../components/LinhaChave';
import { ModalConsentimento } from '../components/ModalConsentimento';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onPressOutraPessoa: () => void;
}

export function ModalCompartilharMeuCartao({ visible, onClose, onPressOutraPessoa }: Props) {
  const { familia } = useFamilia();
  const [closeAnd, onModalHide] = useAfterHide(onClose);

  return (
    <ModalBottom
      header={{ label: 'Com quem você quer compartilhar o seu cartão virtual', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose, modalProps: { onModalHide } }}
    >
      {familia.map((each) => (
        <ItemModalCompartilharMeuCartao key={each.numero} permissao={each} />
      ))}
      <ModalBottomOption
        icon={{ name: 'thin-arrow-right' }}
        label="Compartilhar com outra pessoa"
        onPress={() => closeAnd(onPressOutraPessoa)}
      />
    </ModalBottom>
  );
}

/** The switch moves at once; the words beside it wait for the back end. */
function ItemModalCompartilharMeuCartao({ permissao }: { permissao: PermissaoCartao }) {
  const { termo } = useFamilia();
  const sees = Boolean(permissao.permitido);
  const [isAtTerm, setAtTerm] = useState(false);
  const closeTerm = () => setAtTerm(false);

  const [revoke, isRevoking] = usePress(revogar);
  const [grant, isGranting] = usePress(conceder, {
    taken() {
      closeTerm();
      say('success', 'Alterado com sucesso.');
    },
    undo: closeTerm,
  });

  return (
    <>
      <LinhaChave
        isBusy={isRevoking}
        onPress={sees ? () => revoke(permissao) : () => setAtTerm(true)}
        picture={<IconeAcesso isOn={sees} />}
        titulo={capitalizeFirstLetterOfWords(permissao.nome)}
        value={isAtTerm || (sees && !isRevoking)}
      >
        <Text color={sees ? colors.darkGreen : colors.grayLight} look="note">
          {sees ? 'Está vendo seu cartão virtual' : 'Não está vendo seu cartão virtual'}
        </Text>
      </LinhaChave>
      <ModalConsentimento
        isBusy={isGranting}
        onAccept={() => grant(permissao.numero, termo)}
        onRefuse={closeTerm}
        termo={termo}
        visible={isAtTerm}
      />
    </>
  );
}
