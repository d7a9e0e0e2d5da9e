import { Icon, type IconProps } from '../icons/Icon';
import { colors } from '../theme';

/** Marks, for the `right` of an input, that there is something to choose from. */
export const ArrowDown = (props: Partial<IconProps>) => (
  <Icon color={colors.green} name="arrow-down" size={8} {...props} />
);
