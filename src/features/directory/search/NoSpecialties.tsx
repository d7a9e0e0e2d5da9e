import { useEffect, useState } from 'react';
import { afterDialog } from '@/ui/kit/dialogs';
import { Message } from '@/ui/kit/Message';

/** Says once that the chosen city has nothing to offer. */
export function NoSpecialties({ subtitle }: { subtitle: string }) {
  const [isOpen, setOpen] = useState(false);
  // The list of cities closes first.
  useEffect(() => afterDialog(() => setOpen(true)), []);

  return (
    <Message
      isVisible={isOpen}
      message="Selecione uma nova cidade para obter resultados"
      onClose={() => setOpen(false)}
      subtitle={subtitle}
      title="Guia Médico"
    />
  );
}
