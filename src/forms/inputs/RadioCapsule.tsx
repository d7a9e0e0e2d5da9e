/*
 * Two looks for the same choice of one option among a few: rounded pills with an optional first
 * choice, and bordered boxes in two columns with a circle in each. Both keep the choice through
 * useOwnValue and leave presses, comparison and accessibility to RadioGroup. A press travels from
 * RadioGroup's onChange into choose, which stores the option's value and passes it to the caller;
 * the stored choice comes back as the group's value and sets the styles.
 */
import { StyleSheet, View } from 'react-native';
import { SmallTextStyleGuide, TitleCardListStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Label } from '../Label';
import type { OptionsProps } from './options';
import { RadioCircle, RadioGroup } from './RadioGroup';
import { useOwnValue } from './useOwnValue';

/**
 * The starting option counts only when value is missing at the first render. It is not reported
 * through onChange, so a caller that needs it must know it already.
 */
export interface RadioCapsuleProps<Value> extends OptionsProps<Value> {
  /** What is chosen at first. */
  initial?: Value;
}

/** One of a few short options, as pills. */
export function RadioCapsule<Value>({
  initial,
  value,
  onChange,
  ...group
}: RadioCapsuleProps<Value>) {
  // A later change of value replaces the choice, even when it becomes undefined: the pills then
  // show nothing chosen and do not go back to initial.
  const [chosen, choose] = useOwnValue(value, initial, onChange);
  return (
    <View>
      {group.label ? <Text style={styles.title}>{group.label}</Text> : null}
      <RadioGroup
        {...group}
        itemStyle={(isChosen) => [
          styles.pill,
          isChosen && styles.chosenPill,
          Boolean(group.error) && styles.wrong,
        ]}
        onChange={choose}
        style={styles.list}
        value={chosen}
      >
        {({ label }, isChosen) => (
          <Text style={textStyle(isChosen, Boolean(group.error))}>{label}</Text>
        )}
      </RadioGroup>
    </View>
  );
}

/**
 * Leaves out initial, so no box is chosen until value names one or the member presses one.
 */
export type RadioCapsuleCustomProps<Value> = Omit<RadioCapsuleProps<Value>, 'initial'>;

/** One of a few options, in two columns of boxes. */
export function RadioCapsuleCustom<Value>({
  value,
  onChange,
  ...group
}: RadioCapsuleCustomProps<Value>) {
  // The choice shows at once after a press, even where the caller passes no value back.
  const [chosen, choose] = useOwnValue(value, undefined, onChange);
  return (
    <View>
      <Label label={group.label} />
      <RadioGroup
        {...group}
        itemStyle={(isChosen) => [
          styles.box,
          isChosen && styles.chosenBox,
          Boolean(group.error) && styles.wrong,
        ]}
        onChange={choose}
        style={styles.columns}
        value={chosen}
      >
        {({ label }, isChosen) => (
          <>
            <RadioCircle isChosen={isChosen} ring={colors.darkGreen} />
            <Text style={textStyle(isChosen, Boolean(group.error))}>{label}</Text>
          </>
        )}
      </RadioGroup>
    </View>
  );
}

/**
 * The order matters, since later styles win and false entries are skipped: a chosen option in a
 * group with an error gets the red of wrongText, not the dark gray of chosenText.
 */
const textStyle = (isChosen: boolean, isWrong: boolean) => [
  styles.text,
  isChosen && styles.chosenText,
  isWrong && styles.wrongText,
];

/**
 * Two boxes of 48.5% take 97% of a line, and space-between leaves the other 3% as the gap between
 * the columns. A third box no longer fits and wraps, and an odd last one stands at the left.
 */
const styles = StyleSheet.create({
  title: { ...TitleCardListStyleGuide, marginBottom: space.s },
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
  },
  pill: {
    maxWidth: '100%',
    minHeight: 36,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.grayLight5,
    borderRadius: 99,
    paddingHorizontal: space.m,
    paddingVertical: 6,
  },
  chosenPill: { backgroundColor: colors.limeGreen, borderColor: colors.limeGreen },
  box: {
    ...row,
    width: '48.5%',
    minHeight: 42,
    borderWidth: 1,
    borderColor: colors.grayLight5,
    borderRadius: 8,
    paddingHorizontal: 10,
    paddingVertical: space.s,
  },
  chosenBox: { borderColor: colors.green },
  wrong: { borderColor: colors.red },
  text: { ...SmallTextStyleGuide, color: colors.grayLight, flexShrink: 1 },
  chosenText: { color: colors.darkGray },
  wrongText: { color: colors.red, opacity: 0.75 },
});
