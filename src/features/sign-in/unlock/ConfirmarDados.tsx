import { useLoadByKey, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useSingular, useUsuario } from '@/core/slices';
import { Content } from '@/ui/kit/Content';
import { ErrorState } from '@/ui/kit/ErrorState';
import { ConfirmarDadosLoading } from '../components/ConfirmarDadosLoading';
import { FormConfirmarDados } from '../components/FormConfirmarDados';
import { getCamposConfirmarDadosDesbloqueio, validarDados } from '../services';
import { singularDe } from '../singularDe';
import { Framed } from './Framed';
import type { DesbloquearContaRoutes } from './routes';

/** Only the owner of a blocked account may set a new password. */
export function ConfirmarDados() {
  const navigation = useNavigation<DesbloquearContaRoutes>();
  const { cpf, cartao: ownCard } = useUsuario() ?? {};
  const cooperative = useSingular()?.codigo;
  const cartao = ownCard || cooperative || '';
  const singular = singularDe(cartao);

  const { data, error, isLoading, reload } = useLoadByKey(
    singular,
    getCamposConfirmarDadosDesbloqueio,
  );
  const [check] = usePress(validarDados, { done: () => navigation.navigate('AlterarSenha') });

  return (
    <Content title="Confirmação de dados">
      {isLoading && <ConfirmarDadosLoading />}
      {error && !isLoading && <ErrorState error={error} onPressRefresh={reload} />}
      {data && (
        <Framed>
          <FormConfirmarDados
            camposConfirmar={data}
            initialState={{ cpf, cartao }}
            isCardFixed={cartao !== singular}
            onSubmit={check}
          />
        </Framed>
      )}
    </Content>
  );
}
