import isEqual from 'fast-deep-equal';
import { type ComponentType, Suspense, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { lazyComponent } from '@/ui/lazyComponent';
import { Checkbox } from '../Checkbox';
import { PasswordRequirements } from '../inputs/PasswordRequirements';
import { CareLook } from '../Label';
import { TextInput, type TextInputProps } from '../TextInput';
import { isTextType } from '../textTypes';
import type { InputCampo } from './campo';
import { enter, useForm } from './context';
import { useFormState } from './formState';
import { useReturnKey } from './useReturnKey';
import { getIn } from './values';

const load = () => import('../inputs');

/** Dates, choices and the like: no part of the first screens. */
// biome-ignore lint/suspicious/noExplicitAny: each takes the props of its own type of field
const lazyInputs: Partial<Record<InputCampo['type'], ComponentType<any>>> = {
  date: lazyComponent(load, 'InputDateTime'),
  select: lazyComponent(load, 'Select'),
  search: lazyComponent(load, 'Search'),
  'search-city': lazyComponent(load, 'SearchCity'),
  radio: lazyComponent(load, 'RadioButton'),
  'radio-capsule': lazyComponent(load, 'RadioCapsule'),
  'radio-capsule-custom': lazyComponent(load, 'RadioCapsuleCustom'),
  rating: lazyComponent(load, 'Rating'),
  'input-array': lazyComponent(load, 'InputArray'),
  'slider-dor': lazyComponent(load, 'DorSlider'),
  switch: lazyComponent(load, 'SwitchField'),
};

interface FieldInputProps {
  campo: Exclude<InputCampo, { type: 'component' }>;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of field has its own
  value: any;
  error: string | boolean;
}

/** The input of a field's type, tied to the form. */
export function FieldInput({ campo, name, ...state }: FieldInputProps) {
  const { form } = useForm();
  const hasCareLook = use(CareLook);
  const { type, props, clears = [] } = campo;

  const given = {
    ...state,
    onChange(next: unknown) {
      (campo.onChange as ((value: unknown) => void) | undefined)?.(next);
      if (!isEqual(next, state.value)) {
        for (const other of clears) form.replaceValue(other, undefined);
      }
      form.setValue(name, next);
    },
  };

  if (type === 'checkbox') return <Checkbox useZeloraStyle={hasCareLook} {...props} {...given} />;

  const LazyInput = lazyInputs[type];
  if (!LazyInput) {
    return (
      <TextField
        {...(props as TextInputProps)}
        {...given}
        name={name}
        type={isTextType(type) ? type : 'text'}
      />
    );
  }
  return (
    <Suspense fallback={<View style={styles.coming} />}>
      <LazyInput
        {...props}
        {...given}
        // A list that a screen keeps itself.
        {...(type === 'input-array' && props)}
        onClose={() => form.touch(name)}
      />
    </Suspense>
  );
}

/** A text field among others: the return key leads on, and leaving it marks it as touched. */
function TextField({ name, ...props }: TextInputProps & { name: string }) {
  const { form, drawn } = useForm();
  const initialValue = useFormState(form, ({ initialValues }) => getIn(initialValues, name));
  const returnKey = useReturnKey(name, props.returnKeyType);
  const isMultiline = props.multiline || props.type === 'textarea';

  const tied: TextInputProps = {
    ...(!isMultiline && returnKey),
    ...props,
    initialValue: initialValue as TextInputProps['value'],
    onBlur(event) {
      // Its error may move what is being pressed.
      appEvents.afterPress(() => form.touch(name));
      props.onBlur?.(event);
    },
    ref: enter(drawn.texts, name),
  };

  return props.type === 'strong-password' ? (
    <PasswordRequirements {...tied} />
  ) : (
    <TextInput {...tied} />
  );
}

const styles = StyleSheet.create({
  // Caption and box of most inputs, so that little moves when they arrive.
  coming: { height: 67 },
});
