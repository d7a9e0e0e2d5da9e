import { useEffect, useRef, useState } from 'react';
import type { Position } from '@/core/location';
import { Form, type FormHandle } from '@/forms/Form';
import { clock } from '@/platform/clock';
import { usePosition } from '../usePosition';
import type { SingularEncontrada } from './services';
import { useSingulares } from './useSingulares';

export interface SingularEscolhida {
  singular: SingularEncontrada;
  localizacao?: Position;
}

/** Lets the choice be seen before the form goes on by itself. */
const LOOK = 150;

interface FormSelecionarSingularProps {
  /** The choice is being asked about. */
  loading: boolean;
  onSubmit: (escolha: SingularEscolhida) => unknown;
}

export function FormSelecionarSingular({ loading, onSubmit }: FormSelecionarSingularProps) {
  const localizacao = usePosition();
  const { campo } = useSingulares();
  const form = useRef<FormHandle>(null);
  const [isChosen, setChosen] = useState(false);

  useEffect(() => {
    if (!isChosen) return;
    return clock.after(LOOK, () => {
      setChosen(false);
      form.current?.submit();
    });
  }, [isChosen]);

  // Closed until the answer is there, which would lead on with the choice before.
  const props = { ...campo.props, disabled: isChosen || loading };

  return (
    <Form
      campos={[{ ...campo, props, onChange: () => setChosen(true) }]}
      onSubmit={({ singular }) => onSubmit({ singular, localizacao })}
      ref={form}
      submitButton={{ label: 'Continuar' }}
    />
  );
}
