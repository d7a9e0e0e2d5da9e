import { useState } from 'react';
import type { Dia } from '@/core/format';
import type { Position } from '@/core/location';
import { Form, type FormDraft } from '@/forms/Form';
import { lastExpiry } from '@/forms/lastExpiry';
import type { CamposConfirmar } from '../registration/services';
import { usePosition } from '../usePosition';

export interface DadosConfirmados {
  cpf?: string;
  cartao: string;
  nascimento: Dia;
  validade?: Dia;
  nomeMae?: string;
  localizacao?: Position;
}

interface FormConfirmarDadosProps {
  /** What the cooperative asks beside card number and birth date. */
  camposConfirmar: CamposConfirmar;
  /** What is known already; the CPF is sent on unseen. */
  initialState: Partial<DadosConfirmados>;
  /** The card is known whole and cannot be another one. */
  isCardFixed?: boolean;
  onSubmit: (dados: DadosConfirmados) => unknown;
  draft?: FormDraft<Partial<DadosConfirmados> | undefined, Partial<DadosConfirmados>>;
}

/** With these data somebody proves that a card is theirs. */
export function FormConfirmarDados({
  camposConfirmar,
  initialState,
  isCardFixed = false,
  onSubmit,
  draft,
}: FormConfirmarDadosProps) {
  const { cpf } = initialState;
  const asksExpiry = camposConfirmar.validarDataValidade === true;
  const asksMothersName = camposConfirmar.validarPrimeiroNomeMae === true;
  const localizacao = usePosition();
  const [maxDate] = useState(lastExpiry);

  return (
    <Form
      campos={[
        {
          type: 'card',
          field: { name: 'cartao', required: true },
          props: { label: 'Número do cartão', disabled: isCardFixed },
        },
        {
          type: 'date',
          field: { name: 'validade', required: 'whenShown' },
          conditionToRender: () => asksExpiry,
          props: { label: 'Data de validade', maxDate },
        },
        {
          type: 'date',
          field: { name: 'nascimento', required: true },
          props: { label: 'Data de nascimento' },
        },
        {
          type: 'text',
          field: { name: 'nomeMae', required: 'whenShown' },
          conditionToRender: () => asksMothersName,
          props: { label: 'Primeiro nome da mãe' },
        },
      ]}
      draft={draft}
      initialState={initialState}
      onSubmit={({ validade, nomeMae, ...dados }) =>
        // A later step may have asked for more than this cooperative does.
        onSubmit({
          ...dados,
          ...(asksExpiry && { validade }),
          ...(asksMothersName && { nomeMae }),
          cpf,
          localizacao,
        })
      }
      submitButton={{ label: 'Continuar' }}
    />
  );
}
