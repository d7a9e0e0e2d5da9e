import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { colors } from '@/ui/colorsV2';
import { CartaoBloqueado } from './CartaoBloqueado';
import { FrameBody } from './FrameBody';
import { frameStyles } from './frameStyles';
import { LogoNomeSingular } from './LogoNomeSingular';

export interface FrameCardProps {
  cartao: Cartao;
  cartaoBloqueado: boolean;
  /** The buttons. */
  children?: ReactNode;
}

function headerColor({ cooperado, lowcost }: Cartao, isBlocked: boolean) {
  if (isBlocked) return colors.red;
  if (cooperado === true) return colors.cooperado.primary;
  return lowcost ? colors.lowcost.primary : colors.green;
}

export function FrameCard({ cartao, cartaoBloqueado, children }: FrameCardProps) {
  const isCooperado = cartao.cooperado === true;
  return (
    <View
      style={[
        frameStyles.frame,
        styles.frame,
        { borderColor: isCooperado ? colors.black_10 : colors.white },
      ]}
    >
      <View
        style={[
          frameStyles.header,
          styles.header,
          { backgroundColor: headerColor(cartao, cartaoBloqueado) },
        ]}
      >
        {cartaoBloqueado ? (
          <CartaoBloqueado />
        ) : (
          <LogoNomeSingular
            nomeSingular={cartao.singular?.nomeSingular}
            textColor={isCooperado ? colors.black : colors.white}
          />
        )}
      </View>
      <FrameBody
        backgroundColor={isCooperado ? colors.cooperado.secondary : colors.lime}
        cartao={cartao}
        color={colors.black}
        veil={cartaoBloqueado ? colors.black_40 : undefined}
      >
        {children}
      </FrameBody>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.white, borderWidth: 1 },
  header: { marginBottom: 3 },
});
