import { capitalizeString } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { InfoItem } from '@/ui/kit/InfoItem';

/** One fact of an appointment, which the back end writes in capitals; nothing where it is unknown. */
export const Detail = ({ label, value }: { label: string; value: Maybe<string> }) =>
  value ? <InfoItem label={label} small value={capitalizeString(value)} /> : null;
