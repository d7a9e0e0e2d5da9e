import { useEffect, useState } from 'react';
import { instantOf } from '@/core/format';
import { HOUR, MINUTE } from '@/core/util/durations';
import { appEvents } from '@/platform/appEvents';
import { commonClock } from '@/platform/clock';
import { type Agendamento, MAX_HORAS_APOS_INICIO } from '../appointments/agendamento';

export const MINUTOS_ANTECEDENCIA = 10;

/** NaN for an appointment without a time, which no moment lies before or after. */
const startOf = (horario: Agendamento['horarioAtendimento']) => instantOf(horario).getTime();

const opensAt = (horario: Agendamento['horarioAtendimento']) =>
  startOf(horario) - MINUTOS_ANTECEDENCIA * MINUTE;

function windowNow(horario: Agendamento['horarioAtendimento']) {
  const now = commonClock.now();
  const isOffered = now <= startOf(horario) + MAX_HORAS_APOS_INICIO * HOUR;
  return { horario, isOffered, isOpen: isOffered && now >= opensAt(horario) };
}

/**
 * Whether the room may be entered. The door opens by itself, and shuts on nobody who stands at it;
 * who comes back to the app looks at it anew.
 */
export function useBotaoIrParaConsulta({ horarioAtendimento: horario }: Agendamento) {
  const [held, setDoor] = useState(() => windowNow(horario));
  const door = held.horario === horario ? held : windowNow(horario);
  if (door !== held) setDoor(door);

  useEffect(() => {
    if (door.isOpen || !door.isOffered) return;
    return commonClock.at(opensAt(door.horario), () => setDoor({ ...door, isOpen: true }));
  }, [door]);
  useEffect(
    () => appEvents.onState((state) => state === 'active' && setDoor(windowNow(horario))),
    [horario],
  );

  return {
    permitirEntrar: door.isOpen,
    /** Against its name: true until twelve hours after the start. */
    horarioVencido: door.isOffered,
  };
}
