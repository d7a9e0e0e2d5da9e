import { useState } from 'react';
import { type Dia, instantOf, toDia } from '@/core/format';
import { type Loaded, useToday } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { type Agendamento, mesToOpen } from './agendamento';
import type { AgendaMedicaRoutes } from './routes';

type Agendado = NonNullable<AgendaMedicaRoutes['AgendaMedica']>['agendado'];

/** By the numbers of the cards. */
type Each<T> = Partial<Record<string, T>>;

/**
 * The month in view of a card's appointments: the chosen one, or the one at which the list opened that
 * day. There it stays, or what was just cancelled would be out of sight.
 */
export function useMes(
  cartao: Cartao | undefined,
  { data, askedAt = 0, isOutdated }: Loaded<Agendamento[]>,
  agendado: Agendado,
) {
  const dia = useToday();
  const today = instantOf(dia);
  const [chosen, setChosen] = useState<Each<Date>>({});
  const [opened, setOpened] = useState<Each<{ mes: Date; dia: Dia }>>({});
  const [followed, setFollowed] = useState<Agendado>();
  const numero = cartao?.numero ?? '';
  const held = opened[numero];

  const asked = new Date(askedAt);
  const askedOn = toDia(asked);
  // It may have been booked while the list lay beneath.
  if (agendado && agendado !== followed) {
    const { inicio, cartao: of } = agendado;
    setFollowed(agendado);
    setOpened({ ...opened, [of.numero]: { mes: new Date(inicio), dia } });
    setChosen({ ...chosen, [of.numero]: undefined });
  } else if (data && !isOutdated && held?.dia !== askedOn) {
    const mes = mesToOpen(data, asked);
    if (mes || held) setOpened({ ...opened, [numero]: mes && { mes, dia: askedOn } });
  }

  return {
    mes: chosen[numero] ?? held?.mes ?? today,
    choose: (mes: Date) => setChosen({ ...chosen, [numero]: mes }),
  };
}
