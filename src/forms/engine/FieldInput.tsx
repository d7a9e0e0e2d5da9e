import { use } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { Checkbox } from '../Checkbox';
import { CareLook } from '../Label';
import { TextInput, type TextInputProps } from '../TextInput';
import type { InputCampo } from './campo';
import { useForm } from './context';
import { useReturnKey } from './useReturnKey';

interface FieldInputProps {
  campo: Exclude<InputCampo, { type: 'component' }>;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of field has its own
  value: any;
  error: string | boolean;
  errorId: string;
}

/** The input of a field's type, tied to the form. */
export function FieldInput({ campo, name, errorId, ...state }: FieldInputProps) {
  const { form } = useForm();
  const hasCareLook = use(CareLook);

  const given = {
    ...state,
    onChange(next: unknown) {
      (campo.onChange as ((value: unknown) => void) | undefined)?.(next);
      form.setValue(name, next);
    },
  };

  if (campo.type === 'checkbox') {
    return <Checkbox useZeloraStyle={hasCareLook} {...campo.props} {...given} />;
  }
  return <TextField {...campo.props} {...given} errorId={errorId} name={name} type={campo.type} />;
}

/** A text field among others: the return key leads on, and leaving it marks it as touched. */
function TextField({ name, ...props }: TextInputProps & { name: string }) {
  const { form, textFields } = useForm();
  const returnKey = useReturnKey(name, props.returnKeyType);
  const isMultiline = props.multiline || props.type === 'textarea';

  return (
    <TextInput
      {...(!isMultiline && returnKey)}
      {...props}
      onBlur={(event) => {
        form.touch(name);
        props.onBlur?.(event);
      }}
      ref={(input: NativeTextInput) => {
        textFields.set(name, input);
        return () => void textFields.delete(name);
      }}
    />
  );
}
