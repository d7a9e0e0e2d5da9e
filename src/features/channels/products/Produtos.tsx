/*
 * Lists the products of the chosen card and leads to a page for those that have details. Choosing
 * another card changes the state, and with it the argument of the load, so the list is fetched for
 * the new number.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { CardItem } from '@/ui/kit/CardItem';
import { ListContent } from '@/ui/kit/ListContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { informacaoOf } from './records';
import type { ProdutosRoutes } from './routes';
import { getProdutos } from './services';

/** What covers one of the member's cards. */
export function Produtos() {
  const navigation = useNavigation<ProdutosRoutes>();
  // The member's card is only the starting value; from then on the choice made in UserCardSelect
  // counts.
  const [cartao, setCartao] = useState(useCartaoUsuario());
  // Without a card the list still holds one entry, undefined, so getProdutos is the one to deal
  // with a missing number.
  const list = useLoad(getProdutos, [cartao?.numero]);

  return (
    <ListContent
      above={
        <>
          <UserCardSelect onChange={setCartao} />
          <Text accessibilityRole="header" look="heading" style={styles.title}>
            Produtos cobertos
          </Text>
        </>
      }
      empty="Nenhum resultado encontrado."
      fixedBar
      list={list}
      renderRow={(produto) => {
        // Hands over the product as listed, so the next page needs no request for it. Without
        // details onPress below is undefined, and the card does not open.
        const open = () => navigation.navigate('DetalhesProduto', { produto });
        return (
          <CardItem onPress={informacaoOf(produto) && open}>
            <Text look="strong">{produto.nome}</Text>
            <Text look="detail">{`Registro na ANS: ${produto.registroANS || '-'}`}</Text>
          </CardItem>
        );
      }}
      rowKey={(_, index) => index}
      title="PRODUTOS"
    />
  );
}

const styles = StyleSheet.create({ title: { marginVertical: space.m } });
