import type { Maybe } from '@/core/maybe';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { colors } from '@/ui/theme';
import { Situacao } from './autorizacao';

const NO_CODE = '0';

/** Types of the capsule, by code. What waits wears the colour of its detail, never that of a yes. */
const CAPSULE_TYPES: Record<string, string | undefined> = {
  [NO_CODE]: 'gray',
  [Situacao.AUTORIZADA]: 'lightLimeGreen2',
  [Situacao.EM_ANALISE]: 'darkYellow2',
  [Situacao.NEGADA]: 'red',
  [Situacao.PENDENTE]: 'lightPurple',
  [Situacao.PENDENTE_OUTRO]: 'lightPurple',
  [Situacao.CANCELADA]: 'red',
  [Situacao.PARCIALMENTE_AUTORIZADA]: 'lightLimeGreen2',
};

interface CapsuleSituacaoProps {
  situacao: Maybe<number | string>;
  situacaoDesc: Maybe<string>;
}

export function CapsuleSituacao({ situacao, situacaoDesc }: CapsuleSituacaoProps) {
  if (!situacaoDesc) return null;
  const type = CAPSULE_TYPES[situacao ?? NO_CODE];
  // The capsule's own brown can't be read on its yellow.
  const textStyle = type === 'darkYellow2' && { color: colors.darkGray };
  return <CapsuleTag label={situacaoDesc} textStyle={textStyle} type={type} useZeloraStyle />;
}
