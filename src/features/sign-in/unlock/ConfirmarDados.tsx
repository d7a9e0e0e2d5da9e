import { useLoad, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useSingular, useUsuario } from '@/core/slices';
import { LoadContent } from '@/ui/kit/LoadContent';
import { ConfirmarDadosLoading } from '../components/ConfirmarDadosLoading';
import { FormConfirmarDados } from '../components/FormConfirmarDados';
import { getCamposConfirmarDadosDesbloqueio } from '../registration/services';
import { validarDados } from '../services';
import { singularOf } from '../singularOf';
import { Framed } from './Framed';
import type { DesbloquearContaRoutes } from './routes';

/** Only the owner of a blocked account may set a new password. */
export function ConfirmarDados() {
  const navigation = useNavigation<DesbloquearContaRoutes>();
  const { cpf, cartao: ownCard } = useUsuario() ?? {};
  const cooperative = useSingular()?.codigo;
  const cartao = ownCard || cooperative || '';
  const singular = singularOf(cartao);

  const campos = useLoad(getCamposConfirmarDadosDesbloqueio, [singular]);
  const [check] = usePress(validarDados, { done: () => navigation.navigate('AlterarSenha') });

  return (
    <LoadContent load={campos} skeleton={<ConfirmarDadosLoading />} title="Confirmação de dados">
      {(camposConfirmar) => (
        <Framed>
          <FormConfirmarDados
            camposConfirmar={camposConfirmar}
            initialState={{ cpf, cartao }}
            isCardFixed={cartao !== singular}
            onSubmit={check}
          />
        </Framed>
      )}
    </LoadContent>
  );
}
