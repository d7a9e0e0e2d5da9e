import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { failure } from '@/core/http';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { BoxTitle } from '@/ui/kit/Box';
import { Load } from '@/ui/kit/Load';
import { ModalEncerrarCompartilhamento, useEnding } from '@/ui/kit/ModalEncerrarCompartilhamento';
import { space } from '@/ui/theme';
import { compartilhamentos } from '../../topics';
import { useFamilia } from '../acessoFamiliar';
import { BoxCompartilharCartao, BoxSubtitle } from '../components/BoxCompartilharCartao';
import { ItemCompartilhamento } from '../components/ItemCompartilhamento';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import type { CompartilhamentoRoutes } from '../routes';
import {
  type Compartilhamento,
  excluirCompartilhamentoDependente,
  getCompartilhamentoDependentes,
} from '../services';
import { useOtherCards } from '../useOtherCards';

const end = async ({ idUsuario, numeroCartao }: Compartilhamento) =>
  idUsuario == null || !numeroCartao
    ? failure()
    : excluirCompartilhamentoDependente(idUsuario, numeroCartao);

/** Each dependant's card, with those outside the plan who see it. */
export function CompartilharForaDoPlano() {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const { termo } = useFamilia();
  const cards = useOtherCards();
  const numbers = cards.map(({ numero }) => numero);
  const shares = useLoad(getCompartilhamentoDependentes, numbers.length > 0 && [numbers], {
    of: compartilhamentos,
  });
  const [askToEnd, ending] = useEnding(end, { closesOnFailure: true });

  return (
    <Load load={shares} skeleton={<LoadingGerenciamentoCompartilhamento />}>
      {(data) => (
        <View>
          <BoxTitle titulo="Compartilhar cartão virtual com alguém de fora do plano" />
          {cards.map((card) => {
            const cartao = card.numero;
            const nome = nameOf(card);
            const shared = data.find(({ numeroCartao }) => numeroCartao === cartao);
            const people = shared?.compartilhadoCom ?? [];
            return (
              <BoxCompartilharCartao
                cartao={cartao}
                key={cartao}
                nome={nome}
                onPressCompartilhar={() =>
                  navigation.navigate('CompartilharCartao', { termo, cartao, nome })
                }
                style={styles.card}
              >
                {people.length > 0 && <BoxSubtitle text="Com quem está sendo compartilhado" />}
                {people.map((item) => (
                  <ItemCompartilhamento
                    item={item}
                    key={`${item.idUsuario} ${item.tokenAcesso}`}
                    onPressExcluir={() => askToEnd(item)}
                  />
                ))}
              </BoxCompartilharCartao>
            );
          })}
          <ModalEncerrarCompartilhamento {...ending} nome={nameOf} />
        </View>
      )}
    </Load>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.m },
});
