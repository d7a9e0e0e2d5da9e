import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { padding } from '@/ui/theme';

interface ReconnectProps {
  onPressReconnect: () => void;
  style?: StyleProp<ViewStyle>;
}

export const Reconnect = ({ onPressReconnect, style }: ReconnectProps) => (
  <Button
    label="Reiniciar conversa"
    onPress={onPressReconnect}
    style={[styles.button, style]}
    type="green"
  />
);

const styles = StyleSheet.create({ button: { marginVertical: padding.padding * 5 } });
