import type { Maybe } from '@/core/maybe';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Situacao } from './situacao';

const NO_CODE = '0';

/** Types of the capsule, by code. */
const situacaoCores: Record<string, string | undefined> = {
  [NO_CODE]: 'gray',
  [Situacao.AUTORIZADA]: 'lightLimeGreen2',
  [Situacao.EM_ANALISE]: 'yellow',
  [Situacao.NEGADA]: 'red',
  [Situacao.PENDENTE]: 'orange',
  [Situacao.PENDENTE_OUTRO]: 'orange',
  [Situacao.CANCELADA]: 'red',
  [Situacao.PARCIALMENTE_AUTORIZADA]: 'lightLimeGreen2',
};

interface CapsuleSituacaoProps {
  situacao: Maybe<number | string>;
  situacaoDesc: Maybe<string>;
}

export const CapsuleSituacao = ({ situacao, situacaoDesc }: CapsuleSituacaoProps) =>
  situacaoDesc ? (
    <CapsuleTag label={situacaoDesc} type={situacaoCores[situacao ?? NO_CODE]} useZeloraStyle />
  ) : null;
