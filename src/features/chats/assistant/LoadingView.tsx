import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loading } from '@/ui/kit/Loading';
import { colors, flex, space } from '@/ui/theme';

export const LoadingView = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.view, style]}>
    <Loading color={colors.gray} />
  </View>
);

const styles = StyleSheet.create({
  view: { ...flex, alignItems: 'center', justifyContent: 'center', marginVertical: space.m },
});
