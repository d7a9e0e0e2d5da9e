import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/ui/Text';
import { OFFICE_TIME } from '../appointments/agendamento';

/** Whose time it is: free times come without their zone. */
export const OfficeTime = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text look="caption" style={style}>
    No {OFFICE_TIME}
  </Text>
);
