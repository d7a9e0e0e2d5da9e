import { NewHeader, type NewHeaderProps } from './NewHeader';
import { useGoBack } from './useGoBack';

export { HEADER_HEIGHT_MAX } from './NewHeader';

/** The collapsing header of a screen, whose back button goes back unless told otherwise. */
export function ContentHeader({ onBackPress, ...rest }: NewHeaderProps) {
  const goBack = useGoBack();
  return <NewHeader {...rest} onBackPress={onBackPress ?? goBack} />;
}
