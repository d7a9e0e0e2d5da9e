import { Text, type TextProps } from '../Text';
import { useLiveRegion } from '../useLiveRegion';

interface AlertTextProps extends Omit<TextProps, 'children'> {
  text: string;
}

/** Says what went wrong in a place that the member may not be looking at, aloud too. */
export const AlertText = ({ text, ...props }: AlertTextProps) => (
  <Text accessibilityRole="alert" {...useLiveRegion(text)} {...props}>
    {text}
  </Text>
);
