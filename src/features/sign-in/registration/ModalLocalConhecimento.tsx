import { useRef, useState } from 'react';
import { Form, type FormHandle } from '@/forms/Form';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import type { RegistroValidado } from '../services';
import type { LocalConhecimento } from './routes';

export type Locais = NonNullable<RegistroValidado['locaisConhecimento']>;

interface ModalLocalConhecimentoProps {
  visible: boolean;
  locais?: Locais;
  /** Hears the answer once the sheet has gone. Nothing else closes it. */
  onDismiss: (local: LocalConhecimento) => void;
}

const OTHER = { key: 'outro', label: 'Outro', value: 0 };

/** Asks where the person heard of the app. */
export function ModalLocalConhecimento({
  visible,
  locais = [],
  onDismiss,
}: ModalLocalConhecimentoProps) {
  const form = useRef<FormHandle>(null);
  const [answer, setAnswer] = useState<LocalConhecimento>();
  const [isSaved, setSaved] = useState(false);

  function closed() {
    if (!isSaved || !answer) return;
    setSaved(false);
    onDismiss(answer);
  }

  return (
    <ModalBottom
      header={{
        label: 'Por onde você conheceu o app?',
        labelSize: 'large',
        showCloseButton: false,
      }}
      modal={{ isVisible: visible && !isSaved, modalProps: { onModalHide: closed } }}
    >
      <Form
        campos={[
          {
            type: 'radio',
            field: { name: 'idLocalConhecimento', required: true },
            onChange: (id) => {
              if (id !== OTHER.value) form.current?.changeFormValue('outroLocalConhecimento', '');
            },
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
            conditionToRender: ({ idLocalConhecimento }) => idLocalConhecimento === OTHER.value,
            props: { placeholder: 'Digite aqui outro local', maxLength: 100 },
          },
        ]}
        initialState={{ ...answer }}
        onSubmit={(local) => {
          setAnswer(local);
          setSaved(true);
        }}
        ref={form}
        submitButton={{ label: 'Salvar' }}
      />
    </ModalBottom>
  );
}
