import { useEffect, useRef, useState } from 'react';
import type { Position } from '@/core/location';
import { Form, type FormHandle } from '@/forms/Form';
import { clock } from '@/platform/clock';
import type { SingularEncontrada } from '../services';
import { usePosition } from '../usePosition';
import { useSingulares } from './useSingulares';

export interface SingularEscolhida {
  singular: SingularEncontrada;
  localizacao?: Position;
}

/** Lets the choice be seen before the form goes on by itself. */
const LOOK = 150;

export function FormSelecionarSingular({
  onSubmit,
}: {
  onSubmit: (escolha: SingularEscolhida) => unknown;
}) {
  const localizacao = usePosition();
  const { campo } = useSingulares();
  const form = useRef<FormHandle>(null);
  const [choice, setChoice] = useState<{ singular: SingularEncontrada }>();

  useEffect(() => (choice ? clock.after(LOOK, () => form.current?.submit()) : undefined), [choice]);

  return (
    <Form
      campos={[{ ...campo, onChange: (singular: SingularEncontrada) => setChoice({ singular }) }]}
      onSubmit={({ singular }) => onSubmit({ singular, localizacao })}
      ref={form}
      submitButton={{ label: 'Continuar' }}
    />
  );
}
