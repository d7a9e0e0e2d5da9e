import isEqual from 'fast-deep-equal';
import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { say } from '@/core/say';
import { Entries } from '@/ui/entries';
import { type Campo, fieldName, leaves, type StartOf, type ValuesOf } from './engine/campo';
import { changesOf, wholesOf } from './engine/changes';
import { FormContext, useForm } from './engine/context';
import { complete, DraftLink, type FormDraft, ownValues } from './engine/DraftLink';
import { FormFields } from './engine/FormFields';
import { FormFrame, type FormFrameProps } from './engine/FormFrame';
import { createFormStore, useFormState } from './engine/formState';
import type { Rule } from './engine/rules';
import { SubmitArea, type SubmitButtonProps } from './engine/SubmitArea';
import { type Renewable, useSubmission } from './engine/useSubmission';
import { createValidationSchema } from './engine/validation';
import type { Values } from './engine/values';
import { CareLook, ContentContainer } from './Label';

export type { Campo, TipoCampo } from './engine/campo';
export { fieldName } from './engine/campo';
export type { FormDraft } from './engine/DraftLink';
export {
  among,
  atMost,
  fieldValidation,
  ifChanged,
  REQUIRED,
  type Rule,
  unlessOnFile,
} from './engine/rules';
export type { Renewable } from './engine/useSubmission';
export { createValidationSchema } from './engine/validation';
export { ContentContainer, Label, LabelError } from './Label';

export interface FormProps<Campos extends readonly Campo[]> extends FormFrameProps {
  campos?: Campos;
  /** Called with values that pass every rule, and awaited. What it throws is reported and told. */
  onSubmit?(values: ValuesOf<Campos>): unknown;
  /**
   * What the form starts with, as it is known today: what the member lets stand follows it. Later
   * changes of the screen's own go through the handle.
   */
  initialState?: StartOf<NoInfer<Campos>>;
  /**
   * Fields that say one thing, such as an account: once one of them is changed, none follows. So it is
   * with those of a row, and with a choice and what it `clears`.
   */
  together?: readonly (keyof StartOf<NoInfer<Campos>> & string)[];
  /**
   * What `initialState` comes from, where all of it goes back. If that is outdated at the press, it is
   * asked for anew before anything is sent: old answers would undo what another phone has saved.
   */
  load?: Renewable;
  aditionalFields?: Values;
  /** Rules by name that take the place of the fields' own. */
  additionalValidation?: Record<string, Rule>;
  /** Hears the values at first and after every change. */
  onChange?(values: Partial<ValuesOf<Campos>>): void;
  /**
   * The fields are entries of this draft: `draft={draft}`, or `draft={partOf(draft, 'contato')}`.
   * They show what it holds, whichever screen has changed it; `initialState` fills what it lacks.
   * Once submitted, it has them all.
   */
  draft?: FormDraft<StartOf<NoInfer<Campos>> | undefined, Partial<ValuesOf<Campos>>>;
  submitButton?: SubmitButtonProps;
  submitButtonDisabledOnFormInvalid?: boolean;
  header?: ReactNode;
  /** Between the fields and the button. */
  children?: ReactNode;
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
  /** What was submitted last is saved: from now on that is what the form begins with. */
  saved: () => void;
  getValue: () => Values;
  /** As the button does: tells in a toast what hinders it. */
  submit: () => Promise<void>;
  submitForm: () => Promise<unknown>;
}

/** A button that does nothing would leave the member waiting. */
const NOT_TAKEN = 'Ainda não é possível salvar estas informações pelo aplicativo.';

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
  together,
  load,
  aditionalFields,
  additionalValidation,
  onChange,
  draft,
  submitButton,
  submitButtonDisabledOnFormInvalid,
  header,
  children,
  contentContainerStyle,
  useZeloraStyle = false,
  ref,
  ...frame
}: FormProps<Campos>) {
  const inputs = leaves(campos ?? []);
  const names = inputs.map(({ campo }) => fieldName(campo)).join();
  const wholes = wholesOf(campos ?? [], together);
  const dialogEntries = use(Entries);
  const entries = draft ? undefined : dialogEntries;
  const start = { ...initialState, ...aditionalFields };
  const [form] = useState(() => {
    const store = createFormStore(start);
    // What was entered before is not on file.
    store.follow(ownValues(inputs, draft?.data));
    const entered = entries?.of(names) as Values | undefined;
    if (entered) store.setValues({ ...start, ...entered });
    return store;
  });
  const leave = useEffectEvent(() => {
    const { values, initialValues } = form.get();
    entries?.leave(names, changesOf(values, initialValues, wholes));
  });
  useEffect(() => {
    entries?.forget(names);
    return () => leave();
  }, [entries, names]);

  const letStand = useRef<Values>({});
  const begun = useRef(start);
  useEffect(() => {
    // A draft has its own link to what the form begins with.
    if (draft || isEqual(start, begun.current)) return;
    begun.current = start;
    form.renew(start, wholes);
  });
  const { drawn, scroll, submit, submitForm } = useSubmission(form, inputs, load, (values) => {
    const standing = { values, start, letStand: letStand.current };
    if (draft) letStand.current = complete(draft as FormDraft, inputs, standing);
    if (onSubmit) return onSubmit(values as ValuesOf<Campos>);
    if (submitButton) say('info', NOT_TAKEN);
  });

  useEffect(() => {
    form.setSchema(createValidationSchema(campos ?? [], additionalValidation));
  }, [form, campos, additionalValidation]);

  useImperativeHandle(ref, () => ({
    changeFormValue: form.replaceValue,
    setValues: form.setValues,
    cleanForm: (next) => form.reset(next?.values),
    saved: form.saved,
    getValue: () => form.get().values,
    submit,
    submitForm,
  }));

  return (
    <FormContext value={{ form, drawn, submit, inputs }}>
      <CareLook value={useZeloraStyle}>
        <FormFrame {...frame} fillsHeight={useZeloraStyle} scrollRef={scroll}>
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
          {draft && (
            <DraftLink
              draft={draft as FormDraft}
              letStand={letStand}
              start={start}
              wholes={wholes}
            />
          )}
        </FormFrame>
      </CareLook>
    </FormContext>
  );
}

/** Apart from the form, which would otherwise be drawn again with every letter. */
function ChangeListener({ onChange }: { onChange: (values: Values) => void }) {
  const values = useFormState(useForm().form, (state) => state.values);
  const tell = useEffectEvent(onChange);
  useEffect(() => tell(values), [values]);
  return null;
}
