import { Image, StyleSheet } from 'react-native';
import { images } from '../images';

export function SuccessState() {
  return <Image accessible={false} source={images.stateSuccess} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
