import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/store';
import { CardToken, type CardTokenProps } from './CardToken';
import { fetchToken } from './fetchToken';

/** Gets a new token when it opens and whenever the one on show has ended. */
export function CardTokenComBusca({ cartao, onFinishExpire }: CardTokenProps) {
  const dispatch = useAppDispatch();
  const { numero } = cartao;

  const fetch = () => {
    if (numero) void dispatch(fetchToken(numero));
  };
  const fetchForCard = useEffectEvent(fetch);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another card needs its own token
  useEffect(() => fetchForCard(), [numero]);

  const expire = () => {
    onFinishExpire?.();
    fetch();
  };
  return <CardToken cartao={cartao} onFinishExpire={expire} />;
}
