import { useState } from 'react';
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
  function shareWithAnother() {
    onClose();
    afterDialog(onPressOutraPessoa);
  }

  return (
    <ModalBottom
      header={{ label: 'Com quem você quer compartilhar o seu cartão virtual', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      <Familia />
      <ModalBottomOption
        icon={{ name: 'thin-arrow-right' }}
        label="Compartilhar com outra pessoa"
        onPress={shareWithAnother}
      />
    </ModalBottom>
  );
}

/** One term for all: two would open over each other. */
function Familia() {
  const { familia } = useFamilia();
  const { termo, open, close, isLoading, isOpen } = useTermoIndividual();
  const [asked, setAsked] = useState<PermissaoCartao>();
  const [allow, isAllowing] = usePress(grant, {
    taken() {
      close();
      say('success', 'Alterado com sucesso.');
    },
    undo: close,
  });

  return (
    <>
      {familia.map((each) => {
        const isAsked = each.numero === asked?.numero;
        return (
          <ItemModalCompartilharMeuCartao
            isAtTerm={isAsked && isOpen}
            isBusy={isAsked && isLoading}
            key={each.numero}
            onAllow={() => {
              setAsked(each);
              void open();
            }}
            permissao={each}
          />
        );
      })}
      <ModalConsentimento
        isBusy={isAllowing}
        nome={nameOf(asked)}
        onAccept={() => asked && allow(asked.numero, termo)}
        onRefuse={close}
        termo={termo}
        visible={isOpen}
      />
    </>
  );
}

interface ItemProps {
  permissao: PermissaoCartao;
  isAtTerm: boolean;
  isBusy: boolean;
  onAllow: () => void;
}

/** The switch moves at once; the words beside it wait for the back end. */
function ItemModalCompartilharMeuCartao({ permissao, isAtTerm, isBusy, onAllow }: ItemProps) {
  const nome = nameOf(permissao);
  const sees = Boolean(permissao.permitido);
  const [withdraw, isWithdrawing] = usePress(revoke);

  return (
    <SwitchRow
      isBusy={isBusy || isWithdrawing}
      onChange={sees ? () => withdraw(permissao) : onAllow}
      title={nome}
      value={isAtTerm || sees}
    >
      <AccessIcon isOn={sees} />
      <View style={flex}>
        <Text look="strong">{nome}</Text>
        <Text color={sees ? colors.darkGreen : colors.grayLight} look="note">
          {sees ? 'Está vendo seu cartão virtual' : 'Não está vendo seu cartão virtual'}
        </Text>
      </View>
    </SwitchRow>
  );
}
