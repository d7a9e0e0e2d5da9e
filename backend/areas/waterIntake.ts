/*
 * Keeps a water goal and a list of glasses for each member. The functions goals and glassesOf
 * supply the starting values, and the POST routes change in place what own returns for them.
 */
import { refusal } from '../answers';
import { daysFrom, minutesFrom } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';
import { MARINA_ID } from '../seeds/people';

const INTAKE = '/zelora/app/v3/ingestao-agua';

interface Glass {
  data: string;
  quantidade: number;
}

/**
 * For other members meta is undefined, which JSON leaves out.
 */
const goals = ({ id }: Member) => ({ meta: id === MARINA_ID ? 2000 : undefined });

/** Marina has drunk two glasses within the last two hours, as on the days before. */
function glassesOf({ id }: Member, now: Date): Glass[] {
  if (id !== MARINA_ID) return [];
  // At 15:00 this gives glasses at 13:10 and 14:40 for each of three days, the oldest first.
  return [-2, -1, 0].flatMap((days) => {
    const before = (minutes: number) => minutesFrom(daysFrom(now, days), -minutes).toISOString();
    return [
      { data: before(110), quantidade: 250 },
      { data: before(20), quantidade: 300 },
    ];
  });
}

export const waterIntake: Resource[] = [
  asMember(`GET ${INTAKE}/config`, ({ own }) => own(goals)),

  asMember(`POST ${INTAKE}/config`, ({ own, fields }) => Object.assign(own(goals), fields())),

  asMember(`GET ${INTAKE}`, ({ own }) => ({ list: own(glassesOf) })),

  asMember(`POST ${INTAKE}`, ({ own, fields }) => {
    const { data, quantidade } = fields<Glass>();
    // Compares with undefined, so a quantity of 0 is accepted.
    if (!data || quantidade === undefined) throw refusal('ZEL-1', 'Informe horário e quantidade.');
    const glass = { data, quantidade };
    own(glassesOf).push(glass);
    return glass;
  }),
];
