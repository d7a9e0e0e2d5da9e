import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { colors, space } from '@/ui/theme';

/** The one button of a page of the record, under its body. */
export function ResFooter(button: Omit<ButtonProps, 'type'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: space.m + bottom }]}>
      <Button {...button} type="green" />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    backgroundColor: colors.white,
    borderTopColor: colors.menuBorderGray,
    borderTopWidth: 1,
    padding: space.m,
  },
});
