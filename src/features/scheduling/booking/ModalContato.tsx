/*
 * Edits either the mobile number or the email in a bottom sheet, reusing one form for both. The
 * parent opens it by naming a field; the form is keyed by that name, so switching fields remounts
 * it with fresh initial values.
 */
import { useState } from 'react';
import { Form } from '@/forms/Form';
import { ModalBottom } from '@/ui/kit/ModalBottom';

export interface Contato {
  celular: string;
  email: string;
}

const CAMPOS = {
  celular: { type: 'mobile-phone', label: 'Celular', maxLength: 20 },
  email: { type: 'email', label: 'Email', maxLength: 255 },
} as const;

interface ModalContatoProps {
  /** The one being edited; without it the sheet is closed. */
  campo: keyof Contato | undefined;
  contato: Contato;
  /** Hears the one alone. */
  onChange: (contato: Partial<Contato>) => void;
  onClose: () => void;
}

export function ModalContato({ campo, contato, onChange, onClose }: ModalContatoProps) {
  // The sheet keeps its field while it slides away.
  const [name, setName] = useState(campo ?? 'celular');
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends the loop, and an undefined `campo` leaves the last field in place.
  if (campo && campo !== name) setName(campo);
  const { type, label, maxLength } = CAMPOS[name];

  return (
    <ModalBottom
      header={{ label: `ALTERAR ${label.toUpperCase()}` }}
      modal={{ isVisible: campo !== undefined, onBackdropPress: onClose }}
    >
      <Form
        campos={[
          {
            type,
            field: { name, required: true },
            props: { label: `${label} para receber status da sua solicitação`, maxLength },
          },
        ]}
        initialState={contato}
        key={name}
        onSubmit={(values) => {
          // Sends a partial object, which the parent has to merge into the rest of the contact.
          onChange({ [name]: values[name] });
          onClose();
        }}
        submitButton={{ label: 'CONFIRMAR' }}
      />
    </ModalBottom>
  );
}
