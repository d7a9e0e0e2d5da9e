import { Image, StyleSheet } from 'react-native';
import type { Provider } from '@/platform/socialSignIn';
import { images } from '@/ui/images';

/** The logo of a provider whose accounts can sign in. */
export const SocialIcon = ({ type }: { type: Provider }) => (
  <Image accessible={false} resizeMode="contain" source={images[type]} style={styles.logo} />
);

const styles = StyleSheet.create({ logo: { height: 20, width: 20 } });
