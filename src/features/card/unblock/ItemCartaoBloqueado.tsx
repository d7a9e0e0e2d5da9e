import { StyleSheet, View } from 'react-native';
import { nameOf } from '@/core/member';
import { useCartoes } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { CartaoBloqueado } from './services';

interface ItemCartaoBloqueadoProps {
  cartao: CartaoBloqueado;
  onPress: () => void;
}

export function ItemCartaoBloqueado({ cartao, onPress }: ItemCartaoBloqueadoProps) {
  const own = useCartoes()?.find(({ numero }) => numero === cartao.numero);
  return (
    <CardItem onPress={onPress}>
      <View style={styles.row}>
        <Icon color={colors.green} name="corvia-card" size={32} />
        <View style={flex}>
          <Text look="strong">{nameOf(own) || nameOf(cartao)}</Text>
          <Text look="detail" numberOfLines={1}>
            {cartao.numero}
          </Text>
          {cartao.motivoBloqueio ? <CapsuleTag label="CARTÃO BLOQUEADO" type="red" /> : null}
        </View>
      </View>
    </CardItem>
  );
}

const styles = StyleSheet.create({ row: { ...row, gap: space.m } });
