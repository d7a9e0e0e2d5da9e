import isEqual from 'fast-deep-equal';
import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconProps } from '@/ui/icons/Icon';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { FixedBottom, ScrolledButton } from '@/ui/kit/FixedBottom';
import { colors, space } from '@/ui/theme';
import { CareLook } from '../Label';
import { useForm } from './context';
import { type FormState, useFormState } from './formState';

export interface SubmitButtonProps extends Omit<Partial<ButtonProps>, 'onPress'> {
  /** Of the area around the button. */
  style?: StyleProp<ViewStyle>;
}

interface SubmitAreaProps {
  button: SubmitButtonProps;
  /** Grey until something has changed and every rule passes. */
  waitsForValidForm?: boolean;
}

const isUnready = ({ values, initialValues, errors }: FormState) =>
  Object.keys(errors).length > 0 || isEqual(values, initialValues);

export function SubmitArea({ button, waitsForValidForm = false }: SubmitAreaProps) {
  const { form, submit } = useForm();
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const isWaiting = useFormState(form, (state) => waitsForValidForm && isUnready(state));
  const hasCareLook = use(CareLook);
  const { bottom } = useSafeAreaInsets();

  const { style, icons, type = 'green', loading, disabled = isWaiting, ...rest } = button;
  const iconLook = (icon?: IconProps) =>
    icon && disabled ? { ...icon, color: colors.blackLight } : icon;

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
  if (!hasCareLook)
    return <ScrolledButton style={[styles.area, style]}>{submitButton}</ScrolledButton>;
  return (
    <View style={[styles.area, styles.atBottom, style]}>
      {/* Toasts stand above it. The page around it keeps clear of the phone's lower edge. */}
      <FixedBottom style={{ marginBottom: -bottom, paddingBottom: bottom }}>
        {submitButton}
      </FixedBottom>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: space.s },
  atBottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
