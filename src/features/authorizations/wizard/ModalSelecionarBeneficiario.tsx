import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { type Cartao, nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useCartoes, useUsuario } from '@/core/slices';
import { Choice } from '@/forms/Choice';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { Button } from '@/ui/kit/Button';
import { CardNumber } from '@/ui/kit/CardNumber';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { LiberacaoGuiaRoutes } from '../routes';
import { useSolicitacao } from './draft';

interface ModalSelecionarBeneficiarioProps {
  visible: boolean;
  onHide: () => void;
  /** Chosen when the sheet opens. */
  cartao: Cartao;
  /** Hears the choice once the sheet has gone. Without it a new request begins for that card. */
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
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { begin } = useSolicitacao();
  const own = useUsuario()?.cartao;
  const cartoes = ordernarCartoes(useCartoes() ?? [], own).filter(
    ({ corvia, rede }) =>
      !listarCartoesMesmaRede || (corvia === cartao.corvia && rede === cartao.rede),
  );
  const [tapped, setTapped] = useState<Cartao>();
  const chosen = tapped ?? cartao;

  function close() {
    setTapped(undefined);
    onHide();
  }

  function confirm() {
    close();
    afterDialog(() => {
      if (alterarCartao) return alterarCartao(chosen);
      begin({ cartao: chosen });
      navigation.navigate('NovaLiberacaoSelecionarCidade');
    });
  }

  return (
    <ModalBottom
      header={{ label: 'Para quem você irá solicitar a nova liberação?', labelSize: 'large' }}
      modal={{ isVisible: visible, onBackdropPress: close }}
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
      <Button label="Próximo" onPress={confirm} style={styles.button} type="green" />
    </ModalBottom>
  );
}

interface ItemBeneficiarioProps {
  cartao: Cartao;
  isChosen: boolean;
  onPress: () => void;
}

function ItemBeneficiario({ cartao, isChosen, onPress }: ItemBeneficiarioProps) {
  const nome = nameOf(cartao);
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
