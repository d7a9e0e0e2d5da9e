import { useRef, useState } from 'react';
import { useLoad } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { clock } from '@/platform/clock';
import type { PeriodoProps } from '@/ui/kit/Periodo';

/** Whether the member has chosen another year since asking: a failure is no news to them then. */
export type IsLate = () => boolean;

const startOf = (year: number) => new Date(year, 0, 1);

/** A document of one of the last `count` years that have ended, at first of the latest. */
export function useYearly<T>(
  count: number,
  load: (year: number, isLate: IsLate) => Promise<Outcome<T>>,
) {
  const [latest] = useState(() => clock.date().getFullYear() - 1);
  const [year, setYear] = useState(latest);
  const chosen = useRef(year);
  const loaded = useLoad((asked: number) => load(asked, () => asked !== chosen.current), [year]);

  const picker: PeriodoProps = {
    month: false,
    value: startOf(year),
    minDate: startOf(latest - count + 1),
    maxDate: startOf(latest),
    onChange(date) {
      chosen.current = date.getFullYear();
      setYear(chosen.current);
    },
  };

  return { year, picker, loaded };
}
