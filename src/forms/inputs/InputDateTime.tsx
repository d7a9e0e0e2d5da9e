import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  type Dia,
  formatDate,
  instantOf,
  textToLowerFormatter,
  toDia,
  validDate,
} from '@/core/format';
import { useToday } from '@/core/hooks';
import { appEvents } from '@/platform/appEvents';
import { Icon } from '@/ui/icons/Icon';
import { WheelPicker } from '@/ui/kit/WheelPicker';
import { MONTHS, numbers, WheelSheet } from '@/ui/kit/WheelSheet';
import { colors } from '@/ui/theme';
import { LabelError } from '../Label';
import { ChoiceField } from './ChoiceField';

export interface InputDateTimeProps {
  value?: Dia | '';
  onChange?(day: Dia): void;
  /** The sheet was closed without a choice. */
  onClose?: () => void;
  /** The wheels to show. A part without one stays as it is. */
  day?: boolean;
  month?: boolean;
  year?: boolean;
  /** Only the years of both count, and the one of `value` besides. */
  minDate?: Dia;
  maxDate?: Dia;
  /** False: today is taken in place of a day to come, and the field says so. */
  futureDate?: boolean;
  /** Of the shown text; MMMM is the month's name. */
  format?: string;
  /** Begins the shown text with a capital. */
  captalizeText?: boolean;
  placeholder?: string;
  label?: string;
  /** Names it to screen readers where it has no caption. */
  accessibilityLabel?: string;
  labelHighlight?: boolean;
  error?: string | boolean;
  disabled?: boolean;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The layouts of a date by their codes in questionnaires. */
export const DateFormat = {
  DIA_MES: { format: 'DD/MM', year: false },
  DIA_MES_ANO: { format: 'DD/MM/YYYY' },
  MES_ANO: { format: 'MM/YYYY', day: false },
} satisfies Record<string, InputDateTimeProps>;

/** A day as three wheels. */
interface Wheels {
  date: number;
  month: number;
  year: number;
}

interface TurnedWheels extends Wheels {
  /** Where the wheel of days was turned to. A shorter month on the way takes nothing from it. */
  wanted: number;
}

/** A day chosen with wheels. */
export function InputDateTime({
  value,
  onChange,
  onClose,
  day = true,
  month = true,
  year = true,
  minDate,
  maxDate,
  futureDate = true,
  format = 'DD/MM/YYYY',
  captalizeText = false,
  right,
  style,
  ...field
}: InputDateTimeProps) {
  const [isOpen, setOpen] = useState(false);
  const [turned, setTurned] = useState<TurnedWheels>();
  /** The day that was taken in place of one to come. */
  const [instead, setInstead] = useState<Dia>();
  const today = useToday();

  const given = value ? validDate(instantOf(value)) : undefined;
  const chosen = given && wheelsOf(given);
  const wheels = (isOpen || !chosen) && turned ? turned : (chosen ?? wheelsOf(instantOf(today)));
  const valid = withinMonth(wheels);

  // The wheels first stand where they were turned to, and then move to a day that exists.
  useEffect(() => {
    if (isOpen && wheels.date !== valid.date) setTurned((now) => now && withinMonth(now));
  });

  function toggle(open: boolean) {
    appEvents.hideKeyboard();
    if (open && chosen) setTurned(undefined);
    if (open) setInstead(undefined);
    setOpen(open);
  }

  /** Only now: on the way from wheel to wheel, a day to come may lie before one that has passed. */
  function select() {
    toggle(false);
    const selected = toDia(dateOf(valid));
    const isToCome = !futureDate && selected > today;
    if (isToCome) setInstead(today);
    onChange?.(isToCome ? today : selected);
  }

  /** Two wheels may come to rest at once. */
  const turn = (part: keyof Wheels) => (next: number) =>
    setTurned((before = wheels) => turnedTo(before, part, next));
  const text = chosen ? formatDate(dateOf(valid), format) : '';

  return (
    <>
      <ChoiceField
        {...field}
        containerStyle={style}
        focus={isOpen}
        onPress={() => toggle(true)}
        right={right ?? <InputIcon />}
        style={field.disabled && { backgroundColor: colors.lightGray3 }}
        text={captalizeText ? textToLowerFormatter(text) : text}
      />
      {value && value === instead && <LabelError error={NOT_TO_COME} />}
      <InputDateTimePicker
        day={day}
        label={field.label}
        maxDate={maxDate}
        minDate={minDate}
        month={month}
        onChange={turn}
        onClose={() => {
          toggle(false);
          onClose?.();
        }}
        onSelect={select}
        selected={wheels}
        show={isOpen}
        stored={chosen?.year}
        year={year}
      />
    </>
  );
}

interface InputDateTimePickerProps
  extends Pick<InputDateTimeProps, 'label' | 'day' | 'month' | 'year' | 'minDate' | 'maxDate'> {
  show: boolean;
  selected: Wheels;
  /** The year that the wheel offers besides: an old record must be able to stay as it is. */
  stored?: number;
  /** Gives what hears the turns of one wheel. */
  onChange: (part: keyof Wheels) => (next: number) => void;
  onSelect: () => void;
  onClose: () => void;
}

const DAYS = numbers(1, 31);
const FIRST_YEAR = 1900;

/** The sheet of a date field. */
export function InputDateTimePicker({
  show,
  label,
  selected,
  stored,
  day,
  month,
  year,
  minDate,
  maxDate,
  onChange,
  onSelect,
  onClose,
}: InputDateTimePickerProps) {
  const thisYear = instantOf(useToday()).getFullYear();
  const yearOf = (limit?: Dia) => limit && instantOf(limit).getFullYear();
  const first = yearOf(minDate) ?? FIRST_YEAR;
  const last = yearOf(maxDate) ?? thisYear;
  const years = numbers(Math.min(first, stored ?? first), Math.max(last, stored ?? last));
  return (
    <WheelSheet isVisible={show} name={label || 'Data'} onCancel={onClose} onSelect={onSelect}>
      {day && (
        <WheelPicker
          accessibilityLabel="Dia"
          data={DAYS}
          onChange={onChange('date')}
          value={selected.date}
        />
      )}
      {month && (
        <WheelPicker
          accessibilityLabel="Mês"
          data={MONTHS}
          onChange={onChange('month')}
          style={{ flex: 2 }}
          value={selected.month}
        />
      )}
      {year && (
        <WheelPicker
          accessibilityLabel="Ano"
          data={years}
          onChange={onChange('year')}
          value={selected.year}
        />
      )}
    </WheelSheet>
  );
}

export const InputIcon = () => <Icon color={colors.mediumGray2} name="calendar" size={18} />;

const NOT_TO_COME = 'Data não pode ser futura. Ficou a de hoje.';

const dateOf = ({ year, month, date }: Wheels) => new Date(year, month, date);

const wheelsOf = (day: Date): TurnedWheels => ({
  date: day.getDate(),
  month: day.getMonth(),
  year: day.getFullYear(),
  wanted: day.getDate(),
});

function turnedTo(before: TurnedWheels, part: keyof Wheels, next: number): TurnedWheels {
  const wheels = { ...before, date: before.wanted, [part]: next };
  return part === 'date' ? { ...wheels, wanted: next } : withinMonth(wheels);
}

/** The 31st of a shorter month is its last day. */
function withinMonth<Turned extends Wheels>(wheels: Turned): Turned {
  const last = new Date(wheels.year, wheels.month + 1, 0).getDate();
  return { ...wheels, date: Math.min(wheels.date, last) };
}
