import { HelperMessage, type HelperMessageProps } from '@/ui/kit/HelperMessage';
import { colors } from '@/ui/theme';

/** A notice on a request or an authorization. */
export const GuiaNotice = (props: HelperMessageProps) => (
  <HelperMessage color={colors.darkYellow} margin={false} {...props} />
);
