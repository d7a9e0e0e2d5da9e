import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type Cartao, nameOf } from '@/core/member';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { UserCard } from '@/ui/kit/UserCard';
import { colors, space } from '@/ui/theme';

interface CartaoRowProps {
  cartao: Cartao;
  /** The row has slid aside and shows its bin. */
  isRemoving: boolean;
  onOpen: () => void;
  /** Absent for a member who may remove no cards. */
  onRemove?: () => void;
}

export function CartaoRow({ cartao, isRemoving, onOpen, onRemove }: CartaoRowProps) {
  const { adicional, dependenciaDesc, numero } = cartao;
  const name = nameOf(cartao);

  return (
    <View>
      {onRemove && (
        <Animated.View
          aria-hidden={!isRemoving}
          style={[styles.under, isRemoving ? styles.shown : styles.hidden]}
        >
          <Touchable
            accessibilityLabel={`Remover cartão de ${name}`}
            disabled={!isRemoving || !adicional}
            onPress={onRemove}
            style={styles.bin}
          >
            <Icon color={adicional ? colors.red : colors.blackLight} name="trash" size={20} />
          </Touchable>
        </Animated.View>
      )}
      <Animated.View style={[styles.row, { transform: [{ translateX: isRemoving ? -SLIDE : 0 }] }]}>
        <UserCard
          cardNumber={numero}
          dependent={adicional ? 'Cartão adicional' : dependenciaDesc}
          disabled={isRemoving}
          name={name}
          onPress={onOpen}
          type="default"
        />
      </Animated.View>
    </View>
  );
}

const SLIDE = 50;
const DURATION = 150;

const styles = StyleSheet.create({
  row: { transitionDuration: DURATION, transitionProperty: 'transform' },
  under: {
    bottom: space.m,
    position: 'absolute',
    right: 0,
    top: 0,
    transitionDuration: DURATION / 2,
    transitionProperty: 'opacity',
    width: SLIDE,
  },
  /** Once the row has made room. */
  shown: { opacity: 1, transitionDelay: `${DURATION / 2}ms` },
  hidden: { opacity: 0, transitionDelay: '0ms' },
  bin: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
