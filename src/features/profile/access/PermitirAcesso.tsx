import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { beneficiariosPermissoes } from '@/core/access';
import { useLoad } from '@/core/hooks';
import type { PermissaoCartao } from '@/core/slices';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { acessos } from '../topics';
import { gruposOf } from './faixas';
import { ItemPermissaoCartao } from './ItemPermissaoCartao';

/** Who of the family may see the member's information, card by card. */
export function PermitirAcesso() {
  const { data, update, ...loaded } = useLoad(beneficiariosPermissoes, [], { of: acessos });
  const grupos = data?.permissoes ? gruposOf(data) : undefined;

  const changePermissao = (changed: PermissaoCartao) =>
    update((answer) => ({
      ...answer,
      permissoes: answer.permissoes?.map((each) =>
        each.numero === changed.numero ? changed : each,
      ),
    }));

  return (
    <ListContent
      above={
        <Text>
          Para permitir ao grupo familiar a visualização das suas informações e dados pessoais,
          acione o botão abaixo.
        </Text>
      }
      empty="Não há mais ninguém no seu grupo familiar"
      fixedBar
      list={{ ...loaded, data: grupos }}
      renderRow={({ titulo, cartoes }, place) => (
        <View style={[styles.band, place > 0 && styles.divider]}>
          <Text accessibilityRole="header" color={colors.green} look="label">
            {titulo}
          </Text>
          {cartoes.map((cartao, index) => (
            <Fragment key={cartao.numero || index}>
              {index > 0 && <View style={styles.line} />}
              <ItemPermissaoCartao
                cartao={cartao}
                onChanged={changePermissao}
                termoIndividual={data?.termoIndividual}
              />
            </Fragment>
          ))}
        </View>
      )}
      rowKey={({ titulo }) => titulo}
      title="Permitir Acesso"
    />
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: space.l },
  divider: { borderTopColor: colors.grayLight2, borderTopWidth: 1 },
  line: { backgroundColor: colors.lightGray, height: 1 },
});
