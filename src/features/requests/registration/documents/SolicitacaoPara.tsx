/*
 * Shows whom a request is for, leaving the choice between the two names to `nameOf`.
 */
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';

export const SolicitacaoPara = (person: { nome?: Maybe<string>; nomeSocial?: Maybe<string> }) => (
  <InfoDestaque capitalize={false} label="Solicitação para:" value={nameOf(person)} />
);
