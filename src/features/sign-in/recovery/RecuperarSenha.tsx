import { useEffect, useEffectEvent } from 'react';
import { useBackPress, useLoad } from '@/core/hooks';
import { type ApiError, isLasting } from '@/core/http';
import { type Routes, useParams } from '@/core/navigation';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { FormNovaSenha } from './FormNovaSenha';
import { LINK_VENCIDO, validarTokenRecuperarSenha } from './services';
import { useLeave } from './useLeave';

/** After any other failure the key may still be good, and one won by face can't be opened again. */
const isSpent = (error: ApiError) => isLasting(error) || error.message === LINK_VENCIDO;

/** Opens with a link from an e-mail, or after the member's face was recognised. */
export function RecuperarSenha() {
  // Nothing else that came with a link may reach the form.
  const { token } = useParams<Routes, 'RecuperarSenha'>();
  const leave = useLeave();
  useBackPress(leave);

  const dono = useLoad(validarTokenRecuperarSenha, token && [token], { onlyAges: true });

  // The client has said why.
  const isUseless = !token || (dono.error !== undefined && isSpent(dono.error));
  const turnAway = useEffectEvent(leave);
  useEffect(() => {
    if (isUseless) turnAway();
  }, [isUseless]);

  return (
    <LoadContent
      failure={{ showButtonSuporte: false }}
      load={{ ...dono, isLoading: dono.isLoading || isUseless }}
      onBackPress={leave}
      skeleton={<RecuperarSenhaLoading />}
      title="Recuperação de senha"
    >
      {(data) => token && <FormNovaSenha dono={data} key={token} onDone={leave} token={token} />}
    </LoadContent>
  );
}

const line = { height: 18 };
const field = { height: 42 };

const RecuperarSenhaLoading = () => (
  <Skeleton blocks={[line, { ...line, width: '60%' }, line, line, line, field, field]} />
);
