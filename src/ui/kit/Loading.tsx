import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { colors } from '../theme';

export function Loading(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      accessibilityLabel="Carregando"
      color={colors.darkPurple}
      size="small"
      {...props}
    />
  );
}
