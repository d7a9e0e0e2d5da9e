/*
 * Asks for a CPF and passes it on with whatever position usePosition has returned by then; the
 * owner does the look-up and reports back through loading.
 */
import { Form } from '@/forms/Form';
import { usePosition } from '../usePosition';
import type { Pessoa } from './routes';

interface FormInformarCPFProps {
  initialState?: { cpf?: string };
  loading?: boolean;
  onSubmit: (pessoa: Pessoa) => unknown;
}

export function FormInformarCPF({ initialState, loading, onSubmit }: FormInformarCPFProps) {
  const localizacao = usePosition();
  return (
    <Form
      campos={[{ type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } }]}
      initialState={initialState}
      onSubmit={({ cpf }) => onSubmit({ cpf, localizacao })}
      submitButton={{ label: 'Continuar', loading }}
    />
  );
}
