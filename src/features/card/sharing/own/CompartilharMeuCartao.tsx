import { useState } from 'react';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { useFamilia } from '../acessoFamiliar';
import { BoxCompartilharCartao } from '../components/BoxCompartilharCartao';
import type { CompartilhamentoRoutes } from '../routes';
import type { Compartilhamento } from '../services';
import { ComQuemEstouCompartilhando } from './ComQuemEstouCompartilhando';
import { ModalCompartilharMeuCartao } from './ModalCompartilharMeuCartao';

export function CompartilharMeuCartao({ items }: { items: Compartilhamento[] }) {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const card = useCartaoUsuario();
  const { familia, termo } = useFamilia();
  const [isChoosing, setChoosing] = useState(false);
  if (!card) return null;

  const shareByCode = () =>
    navigation.navigate('CompartilharCartao', {
      termo,
      cartao: card.numero,
      nome: nameOf(card),
    });

  return (
    <BoxCompartilharCartao
      cartao={card.numero}
      nome={nameOf(card)}
      onPressCompartilhar={familia.length > 0 ? () => setChoosing(true) : shareByCode}
    >
      <ComQuemEstouCompartilhando items={items} />
      <ModalCompartilharMeuCartao
        onClose={() => setChoosing(false)}
        onPressOutraPessoa={shareByCode}
        visible={isChoosing}
      />
    </BoxCompartilharCartao>
  );
}
