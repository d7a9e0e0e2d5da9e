import { useState } from 'react';
import { instantOf } from '@/core/format';
import { useLoad, useToday } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import type { PeriodoProps } from '@/ui/kit/Periodo';

const startOf = (year: number) => new Date(year, 0, 1);

/** A document of one of the last `count` years that have ended, at first of the latest. */
export function useYearly<T>(count: number, load: (year: number) => Promise<Outcome<T>>) {
  const latest = instantOf(useToday()).getFullYear() - 1;
  const [chosen, choose] = useState<number>();
  const year = chosen ?? latest;
  const loaded = useLoad(load, [year]);
  const [isAskingEmail, setAskingEmail] = useState(false);

  const picker: PeriodoProps = {
    month: false,
    value: startOf(year),
    minDate: startOf(latest - count + 1),
    maxDate: startOf(latest),
    onChange: (date) => choose(date.getFullYear()),
  };

  function askEmail() {
    // What is begun with a year goes on with it, though another one may end meanwhile.
    choose(year);
    setAskingEmail(true);
  }

  const emailSheet = { isVisible: isAskingEmail, onClose: () => setAskingEmail(false) };

  return { year, picker, loaded, askEmail, emailSheet };
}
