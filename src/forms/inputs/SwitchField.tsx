/*
 * Fits SwitchBox to a form's value and onChange: only true shows as on, while false, an empty
 * string and undefined show as off.
 */
import { SwitchBox, type SwitchBoxProps } from '@/ui/kit/SwitchBox';

export interface SwitchFieldProps extends Omit<SwitchBoxProps, 'enabled' | 'setEnabled'> {
  value?: boolean | '';
  onChange?(isOn: boolean): void;
}

/** Something that is so or isn't. */
export const SwitchField = ({ label, valueText, value, onChange }: SwitchFieldProps) => (
  <SwitchBox
    enabled={value === true}
    label={label}
    setEnabled={(isOn) => onChange?.(isOn)}
    valueText={valueText}
  />
);
