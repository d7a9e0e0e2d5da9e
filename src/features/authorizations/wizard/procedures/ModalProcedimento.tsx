/*
 * Takes a procedure code in a bottom sheet, looks it up and hands the procedure over once it is
 * confirmed. What is typed goes from the form to the lookup hook, and its state decides what
 * stands beneath the field: a refusal, the procedure with its button, a spinner or a picture of
 * where the code is found. A choice leaves through `choose`, a plain closing through `close`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DIGITS } from '@/core/config';
import { isLasting } from '@/core/http';
import { Form } from '@/forms/Form';
import { useChoiceModal } from '@/forms/inputs/useChoiceModal';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Loading } from '@/ui/kit/Loading';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Refusal } from '@/ui/kit/Refusal';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Found } from '../Found';
import type { Procedimento } from '../record';
import { useCodeLookup } from './useCodeLookup';

interface ModalProcedimentoProps {
  visible: boolean;
  /** The line that is being corrected. */
  item?: Procedimento;
  onHide: () => void;
  /** Called once the sheet has gone. */
  onConfirm: (procedimento: Procedimento) => void;
}

/** Finds a procedure by its code. */
export function ModalProcedimento({ visible, item, onHide, onConfirm }: ModalProcedimentoProps) {
  const { modal, close, choose } = useChoiceModal({
    visible,
    onClose: onHide,
    onChange: onConfirm,
  });
  const { lookup, isUntouched, type, leave } = useCodeLookup(visible);
  const { error } = lookup;
  // Until something is typed, the line under correction stands in as the result, so its
  // description or its reading error shows at once. After that only the lookup counts, even if the
  // field is emptied again, since an empty code is not an absent one.
  const found = isUntouched ? item : lookup.data;
  // A failed request comes first. Without one, the procedure itself may carry an `erro`.
  const message = error ? error.message || 'Erro ao pesquisar o procedimento' : found?.erro;

  // The order matters: a message is tested before the code, so a procedure that has both can't be
  // confirmed. Trying again is offered for a failed request that isn't lasting, not for an `erro`
  // inside an answer.
  function answer() {
    if (message)
      return (
        <>
          <Refusal text={message}>
            <HelperMessage margin={false} text={message} />
          </Refusal>
          {error && !isLasting(error) && (
            <Button label="Tentar novamente" onPress={lookup.reload} type="lightGreen" />
          )}
        </>
      );
    if (found?.codigo)
      return (
        <>
          <Found detail={found.descricao} title={String(found.codigo)} />
          <Button label="Confirmar" onPress={() => choose(found)} type="green" />
        </>
      );
    // Neither message nor code: a request is running or nothing was looked up yet, as with five
    // digits in a field that still has the focus.
    return lookup.isLoading ? <Loading size="large" style={styles.waiting} /> : <WhereToLook />;
  }

  return (
    <ModalBottom
      header={{
        label: 'Digite o código do procedimento ou item assistencial',
        multiline: true,
        close,
      }}
      modal={{ ...modal, dismissible: false }}
    >
      <Form
        campos={[
          {
            type: 'number',
            field: { name: 'codigoProcedimento', required: true },
            onChange: type,
            props: {
              label: 'Código',
              placeholder: 'Campo 25 da guia Corvia',
              mask: DIGITS,
              maxLength: 15,
              startsAnew: true,
              returnKeyType: 'done',
              onBlur: leave,
            },
          },
        ]}
        initialState={{ codigoProcedimento: String(item?.codigo ?? '') }}
      />
      <View style={styles.answer}>{answer()}</View>
    </ModalBottom>
  );
}

const WhereToLook = () => (
  <>
    <Image accessible={false} resizeMode="contain" source={images.guia} style={styles.guide} />
    <Text look="caption" style={styles.hint}>
      O código dos procedimentos está no campo "25" na sua guia, como demonstrado acima
    </Text>
  </>
);

/**
 * Also sets the least height of the answer area, 170 + 56 = 226.
 */
const GUIDE = 170;

const styles = StyleSheet.create({
  // As tall in every state as with the picture, so that the field stays under the finger.
  answer: { gap: space.m, minHeight: GUIDE + 56 },
  waiting: { flexGrow: 1 },
  guide: { height: GUIDE, width: '100%' },
  hint: { textAlign: 'center' },
});
