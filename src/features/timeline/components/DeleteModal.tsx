import { useState } from 'react';
import { joined } from '@/core/format';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Confirm } from '@/ui/kit/Confirm';
import { isMedicao, timelineAtributesTitles } from '../atributos';
import { momentoEscrito } from '../days';
import type { RegistroTimeline } from '../records';
import { deleteRegistroTimeline } from '../services';

interface DeleteModalProps {
  /** What is to go; without one nothing is asked. */
  registro: Maybe<RegistroTimeline>;
  /** Takes it out of what is shown: a long list takes a while to come anew. */
  onDeleted: (id: number) => void;
  onClose: () => void;
}

/** Asks before a record is deleted, and deletes it. */
export function DeleteModal({ registro, onDeleted, onClose }: DeleteModalProps) {
  // The question stays the same while the dialog closes.
  const [asked, setAsked] = useState(registro);
  if (registro && registro !== asked) setAsked(registro);
  const [remove] = usePress(deleteRegistroTimeline, { taken: (_, { id }) => onDeleted(id) });

  async function confirm() {
    if (registro) await remove(registro);
    onClose();
  }

  const kind = asked && timelineAtributesTitles[asked.atributo];
  const medicao = asked && isMedicao(asked.atributo) && kind;
  return (
    <Confirm
      cancelLabel="cancelar"
      cancelOnBackdropPress={false}
      confirmLabel="excluir"
      confirmType="destructive"
      isVisible={Boolean(registro)}
      message={`Tem certeza que você quer excluir essa ${medicao ? 'medição' : 'ocorrência'}?`}
      onCancel={onClose}
      onConfirm={confirm}
      subtitle={asked && joined(', ', medicao ? '' : kind, momentoEscrito(asked))}
      title={`Excluir ${medicao || 'ocorrência'}`}
    />
  );
}
