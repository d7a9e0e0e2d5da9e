import { TextInput, type TextInputProps } from '../TextInput';

/** A time of day, kept as its four digits. */
export const HourInput = (props: TextInputProps) => <TextInput {...props} type="hour" />;
