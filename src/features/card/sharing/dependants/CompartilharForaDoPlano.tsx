import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { failure } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { BoxTitle } from '@/ui/kit/Box';
import { ErrorState } from '@/ui/kit/ErrorState';
import { space } from '@/ui/theme';
import { useFamilia } from '../acessoFamiliar';
import { recarregar } from '../changes';
import { BoxCompartilharCartao, SubtituloBox } from '../components/BoxCompartilharCartao';
import { ItemCompartilhamento } from '../components/ItemCompartilhamento';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import {
  ModalEncerrarCompartilhamento,
  useEncerrar,
} from '../components/ModalEncerrarCompartilhamento';
import type { CompartilhamentoRoutes } from '../routes';
import {
  type Compartilhamento,
  excluirCompartilhamentoDependente,
  getCompartilhamentoDependentes,
} from '../services';
import { useOutrosCartoes } from '../useOutrosCartoes';

const tab = 'dependentes';

const encerrar = async ({ idUsuario, numeroCartao }: Compartilhamento) =>
  idUsuario == null || !numeroCartao
    ? failure()
    : excluirCompartilhamentoDependente(idUsuario, numeroCartao);

/** Each dependant's card, with those outside the plan who see it. */
export function CompartilharForaDoPlano() {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const { termo } = useFamilia();
  const cards = useOutrosCartoes();
  const numbers = cards.map(({ numero }) => numero);
  const { data, error, reload } = useLoadByKey(numbers.join() || undefined, () =>
    getCompartilhamentoDependentes(numbers),
  );
  const [askToEnd, ending] = useEncerrar(encerrar, {
    onEnded: () => recarregar(tab),
    closesOnFailure: true,
  });

  if (cards.length === 0) return null;
  if (error) return <ErrorState error={error} onPressRefresh={reload} />;
  if (!data) return <LoadingGerenciamentoCompartilhamento />;

  return (
    <View>
      <BoxTitle titulo="Compartilhar cartão virtual com alguém de fora do plano" />
      {cards.map(({ nome, numero: cartao }) => {
        const people = data.find((each) => each.numeroCartao === cartao)?.compartilhadoCom ?? [];
        return (
          <BoxCompartilharCartao
            cartao={cartao}
            key={cartao}
            nome={nome}
            onPressCompartilhar={() =>
              navigation.navigate('CompartilharCartao', { termo, cartao, tab })
            }
            style={styles.card}
          >
            {people.length > 0 && <SubtituloBox text="Com quem está sendo compartilhado" />}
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
      <ModalEncerrarCompartilhamento {...ending} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.m },
});
