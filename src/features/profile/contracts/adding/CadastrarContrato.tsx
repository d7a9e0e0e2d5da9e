import { StyleSheet } from 'react-native';
import { formatCpf } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { getCPFUsuarioPrincipal } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { type CartaoEncontrado, getCartoesCPF } from '@/features/sign-in';
import {
  CartoesEncontrados,
  FormSelecionarSingular,
  useSingularSearch,
} from '@/features/sign-in/registration';
import { Button } from '@/ui/kit/Button';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { MulticontratoRoutes } from '../../routes';

/** A failed look-up is one without cards: the member's cooperative can still be asked. */
async function cardsOfHolder() {
  const cpf = getCPFUsuarioPrincipal();
  const found = cpf ? await getCartoesCPF(cpf) : undefined;
  return success({ cpf, cartoes: (found?.ok && found.data.cartoes) || [] });
}

/** The first step to another contract: the cards that go by the account holder's CPF. */
export function CadastrarContrato() {
  const load = useLoad(cardsOfHolder, []);
  const activeCpf = useUsuario()?.cpf ?? '';

  return (
    <LoadContent load={load} skeleton={<ContratosLoading />} title="Cadastrar contrato">
      {({ cpf = activeCpf, cartoes }) =>
        cartoes.length ? <FoundCards cartoes={cartoes} cpf={cpf} /> : <NoCards cpf={cpf} />
      }
    </LoadContent>
  );
}

const ContratosLoading = () => (
  <Skeleton
    blocks={[{ height: 18 }, { height: 18, width: '40%' }, { height: 80 }, { height: 80 }]}
  />
);

function FoundCards({ cpf, cartoes }: { cpf: string; cartoes: CartaoEncontrado[] }) {
  const navigation = useNavigation<MulticontratoRoutes>();

  function choose(cartao: string) {
    logEvent('multicontratos_add_selecionar_cartao');
    navigation.navigate('ConfirmarDados', { cartao, cpf });
  }

  function lookElsewhere() {
    logEvent('multicontratos_add_outro_cartao');
    navigation.navigate('SelecionarSingular', { cpf });
  }

  return (
    <>
      <Text style={styles.finding}>
        Foi encontrado {cartoes.length} {cartoes.length === 1 ? 'contrato' : 'contratos'}{' '}
        relacionados ao seu CPF: <Text look="strong">{formatCpf(cpf)}</Text>, selecione abaixo para
        continuar o cadastro
      </Text>
      <CartoesEncontrados cartoes={cartoes} onChoose={choose} />
      <Button label="Adicionar outro cartão" onPress={lookElsewhere} type="lightGreen" />
    </>
  );
}

function NoCards({ cpf }: { cpf: string }) {
  const [search, isSearching] = useSingularSearch({ cpf });

  return (
    <>
      <Text style={styles.finding}>
        Não encontramos nenhum contrato relacionado ao seu CPF:{' '}
        <Text look="strong">{formatCpf(cpf)}</Text>
      </Text>
      <FormSelecionarSingular
        loading={isSearching}
        onSubmit={(escolha) => {
          logEvent('multicontratos_add_selecionar_singular');
          return search(escolha);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  finding: { marginBottom: space.m },
});
