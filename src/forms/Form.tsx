import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { padding } from '@/ui/theme';
import { type Campo, leaves, type ValuesOf } from './engine/campo';
import { FormContext, useForm } from './engine/context';
import { FormFields } from './engine/FormFields';
import { createFormStore, useFormState } from './engine/formState';
import type { Rule } from './engine/rules';
import { SubmitArea, type SubmitButtonProps } from './engine/SubmitArea';
import { createValidationSchema } from './engine/validation';
import type { Values } from './engine/values';
import { CareLook, ContentContainer } from './Label';

export type { Campo, TipoCampo } from './engine/campo';
export { fieldName } from './engine/campo';
export { fieldValidation, REQUIRED, type Rule } from './engine/rules';
export { createValidationSchema } from './engine/validation';
export { ContentContainer, Label, LabelError } from './Label';

export interface FormProps<Campos extends readonly Campo[]> {
  campos?: Campos;
  /** Called with values that pass every rule, and awaited. It tells the member of its failures. */
  onSubmit?(values: ValuesOf<Campos>): unknown;
  /** What the form starts with. Later changes go through the handle. */
  initialState?: Values;
  aditionalFields?: Values;
  /** Rules by name that take the place of the fields' own. */
  additionalValidation?: Record<string, Rule>;
  /** Hears the values at first and after every change. */
  onChange?(values: Partial<ValuesOf<Campos>>): void;
  submitButton?: SubmitButtonProps;
  submitButtonDisabledOnFormInvalid?: boolean;
  header?: ReactNode;
  /** Between the fields and the button. */
  children?: ReactNode;
  scrollFields?: boolean;
  /** The form is the body of its screen, and scrolls. */
  fullSize?: boolean;
  containerKeyboardAvoidEnabled?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The look of the care programmes. */
  useZeloraStyle?: boolean;
  ref?: Ref<FormHandle>;
}

export interface FormHandle {
  changeFormValue: (name: string, value: unknown) => void;
  setValues: (values: Values) => void;
  /** Back to the initial values, or to those given, which are the initial ones from then on. */
  cleanForm: (next?: { values?: Values }) => void;
  getValue: () => Values;
  /** As the button does: tells in a toast what hinders it. */
  submit: () => Promise<void>;
  submitForm: () => Promise<void>;
}

/**
 * A form from a list of fields.
 *
 * `<Form campos={[{ type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } }]}
 *   onSubmit={({ cpf }) => search(cpf)} submitButton={{ label: 'Continuar' }} />`
 */
export function Form<const Campos extends readonly Campo[]>({
  campos,
  onSubmit,
  initialState,
  aditionalFields,
  additionalValidation,
  onChange,
  submitButton,
  submitButtonDisabledOnFormInvalid,
  header,
  children,
  contentContainerStyle,
  useZeloraStyle = false,
  ref,
  ...frame
}: FormProps<Campos>) {
  const dispatch = useAppDispatch();
  const [form] = useState(() => createFormStore({ ...initialState, ...aditionalFields }));
  const [textFields] = useState(() => new Map<string, TextInput>());

  useEffect(() => {
    form.setSchema(createValidationSchema(campos ?? [], additionalValidation));
  }, [form, campos, additionalValidation]);

  const submitForm = () =>
    form.submit((values) => {
      appEvents.hideKeyboard();
      return onSubmit?.(values as ValuesOf<Campos>);
    });

  async function submit() {
    appEvents.hideKeyboard();
    const failing = Object.keys(form.check()).length;
    if (failing > 0) {
      const message =
        failing === 1 ? 'Verifique o campo em destaque' : 'Verifique os campos em destaque';
      dispatch(toast({ type: 'error', message }));
    }
    await submitForm();
  }

  useImperativeHandle(ref, () => ({
    changeFormValue: form.setValue,
    setValues: form.setValues,
    cleanForm: (next) => form.reset(next?.values),
    getValue: () => form.get().values,
    submit,
    submitForm,
  }));

  return (
    <FormContext value={{ form, textFields, submit, inputs: leaves(campos ?? []) }}>
      <CareLook value={useZeloraStyle}>
        <Frame {...frame} fillsHeight={useZeloraStyle}>
          {header}
          <ContentContainer style={contentContainerStyle}>
            <FormFields campos={campos ?? []} />
          </ContentContainer>
          {children}
          {submitButton && (
            <SubmitArea
              button={submitButton}
              waitsForValidForm={submitButtonDisabledOnFormInvalid}
            />
          )}
          {onChange && <ChangeListener onChange={onChange as (values: Values) => void} />}
        </Frame>
      </CareLook>
    </FormContext>
  );
}

interface FrameProps {
  children: ReactNode;
  scrollFields?: boolean;
  fullSize?: boolean;
  containerKeyboardAvoidEnabled?: boolean;
  fillsHeight: boolean;
}

function Frame({
  children,
  scrollFields,
  fullSize,
  containerKeyboardAvoidEnabled,
  fillsHeight,
}: FrameProps) {
  const { bottom } = useSafeAreaInsets();
  if (!scrollFields && !fullSize) return <View>{children}</View>;
  return (
    <KeyboardAvoid enabled={containerKeyboardAvoidEnabled}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          fullSize && { paddingBottom: padding.padding + bottom },
          fillsHeight && styles.fullHeight,
        ]}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </KeyboardAvoid>
  );
}

/** Apart from the form, which would otherwise be drawn again with every letter. */
function ChangeListener({ onChange }: { onChange: (values: Values) => void }) {
  const values = useFormState(useForm().form, (state) => state.values);
  useEffect(() => onChange(values), [onChange, values]);
  return null;
}

const styles = StyleSheet.create({
  content: { padding: padding.padding },
  fullHeight: { flexGrow: 1 },
});
