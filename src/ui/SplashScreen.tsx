import { StyleSheet, View } from 'react-native';
import { colors } from './theme';

/** Continues the phone's own boot splash until the first screen is there. */
export const SplashScreen = () => <View style={styles.green} />;

const styles = StyleSheet.create({ green: { backgroundColor: colors.green, flex: 1 } });
