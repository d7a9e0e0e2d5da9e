import { refusal } from '../answers';
import { daysFrom } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';

const INTAKE = '/zelora/app/v3/ingestao-agua';
const MARINA = 501;

interface Glass {
  data: string;
  quantidade: number;
}

const goals = ({ id }: Member) => ({ meta: id === MARINA ? 2000 : undefined });

/** Marina has drunk two glasses on each of the last three days. */
function glassesOf({ id }: Member, now: Date): Glass[] {
  if (id !== MARINA) return [];
  return [-2, -1, 0].flatMap((days) => {
    const at = (hours: number, minutes: number) =>
      new Date(daysFrom(now, days).setHours(hours, minutes, 0, 0)).toISOString();
    return [
      { data: at(8, 0), quantidade: 250 },
      { data: at(9, 30), quantidade: 300 },
    ];
  });
}

export const waterIntake: Resource[] = [
  asMember(`GET ${INTAKE}/config`, ({ own }) => own(goals)),

  asMember(`POST ${INTAKE}/config`, ({ own, fields }) => Object.assign(own(goals), fields())),

  asMember(`GET ${INTAKE}`, ({ own }) => ({ list: own(glassesOf) })),

  asMember(`POST ${INTAKE}`, ({ own, fields }) => {
    const { data, quantidade } = fields<Glass>();
    if (!data || quantidade === undefined) throw refusal('ZEL-1', 'Informe horário e quantidade.');
    const glass = { data, quantidade };
    own(glassesOf).push(glass);
    return glass;
  }),
];
