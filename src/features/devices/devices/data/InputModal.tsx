/*
 * Asks for age, height, gender and sportsmanship in a modal, stores the answers and passes them to
 * a connected scale. tellScale takes no arguments and reads the user from the store, so the values
 * go there first. A success closes the modal; a refusal is shown inside the form, and what was
 * dispatched stays. With no scale near tellScale succeeds too, and the modal closes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Form } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Refusal } from '@/ui/kit/Refusal';
import { space } from '@/ui/theme';
import { GenderEnum, PeopleTypeWeightBalanceEnum } from '../../device-layer';
import { setDataUserDevice, userDeviceInUse } from '../../device-layer/slice';
import { tellScale } from '../balanca';

/**
 * Both bounds are allowed, and an empty value passes because that is left to "required". For 1 to
 * 130, "130" passes while "131" gives the message, and so does "abc", as NaN fails both
 * comparisons.
 */
const between = (least: number, most: number, message: string) => (value?: string) =>
  !value || (Number(value) >= least && Number(value) <= most) ? undefined : message;

/**
 * The field names are the keys of initialState and of the values in onSubmit, so a renamed one has
 * to change in all three places.
 */
const CAMPOS = [
  {
    type: 'number',
    field: { name: 'age', required: true, validation: between(1, 130, 'Idade inválida') },
    props: { label: 'Idade:', maxLength: 3, startsAnew: true },
  },
  {
    type: 'number',
    field: { name: 'height', required: true, validation: between(10, 300, 'Altura inválida') },
    props: { label: 'Altura(cm):', maxLength: 3, startsAnew: true },
  },
  { type: 'checkbox', field: 'sportMan', props: { label: 'Esportista' } },
  {
    type: 'select',
    field: { name: 'gender', required: true },
    props: {
      label: 'Genêro:',
      options: [
        { label: 'Masculino', value: GenderEnum.masculino },
        { label: 'Feminino', value: GenderEnum.feminino },
      ],
    },
  },
] as const;

interface InputModalProps {
  isVisibleModal: boolean;
  /**
   * Runs on a press outside, on "Fechar" and after tellScale has succeeded.
   */
  onClose: () => void;
}

/** Asks whom the scale weighs: it reckons fat, water and muscles from that. */
export const InputModal = ({ isVisibleModal, onClose }: InputModalProps) => (
  <ModalBottom
    header={{ label: 'Dados para Medição' }}
    modal={{ isVisible: isVisibleModal, mayLeave: true, onBackdropPress: onClose }}
  >
    <Dados onClose={onClose} />
  </ModalBottom>
);

/** They are kept before the scale is told, which hears them anew when it connects. */
function Dados({ onClose }: Pick<InputModalProps, 'onClose'>) {
  // The form shows these two as one checkbox: ticked is SPORTSMAN, unticked is NORMAL.
  const { NORMAL, SPORTSMAN } = PeopleTypeWeightBalanceEnum;
  const dispatch = useAppDispatch();
  const cpf = useUsuario()?.cpf ?? '';
  // Until firstValues is set the form starts without the stored values, and there is no "Fechar"
  // button.
  const { age, height, gender, peopleType, firstValues } = useAppSelector(userDeviceInUse);
  const [refusal, setRefusal] = useState('');
  const [tell, isBusy] = usePress(tellScale, {
    done: onClose,
    failed({ message }) {
      setRefusal(message);
      return true;
    },
  });

  return (
    <>
      <Form
        campos={CAMPOS}
        initialState={
          firstValues
            ? {
                age: String(age),
                height: String(height),
                gender,
                sportMan: peopleType === SPORTSMAN,
              }
            : undefined
        }
        onSubmit={(values) => {
          // Takes away the message of an earlier try before the next one starts.
          setRefusal('');
          // Has to come before tell(), or tellScale would read the former values. It must set
          // firstValues as well: without that tellScale reports success and sends nothing.
          dispatch(
            setDataUserDevice({
              cpf,
              age: Number(values.age),
              height: Number(values.height),
              gender: values.gender,
              peopleType: values.sportMan ? SPORTSMAN : NORMAL,
              firstValues: true,
            }),
          );
          void tell();
        }}
        submitButton={{ type: 'green', label: 'Inserir dados', loading: isBusy }}
      >
        {refusal ? (
          <Refusal text={refusal}>
            <HelperMessage text={refusal} />
          </Refusal>
        ) : null}
      </Form>
      {firstValues && <Button label="Fechar" onPress={onClose} style={styles.close} type="red" />}
    </>
  );
}

const styles = StyleSheet.create({
  close: { marginTop: space.s },
});
