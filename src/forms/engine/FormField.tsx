import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LabelError } from '../Label';
import { ControlRef, MessageId } from '../useErrorProps';
import { fieldName, type InputCampo } from './campo';
import { enter, useForm } from './context';
import { FieldInput } from './FieldInput';
import { useFormState } from './formState';
import { getIn } from './values';

interface FormFieldProps {
  campo: InputCampo;
  style?: StyleProp<ViewStyle>;
  /** Frames the input in red whatever its own state: something in its row is wrong. */
  parentError?: boolean;
}

/** One input with its message, drawn again only when its own part of the form changes. */
export function FormField({ campo, style, parentError = false }: FormFieldProps) {
  const { form, drawn } = useForm();
  const messageId = useId();
  const name = fieldName(campo);
  const controlRef = enter(drawn.controls, name);
  const value = useFormState(form, ({ values }) => getIn(values, name));
  const isTried = useFormState(
    form,
    ({ submitCount, touched }) => submitCount > 0 || touched.includes(name),
  );
  // What isn't shown yet is no reason to draw: the first letter anywhere checks the whole form.
  const failure = useFormState(form, ({ errors }) => isTried && getIn(errors, name));

  // What is on its way can't be changed any more: a correction would be lost with the form.
  const isStill = useFormState(form, ({ isSubmitting }) => isSubmitting && !campo.leadsAway);

  const message = typeof failure === 'string' ? failure : undefined;
  const hasOwnError = campo.type !== 'component' && campo.props?.error;
  const isMarked = parentError || (isTried && Boolean(failure || hasOwnError));

  return (
    <View
      collapsable={false}
      ref={enter(drawn.cells, name)}
      style={[styles.cell, style, isStill && styles.still]}
    >
      <MessageId value={messageId}>
        <ControlRef value={controlRef}>
          {campo.type === 'component' ? (
            campo.props
          ) : (
            <FieldInput campo={campo} error={message ?? isMarked} name={name} value={value ?? ''} />
          )}
        </ControlRef>
        {!SHOWS_ITS_ERROR.includes(campo.type) && <LabelError error={message} />}
      </MessageId>
    </View>
  );
}

const SHOWS_ITS_ERROR: InputCampo['type'][] = ['checkbox', 'strong-password'];

const styles = StyleSheet.create({
  cell: { marginBottom: 15 },
  still: { pointerEvents: 'none' },
});
