import type { Maybe } from '@/core/maybe';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { SituacaoAlteracaoCadastral as Situacao } from './records';

const LOOKS: Record<number, { type: string; label: string } | undefined> = {
  [Situacao.ALTERACAO_CANCELADA]: { type: 'gray', label: 'Cancelada' },
  [Situacao.ALTERACAO_EM_ANALISE]: { type: 'orange', label: 'Em análise' },
  [Situacao.ALTERACAO_REPROVADA]: { type: 'red', label: 'Reprovada' },
};

interface CapsuleSituacaoProps {
  situacao: Maybe<number>;
  /** The back end's own word for it. */
  situacaoDesc?: Maybe<string>;
}

export function CapsuleSituacao({ situacao, situacaoDesc }: CapsuleSituacaoProps) {
  const { type, label } = LOOKS[situacao ?? 0] ?? { type: 'gray', label: 'Solicitada' };
  return <CapsuleTag label={situacaoDesc || label} type={type} />;
}
