import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Beneficiario, type Cartao, nameOf } from '@/core/member';
import { useCartaoAtual } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { ModalBottom } from './ModalBottom';
import { ModalOptionAvatar } from './ModalOptionAvatar';
import { UserCard } from './UserCard';

export interface UserCardSelectProps {
  /** Only the first one counts. */
  initialValue?: Cartao;
  /**
   * Hears the first card, every choice, what the member's record says anew of that card, and the
   * card again whenever it is a new function: callers pass a stable one.
   */
  onChange?: (card: Cartao) => void;
  /** The member is about to choose. */
  onOpen?: () => void;
  /** All cards of the member when absent. */
  cards?: Cartao[];
  readOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  icon?: 'select' | 'verified';
}

/** The member's card to act on, chosen among those of the family. */
export function UserCardSelect({
  initialValue,
  onChange,
  onOpen,
  cards,
  readOnly,
  style,
  icon = 'select',
}: UserCardSelectProps) {
  const member = useAppSelector((state) => state.beneficiario);
  const [chosen, setChosen] = useState(initialValue ?? ownCard(member));
  const selected = useCartaoAtual(chosen);
  const [choosing, setChoosing] = useState(false);
  const list = cards ?? member.cartoes ?? [];
  const canChoose = list.length > 0 && !readOnly && !member.visitante;

  useEffect(() => {
    if (selected) onChange?.(selected);
  }, [selected, onChange]);

  function open() {
    onOpen?.();
    setChoosing(true);
  }

  function choose(card: Cartao) {
    setChoosing(false);
    setChosen(card);
  }

  return (
    <>
      <UserCard
        accessibilityHint="Troca a pessoa"
        type={icon}
        name={selected && nameOf(selected)}
        cardNumber={selected?.numero}
        onPress={canChoose ? open : undefined}
        style={style}
      />
      <ModalBottom
        header={{ label: 'DEPENDENTES' }}
        modal={{ isVisible: choosing, onBackdropPress: () => setChoosing(false) }}
      >
        {list.map((card, index) => (
          <ModalOptionAvatar
            key={card.numero}
            borderBottom={index < list.length - 1}
            label={nameOf(card)}
            name={nameOf(card)}
            onPress={() => choose(card)}
          />
        ))}
      </ModalBottom>
    </>
  );
}

function ownCard({ cartoes, usuario, visitante }: Beneficiario): Cartao | undefined {
  if (visitante && usuario) return { numero: usuario.cartao ?? '', nome: usuario.nome };
  return cartoes?.find(({ numero }) => numero === usuario?.cartao);
}
