import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useCartoes, useUsuario } from '@/core/slices';
import { Choice } from '@/forms/Choice';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { Button } from '@/ui/kit/Button';
import { CardNumber } from '@/ui/kit/CardNumber';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { WizardRoutes } from './routes';

interface ModalSelecionarBeneficiarioProps {
  visible: boolean;
  onHide: () => void;
  /** Chosen when the sheet opens. */
  cartao: Cartao;
  /** Hears the choice once the sheet has gone. Without it the wizard opens for that card. */
  alterarCartao?: (cartao: Cartao) => void;
  /** Only cards of the same cooperative and network as `cartao`. */
  listarCartoesMesmaRede?: boolean;
}

const ordernarCartoes = (cartoes: Cartao[], own: Maybe<string>) => [
  ...cartoes.filter(({ numero }) => numero === own),
  ...cartoes.filter(({ numero }) => numero !== own),
];

/** Asks whom a guide release is for. */
export function ModalSelecionarBeneficiario({
  visible,
  onHide,
  cartao,
  alterarCartao,
  listarCartoesMesmaRede,
}: ModalSelecionarBeneficiarioProps) {
  const navigation = useNavigation<WizardRoutes>();
  const own = useUsuario()?.cartao;
  const cartoes = ordernarCartoes(useCartoes() ?? [], own).filter(
    ({ corvia, rede }) =>
      !listarCartoesMesmaRede || (corvia === cartao.corvia && rede === cartao.rede),
  );
  const [tapped, setTapped] = useState<Cartao>();
  const isConfirmed = useRef(false);
  const chosen = tapped ?? cartao;

  function close(confirms: boolean) {
    isConfirmed.current = confirms;
    onHide();
  }

  function hidden() {
    setTapped(undefined);
    if (!isConfirmed.current) return;
    if (alterarCartao) alterarCartao(chosen);
    else navigation.navigate('NovaLiberacaoSelecionarCidade', { cartao: chosen });
  }

  return (
    <ModalBottom
      header={{ label: 'Para quem você irá solicitar a nova liberação?', labelSize: 'large' }}
      modal={{
        isVisible: visible,
        onBackdropPress: () => close(false),
        modalProps: { onModalHide: hidden },
      }}
    >
      {cartoes.map((each) => (
        <Fragment key={each.numero}>
          <ItemBeneficiario
            cartao={each}
            isChosen={each.numero === chosen.numero}
            onPress={() => setTapped(each)}
          />
          {each.numero === own && cartoes.length > 1 && (
            <Text look="caption" style={styles.others}>
              Outros beneficiários
            </Text>
          )}
        </Fragment>
      ))}
      <Button label="Próximo" onPress={() => close(true)} style={styles.button} type="green" />
    </ModalBottom>
  );
}

interface ItemBeneficiarioProps {
  cartao: Cartao;
  isChosen: boolean;
  onPress: () => void;
}

function ItemBeneficiario({ cartao, isChosen, onPress }: ItemBeneficiarioProps) {
  const nome = capitalizeString(cartao.nomeSocial || cartao.nome);
  return (
    <Choice accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.item}>
      <Avatar color="solid" name={nome} />
      <View style={flex}>
        <Text look="strong">{nome}</Text>
        <CardNumber number={cartao.numero} />
      </View>
      {isChosen && <Icon color={colors.limeGreen} name="check-circle" size={20} />}
    </Choice>
  );
}

const styles = StyleSheet.create({
  item: { ...row, gap: space.m, paddingVertical: space.s },
  others: { marginTop: space.s },
  button: { marginTop: space.m },
});
