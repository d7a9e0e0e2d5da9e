import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { Confirm } from '@/ui/kit/Confirm';

/** Lets the list of cities close first. */
const PAUSE = 250;

/** Says once that the chosen city has nothing to offer. */
export function NoSpecialties({ subtitle }: { subtitle: string }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => clock.after(PAUSE, () => setOpen(true)), []);
  const close = () => setOpen(false);

  return (
    <Confirm
      cancelOnBackdropPress
      confirmLabel="Ok"
      isVisible={isOpen}
      message="Selecione uma nova cidade para obter resultados"
      onCancel={close}
      onConfirm={close}
      showCancelButton={false}
      subtitle={subtitle}
      title="Guia Médico"
    />
  );
}
