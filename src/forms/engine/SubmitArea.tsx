/*
 * Draws the submit button from the form's store and hands presses to the form's `submit`. Each
 * selector gives a boolean, so typing redraws this area only when one of them flips.
 */
import isEqual from 'fast-deep-equal';
import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconProps } from '@/ui/icons/Icon';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { ScrolledButton } from '@/ui/kit/FixedBottom';
import { colors, space } from '@/ui/theme';
import { CareLook } from '../Label';
import { fieldName } from './campo';
import { useForm } from './context';
import { type FormState, useFormState } from './formState';
import { getIn } from './values';

export interface SubmitButtonProps extends Omit<Partial<ButtonProps>, 'onPress'> {
  /** Of the area around the button. */
  style?: StyleProp<ViewStyle>;
}

interface SubmitAreaProps {
  button: SubmitButtonProps;
  /** Grey until something has changed and every rule passes. */
  waitsForValidForm?: boolean;
}

/**
 * Both halves are needed: a fresh form has no errors yet, as nothing was checked, but its values
 * still equal the initial ones. Typing a value and then restoring it makes the button wait again.
 */
const isUnready = ({ values, initialValues, errors }: FormState) =>
  Object.keys(errors).length > 0 || isEqual(values, initialValues);

export function SubmitArea({ button, waitsForValidForm = false }: SubmitAreaProps) {
  const { form, inputs, drawn, submit } = useForm();
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const isWaiting = useFormState(form, (state) => waitsForValidForm && isUnready(state));
  const hasCareLook = use(CareLook);

  const firstMarked = () => {
    const { errors, submitCount } = form.get();
    // Errors exist from the first change on, before fields show them, so no name is searched until
    // `submitCount` is at least 1.
    const names = submitCount > 0 ? inputs.map(({ campo }) => fieldName(campo)) : [];
    return drawn.cells.get(names.find((name) => getIn(errors, name)) ?? '');
  };

  // The default applies only while the caller leaves `disabled` undefined; an explicit `false`
  // keeps the button active even when the form is waiting.
  const { style, icons, type = 'green', loading, disabled = isWaiting, ...rest } = button;
  const iconLook = (icon?: IconProps) =>
    icon && disabled ? { ...icon, color: colors.blackLight } : icon;

  // `rest` comes first so that the props below win. A caller can add `loading`, but can't switch
  // it off during a submission.
  const submitButton = (
    <Button
      {...rest}
      disabled={disabled}
      icons={{ leftIcon: iconLook(icons?.leftIcon), rightIcon: iconLook(icons?.rightIcon) }}
      loading={isSubmitting || loading}
      onPress={submit}
      type={disabled ? 'gray' : type}
    />
  );
  return (
    <View style={[styles.area, hasCareLook && styles.atBottom, style]}>
      <ScrolledButton marked={firstMarked}>{submitButton}</ScrolledButton>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: space.s },
  atBottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
