import { capitalizeString } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { UserFirstName } from '@/ui/kit/Avatar';

/** "Marina, Rui e João estão nesse contrato"; empty without a name. */
export function nesseContrato(nomes: Maybe<Maybe<string>[]>) {
  const names = (nomes ?? [])
    .map((nome) => capitalizeString(UserFirstName(nome?.trim())))
    .filter(Boolean);
  const last = names.pop();
  if (!last) return '';
  return `${names.length ? `${names.join(', ')} e ${last} estão` : `${last} está`} nesse contrato`;
}
