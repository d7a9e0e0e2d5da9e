import { useEffect, useEffectEvent } from 'react';
import { useBackPress, useLoad } from '@/core/hooks';
import { type Routes, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Skeleton } from '@/ui/kit/Skeleton';
import { FormNovaSenha } from './FormNovaSenha';
import { validarTokenRecuperarSenha } from './services';
import { useLeave } from './useLeave';

/** Opens with a link from an e-mail, or after the member's face was recognised. */
export function RecuperarSenha() {
  // Nothing else that came with a link may reach the form.
  const { token } = useParams<Routes['RecuperarSenha']>();
  const leave = useLeave();
  useBackPress(leave);

  const { data, error } = useLoad(token, validarTokenRecuperarSenha);

  // The client has said why.
  const isUseless = !token || error !== undefined;
  const turnAway = useEffectEvent(leave);
  useEffect(() => {
    if (isUseless) turnAway();
  }, [isUseless]);

  return (
    <Content onBackPress={leave} title="Recuperação de senha">
      {token && data ? (
        <FormNovaSenha dono={data} key={token} onDone={leave} token={token} />
      ) : (
        <RecuperarSenhaLoading />
      )}
    </Content>
  );
}

const line = { height: 18 };
const field = { height: 42 };

const RecuperarSenhaLoading = () => (
  <Skeleton blocks={[line, { ...line, width: '60%' }, line, line, line, field, field]} />
);
