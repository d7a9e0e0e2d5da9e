import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { Form } from '@/forms/Form';
import { appEvents } from '@/platform/appEvents';
import { EnderecoCep, type EnderecoCepProps } from './EnderecoCep';
import { getAddressByCep } from './services';

const CEP_LENGTH = 8;

/** Asks for a postal code and looks it up once it is whole. A changed one has no address yet. */
export function Interesse(sheet: Omit<EnderecoCepProps, 'endereco'>) {
  const [cep, setCep] = useState('');
  const endereco = useLoad(getAddressByCep, cep.length === CEP_LENGTH && [cep]);

  function follow({ cep: typed = '' }: { cep?: string }) {
    setCep(typed);
    if (typed.length === CEP_LENGTH) appEvents.hideKeyboard();
  }

  return (
    <Form
      campos={[
        {
          type: 'cep',
          field: { name: 'cep', required: true },
          props: { label: 'CEP que deseja receber atendimento' },
        },
      ]}
      onChange={follow}
    >
      <EnderecoCep endereco={endereco} {...sheet} />
    </Form>
  );
}
