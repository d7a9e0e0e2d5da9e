import { View } from 'react-native';
import { usePress } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { say } from '@/core/say';
import type { PermissaoCartao } from '@/core/slices';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { SwitchRow } from '@/ui/kit/SwitchRow';
import { Text } from '@/ui/Text';
import { colors, flex } from '@/ui/theme';
import { grant, revoke, useFamilia, useTermoIndividual } from '../acessoFamiliar';
import { AccessIcon } from '../components/AccessIcon';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onPressOutraPessoa: () => void;
}

export function ModalCompartilharMeuCartao({ visible, onClose, onPressOutraPessoa }: Props) {
  const { familia } = useFamilia();

  function shareWithAnother() {
    onClose();
    afterDialog(onPressOutraPessoa);
  }

  return (
    <ModalBottom
      header={{ label: 'Com quem você quer compartilhar o seu cartão virtual', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      {familia.map((each) => (
        <ItemModalCompartilharMeuCartao key={each.numero} permissao={each} />
      ))}
      <ModalBottomOption
        icon={{ name: 'thin-arrow-right' }}
        label="Compartilhar com outra pessoa"
        onPress={shareWithAnother}
      />
    </ModalBottom>
  );
}

/** The switch moves at once; the words beside it wait for the back end. */
function ItemModalCompartilharMeuCartao({ permissao }: { permissao: PermissaoCartao }) {
  const nome = nameOf(permissao);
  const sees = Boolean(permissao.permitido);
  const { termo, open, close, isLoading, isOpen } = useTermoIndividual();
  const [withdraw, isWithdrawing] = usePress(revoke);
  const [allow, isAllowing] = usePress(grant, {
    taken() {
      close();
      say('success', 'Alterado com sucesso.');
    },
    undo: close,
  });

  return (
    <>
      <SwitchRow
        isBusy={isLoading || isWithdrawing}
        onChange={sees ? () => withdraw(permissao) : open}
        title={nome}
        value={isOpen || sees}
      >
        <AccessIcon isOn={sees} />
        <View style={flex}>
          <Text look="strong">{nome}</Text>
          <Text color={sees ? colors.darkGreen : colors.grayLight} look="note">
            {sees ? 'Está vendo seu cartão virtual' : 'Não está vendo seu cartão virtual'}
          </Text>
        </View>
      </SwitchRow>
      <ModalConsentimento
        isBusy={isAllowing}
        nome={nome}
        onAccept={() => allow(permissao.numero, termo)}
        onRefuse={close}
        termo={termo}
        visible={isOpen}
      />
    </>
  );
}
