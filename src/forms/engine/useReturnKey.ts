import type { TextInputProps } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { fieldName, isTextCampo } from './campo';
import { useForm } from './context';

/**
 * Lets the return key lead from one text field to the next. Where a screen labels it "go" or
 * "send", it submits.
 */
export function useReturnKey(name: string, label: TextInputProps['returnKeyType']) {
  const { inputs, drawn, submit } = useForm();

  const position = inputs.findIndex(({ campo }) => fieldName(campo) === name);
  const after = inputs.slice(position + 1).map(({ campo }) => campo);
  // Up to the first field that is filled in another way: nobody should pass it unawares.
  const end = after.findIndex((campo) => !isTextCampo(campo));
  const next = after
    .slice(0, end < 0 ? undefined : end)
    .filter((campo) => isTextCampo(campo) && !campo.props?.disabled);

  function onSubmitEditing() {
    const input = next.map((campo) => drawn.texts.get(fieldName(campo))).find(Boolean);
    if (label === 'go' || label === 'send') void submit();
    else if (input) input.focus();
    else appEvents.hideKeyboard();
  }

  return {
    returnKeyType: label ?? (next.length > 0 ? 'next' : 'done'),
    // The keyboard stays up between two fields.
    submitBehavior: 'submit',
    onSubmitEditing,
  } satisfies TextInputProps;
}
