import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import type { AgendamentoMedicamento } from '../records';

const TAGS = {
  CONFIRMADO: { type: 'lightLimeGreen2', label: 'TOMOU' },
  IGNORADO: { type: 'red', label: 'ESQUECIDO' },
  PENDENTE: undefined,
};

/** What the member said of a dose; nothing before that. */
export function DoseTag({ dose }: { dose: AgendamentoMedicamento }) {
  const tag = TAGS[dose.situacao ?? 'PENDENTE'];
  return tag && <CapsuleTag {...tag} useZeloraStyle />;
}
