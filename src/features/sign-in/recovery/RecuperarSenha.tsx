import { useEffect, useEffectEvent } from 'react';
import { useBackPress, useLoad } from '@/core/hooks';
import { outcomeOf } from '@/core/http';
import { type Routes, useParams } from '@/core/navigation';
import { toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { Content } from '@/ui/kit/Content';
import { Skeleton } from '@/ui/kit/Skeleton';
import { FormNovaSenha } from './FormNovaSenha';
import { validarTokenRecuperarSenha } from './services';
import { useLeave } from './useLeave';

/** Opens with a link from an e-mail, or after the member's face was recognised. */
export function RecuperarSenha() {
  // Nothing else that came with a link may reach the form.
  const { token } = useParams<Routes['RecuperarSenha']>();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  useBackPress(leave);

  const { data, error } = useLoad(token, () => outcomeOf(validarTokenRecuperarSenha, token ?? ''));

  const isUseless = !token || Boolean(error) || (data && !data.ok);
  const turnAway = useEffectEvent(() => {
    if (data) dispatch(toast({ type: 'error', message: 'Este link não vale mais. Peça um novo.' }));
    leave();
  });
  useEffect(() => {
    if (isUseless) turnAway();
  }, [isUseless]);

  return (
    <Content onBackPress={leave} title="Recuperação de senha">
      {token && data?.ok ? (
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
