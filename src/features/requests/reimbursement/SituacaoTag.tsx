import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import type { Solicitacao } from './records';

/** The look of a request's tag, by its `situacao`. */
export const situacaoCores: Partial<Record<number, string>> = {
  0: 'yellow',
  1: 'yellow',
  2: 'lightLimeGreen2',
  3: 'orange',
  4: 'pink',
};

export function SituacaoTag({ situacao, situacaoDesc }: Solicitacao) {
  const label = situacaoDesc || situacao;
  return label == null ? null : <CapsuleTag label={label} type={situacaoCores[situacao ?? -1]} />;
}
