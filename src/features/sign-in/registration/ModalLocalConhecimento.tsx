/*
 * Shows a sheet with the places the cooperative names plus a free answer, and reports the choice
 * to its owner. It keeps no visibility of its own: the owner opens it, stores the answer and hides
 * it again.
 */
import { Form } from '@/forms/Form';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import type { LocalConhecimento } from './draft';
import type { RegistroValidado } from './services';

/**
 * The list without its undefined; the owner stands in an empty array until places arrive.
 */
export type Locais = NonNullable<RegistroValidado['locaisConhecimento']>;

interface ModalLocalConhecimentoProps {
  visible: boolean;
  locais: Locais;
  /** What was answered before. */
  answer: LocalConhecimento | undefined;
  /** The owner hides the sheet. Nothing else closes it. */
  onAnswer: (local: LocalConhecimento) => void;
}

/**
 * The value 0 is what the draft keeps for a place outside the list.
 */
const OTHER = { key: 'outro', label: 'Outro', value: 0 };

/** Asks where the person heard of the app. */
export function ModalLocalConhecimento({
  visible,
  locais,
  answer,
  onAnswer,
}: ModalLocalConhecimentoProps) {
  // A listed place is reported with an empty text, for example id 1 and '', so that merging it
  // over an earlier answer also removes the text typed for Outro.
  return (
    <ModalBottom
      header={{
        label: 'Por onde você conheceu o app?',
        labelSize: 'large',
        showCloseButton: false,
      }}
      modal={{ isVisible: visible }}
    >
      <Form
        campos={[
          {
            type: 'radio',
            field: { name: 'idLocalConhecimento', required: true },
            clears: ['outroLocalConhecimento'],
            props: {
              options: [
                ...locais.map(({ id, local }) => ({ key: String(id), label: local, value: id })),
                OTHER,
              ],
            },
          },
          {
            type: 'text',
            field: { name: 'outroLocalConhecimento', required: 'whenShown' },
            // Compared strictly, as 0 is falsy: before a choice the value is undefined and the
            // text field stays hidden.
            conditionToRender: ({ idLocalConhecimento }) => idLocalConhecimento === OTHER.value,
            props: { placeholder: 'Digite aqui outro local', maxLength: 100 },
          },
        ]}
        initialState={{ ...answer }}
        onSubmit={({ outroLocalConhecimento = '', ...chosen }) =>
          onAnswer({ ...chosen, outroLocalConhecimento })
        }
        submitButton={{ label: 'Salvar' }}
      />
    </ModalBottom>
  );
}
