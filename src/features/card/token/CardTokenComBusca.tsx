import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { CardToken, type CardTokenProps } from './CardToken';
import { fetchToken } from './fetchToken';

/** Gets a new token when it opens and whenever the one on show has ended. */
export function CardTokenComBusca({ cartao, onFinishExpire }: CardTokenProps) {
  const dispatch = useAppDispatch();
  const { numero } = cartao;
  const [ended, setEnded] = useState(0);

  // Asked only once it is drawn again: a shared card's view may end at the same waking.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each token that has ended needs a new one
  useEffect(() => {
    if (numero) void dispatch(fetchToken(numero));
  }, [numero, ended, dispatch]);

  const expire = () => {
    onFinishExpire?.();
    setEnded(ended + 1);
  };
  return <CardToken cartao={cartao} onFinishExpire={expire} />;
}
