import { useState } from 'react';
import { Form } from '@/forms/Form';
import { Text } from '@/ui/Text';
import type { Section } from '../Section';
import { Stage } from '../Stage';

function Forms() {
  const [sent, setSent] = useState('');
  return (
    <Stage>
      <Form
        campos={[
          {
            type: 'email',
            field: { name: 'email', required: true },
            props: { label: 'E-mail', trim: true },
          },
          { type: 'password', field: { name: 'senha', required: true }, props: { label: 'Senha' } },
          { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
          { type: 'any-phone', field: 'telefone', props: { label: 'Telefone' } },
          {
            type: 'row',
            field: 'linha',
            columns: [
              { campo: { type: 'cep', field: 'cep', props: { label: 'CEP' } } },
              { campo: { type: 'real', field: 'valor', props: { label: 'Valor' } } },
            ],
          },
          { type: 'decimal-number', field: 'peso', props: { label: 'Peso' } },
          { type: 'textarea', field: 'obs', props: { label: 'Observações', maxLength: 500 } },
          {
            type: 'checkbox',
            field: { name: 'aceite', required: true },
            props: { label: 'Li e aceito os termos de uso do aplicativo' },
          },
        ]}
        fullSize
        onSubmit={(values) => setSent(JSON.stringify(values, null, 1))}
        submitButton={{ label: 'Enviar' }}
      >
        <Text>{sent}</Text>
      </Form>
    </Stage>
  );
}

export const Formularios: Section = { title: 'Formulários', Content: Forms };
