import { type Dia, formatDate } from '@/core/format';
import { momentoDe, type RegistroTimeline, todayTomorrowOrYesterday } from '@/features/timeline';

/** "Hoje", "12/05", with its year where that is over. */
export function diaDe(record: RegistroTimeline, today: Dia) {
  const moment = momentoDe(record);
  const isThisYear = today.startsWith(String(moment.getFullYear()));
  return (
    todayTomorrowOrYesterday(moment, today, true) ||
    formatDate(moment, isThisYear ? 'DD/MM' : 'DD/MM/YYYY')
  );
}

/** "Hoje às 14:30". */
export function quando(record: RegistroTimeline, today: Dia) {
  const day = diaDe(record, today);
  return day && `${day} às ${formatDate(momentoDe(record), 'HH:mm')}`;
}
