import type { ReactNode } from 'react';
import type { Agendamento } from '../appointments/agendamento';
import { useBotaoIrParaConsulta } from './useBotaoIrParaConsulta';

interface Props {
  agendamento: Agendamento;
  /** The way in, and what stands in its place until the room opens. */
  children: ReactNode | [open: ReactNode, waiting: ReactNode];
}

export function BotaoIrParaConsulta({ agendamento, children }: Props): ReactNode {
  const { permitirEntrar, horarioVencido } = useBotaoIrParaConsulta(agendamento);
  const [open, waiting] = Array.isArray(children) ? children : [children];

  if (permitirEntrar) return open;
  return horarioVencido ? waiting : null;
}
