import { useState } from 'react';
import type { Maybe } from '@/core/maybe';
import { useAppSelector } from '@/core/store';

/** Remembers a picture that didn't come, until a new token may bring what the old one was refused. */
export function useMissing(picture: Maybe<string>) {
  const token = useAppSelector(({ auth }) => auth.accessToken);
  const [missing, setMissing] = useState<{ picture: typeof picture; token: typeof token }>();
  const isMissing = missing?.picture === picture && missing?.token === token;
  return [isMissing, () => setMissing({ picture, token })] as const;
}
