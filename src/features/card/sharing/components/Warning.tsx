import { HelperMessage, type HelperMessageProps } from '@/ui/kit/HelperMessage';
import { colors } from '@/ui/theme';

export const Warning = (props: HelperMessageProps) => (
  <HelperMessage
    color={colors.toast.warning.text}
    customBackgroundColor={colors.toast.warning.bg}
    margin={false}
    {...props}
  />
);
