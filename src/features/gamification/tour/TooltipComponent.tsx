import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { Link } from '@/ui/kit/Link';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { postEmblemaExplorativo } from '../services';
import { removeItemSeen, setIsTourCanceled, setItemsSeen, setTourCompleted } from './slice';
import { LAST_STEP, type TourStep } from './steps';
import { useTourGuide } from './useTourGuide';

interface TooltipProps {
  step: TourStep;
  close: () => void;
}

/** Says what a step is about, and leads on, back or out. */
export function TooltipComponent({ step, close }: TooltipProps) {
  const dispatch = useAppDispatch();
  const { currentStepNumber } = useTourGuide();
  const live = useLiveRegion(step.text);
  const isLast = step.number === LAST_STEP.number;

  /** The next step comes after a pause: another press until then is meant for this one. */
  const once = (move: () => void) => () => {
    if (step.number === currentStepNumber) move();
  };

  function cancel() {
    dispatch(setIsTourCanceled(true));
    close();
  }

  function finish() {
    dispatch(setTourCompleted());
    dispatch(setItemsSeen(step.name));
    close();
    void postEmblemaExplorativo();
  }

  return (
    <>
      <Link
        config={{ color: colors.card.beneficiario.primary, size: 13 }}
        label="Fechar tutorial"
        onPress={cancel}
        style={styles.close}
      />
      <View {...live} style={styles.text}>
        <Text look="note" style={flex}>
          {step.text}
        </Text>
        {step.icon}
      </View>
      <View style={styles.buttons}>
        {step.number > 0 ? (
          <StepButton label="Voltar" onPress={once(() => dispatch(removeItemSeen()))} />
        ) : (
          <View />
        )}
        {isLast ? (
          <StepButton label="Finalizar" onPress={once(finish)} strong />
        ) : (
          <StepButton label="Próximo" onPress={once(() => dispatch(setItemsSeen(step.name)))} />
        )}
      </View>
    </>
  );
}

interface StepButtonProps {
  label: string;
  onPress: () => void;
  strong?: boolean;
}

const StepButton = ({ label, onPress, strong }: StepButtonProps) => (
  <Touchable hitSlop={6} onPress={onPress} style={styles.button}>
    <Text color={colors.zelora.emerald} look="note" weight={strong ? 'semibold' : undefined}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: 15 },
  text: { ...row, gap: 10 },
  /** Their labels stand under the text's edges. */
  buttons: {
    ...row,
    justifyContent: 'space-between',
    marginBottom: -space.s,
    marginHorizontal: -space.m,
    marginTop: 15,
  },
  button: { paddingHorizontal: space.m, paddingVertical: space.s },
});
