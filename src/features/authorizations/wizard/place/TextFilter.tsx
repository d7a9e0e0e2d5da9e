import { Form } from '@/forms/Form';
import { useChoiceModal } from '@/forms/inputs/useChoiceModal';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ItemFiltro } from '../../Chips';

interface TextProps {
  value: string | undefined;
  disabled: boolean;
  /** An empty text ends the condition. */
  onChange: (text: string) => void;
}

export const FiltroNome = (props: TextProps) => (
  <TextFilter {...props} chip="Nome" label="Nome do local/prestador" title="Pesquise por nome" />
);

export const FiltroBairro = (props: TextProps) => (
  <TextFilter {...props} chip="Bairro" label="Nome do bairro" title="Pesquise por bairro" />
);

function TextFilter({
  chip,
  title,
  label,
  value,
  disabled,
  onChange,
}: TextProps & Record<'chip' | 'title' | 'label', string>) {
  const { modal, open, close, choose } = useChoiceModal({ onChange });

  return (
    <>
      <ItemFiltro
        disabled={disabled}
        label={value ? `${chip}: '${value}'` : chip}
        onPress={open}
        selected={Boolean(value)}
      />
      <ModalBottom header={{ label: title, close }} modal={{ ...modal, dismissible: false }}>
        <Form
          campos={[
            {
              type: 'text',
              field: 'text',
              props: { label, maxLength: 100, returnKeyType: 'go' },
            },
          ]}
          initialState={{ text: value }}
          onSubmit={({ text = '' }) => choose(text)}
          submitButton={{ label: 'Pesquisar' }}
        />
      </ModalBottom>
    </>
  );
}
