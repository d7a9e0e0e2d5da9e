/*
 * A field that opens a sheet with a wheel of options and reports one only when the member confirms
 * it. Turning the wheel changes just the local index in turned; confirming looks up the option at
 * that position and passes its value to onChange. The field's own text follows value, so the
 * caller has to store what it hears.
 */
import isEqual from 'fast-deep-equal';
import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { Icon } from '@/ui/icons/Icon';
import { WheelPicker } from '@/ui/kit/WheelPicker';
import { WheelSheet } from '@/ui/kit/WheelSheet';
import { colors } from '@/ui/theme';
import { ChoiceField } from './ChoiceField';
import type { OptionsProps } from './options';

export interface SelectProps<Value> extends OptionsProps<Value> {
  /** The sheet was closed without a choice. */
  onClose?: () => void;
  labelHighlight?: boolean;
  placeHolder?: string;
  /** Opens and closes the sheet from outside whenever it changes. */
  open?: boolean;
  disabled?: boolean;
  right?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * One element shared by all selects. It shows when right is undefined, while null leaves the place
 * empty.
 */
const CHEVRON = <Icon color={colors.mediumGray2} name="chevron-down" size={14} />;

/** One of a few options, on a wheel. */
export function Select<Value>({
  options = [],
  value,
  onChange,
  onClose,
  placeHolder,
  open = false,
  right = CHEVRON,
  wrapperStyle,
  ...field
}: SelectProps<Value>) {
  const [isOpen, setOpen] = useState(open);
  // The index last turned to and not yet confirmed; undefined means that the wheel follows value.
  const [turned, setTurned] = useState<number>();
  // Reacts to changes of the prop only: after the member closes the sheet, an open that stays true
  // does not open it again until it has been false.
  useEffect(() => setOpen(open), [open]);

  const name = field.accessibilityLabel ?? field.label;
  // Is -1 when no option matches, and the field then shows its placeholder.
  const chosen = options.findIndex((option) => isEqual(option.value, value));
  // The wheel needs a valid index. With three options, a turned of 4 left from a longer list is
  // ignored, and a chosen of -1 becomes 0.
  const position = turned !== undefined && turned < options.length ? turned : Math.max(0, chosen);

  function close() {
    setOpen(false);
    // With a choice made, the next opening starts at it again; without one, the wheel stays where
    // it was left.
    if (chosen >= 0) setTurned(undefined);
  }

  return (
    <>
      <ChoiceField
        {...field}
        containerStyle={wrapperStyle}
        focus={isOpen}
        onPress={() => {
          appEvents.hideKeyboard();
          setOpen(true);
        }}
        placeholder={placeHolder}
        right={right}
        text={options[chosen]?.label.trim() ?? ''}
      />
      <WheelSheet
        isVisible={isOpen}
        name={name || 'Opções'}
        onCancel={() => {
          appEvents.hideKeyboard();
          close();
          onClose?.();
        }}
        onSelect={() => {
          // Confirming without turning takes the option shown, the first one if none was chosen.
          // With no options there is nothing to report, and the sheet just closes.
          const option = options[position];
          if (option) onChange?.(option.value);
          setOpen(false);
          setTurned(undefined);
        }}
      >
        {options.length > 0 && (
          <WheelPicker
            accessibilityLabel={name}
            data={options.map(({ label }, index) => ({ label: label.trim(), value: index }))}
            onChange={setTurned}
            value={position}
          />
        )}
      </WheelSheet>
    </>
  );
}
