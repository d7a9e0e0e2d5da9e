import { Image, StyleSheet } from 'react-native';
import { images } from '@/ui/images';
import { Content } from '@/ui/kit/Content';

export const EmConstrucao = () => (
  <Content contentContainerStyle={styles.page} fixedBar title="EM CONSTRUÇÃO">
    <Image accessible={false} source={images.dadosNaoEncontrados} />
  </Content>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
