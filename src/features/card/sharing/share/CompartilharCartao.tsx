import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { CompartilhamentoRoutes } from '../routes';
import { getUsuariosCPF, type UsuarioApp } from '../services';
import { ModalSelecionarUsuario } from './ModalSelecionarUsuario';
import { ModalUsuarioExterno } from './ModalUsuarioExterno';

/** Finds the person whom a card is to be shared with. */
export function CompartilharCartao() {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const params = useParams<CompartilhamentoRoutes, 'CompartilharCartao'>();
  const allowsOutsiders = useSingular()?.permiteCompartilharCartaoUsuarioExterno === true;
  const [typed, setTyped] = useState('');
  const [several, setSeveral] = useState<UsuarioApp[]>();
  const [isRefused, setRefused] = useState(false);

  function leadOn(cpf: string, usuario?: UsuarioApp) {
    if (usuario?.id == null && !allowsOutsiders) setRefused(true);
    else navigation.navigate('FormCompartilharCartao', { ...params, cpf, usuario });
  }

  const [lookUp] = usePress(getUsuariosCPF, {
    done(users, cpf) {
      setTyped(cpf);
      if (users.length > 1) setSeveral(users);
      else leadOn(cpf, users[0]);
    },
    // Only the back end can say that it knows nobody: a lost answer doesn't.
    failed({ code }, cpf) {
      if (code) leadOn(cpf);
    },
  });

  return (
    <Content title="Compartilhar cartão virtual">
      <Form
        campos={[{ type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } }]}
        header={
          <>
            <UserCardSelect
              initialValue={{ numero: params.cartao, nome: params.nome }}
              key={params.cartao}
              readOnly
            />
            <Text style={{ marginBottom: space.m }}>
              Informe o CPF da pessoa com quem você deseja compartilhar seu cartão virtual.
            </Text>
          </>
        }
        onSubmit={({ cpf }) => lookUp(cpf)}
        submitButton={{ label: 'Continuar' }}
      />
      <ModalSelecionarUsuario
        onClose={() => setSeveral(undefined)}
        onSelect={(usuario) => leadOn(typed, usuario)}
        usuarios={several ?? []}
        visible={several !== undefined}
      />
      <ModalUsuarioExterno onClose={() => setRefused(false)} visible={isRefused} />
    </Content>
  );
}
