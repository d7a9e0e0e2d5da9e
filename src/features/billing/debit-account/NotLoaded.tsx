import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Refusal } from '@/ui/kit/Refusal';
import { space } from '@/ui/theme';

interface Props {
  text: string;
  onRetry: () => void;
  isRetrying?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A failed load on a screen that stays in use, with all that was typed into it. */
export const NotLoaded = ({ text, onRetry, isRetrying, style }: Props) => (
  <View style={[styles.notice, style]}>
    <Refusal text={text}>
      <HelperMessage margin={false} text={text} />
    </Refusal>
    <Button label="Tentar novamente" loading={isRetrying} onPress={onRetry} type="lightGreen" />
  </View>
);

const styles = StyleSheet.create({ notice: { gap: space.s } });
