import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '../images';
import { Text } from '../Text';
import { padding } from '../theme';

export interface EmptyStateProps {
  title?: string;
  text?: string;
}

/** Fills a screen or list that has nothing to show. */
export function EmptyState({
  title,
  text = 'Não encontramos nenhuma informação cadastrada',
}: EmptyStateProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.container, { marginBottom: bottom + padding.padding }]}>
      <Image accessible={false} source={images.stateEmpty} style={styles.picture} />
      <Text size={18} style={styles.title} weight="semibold">
        {title || 'Nenhuma informação encontrada'}
      </Text>
      <Text size={14} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: padding.padding * 2,
    paddingVertical: padding.padding,
  },
  picture: { marginBottom: padding.padding },
  title: { marginBottom: padding.padding, textAlign: 'center' },
  text: { opacity: 0.75, textAlign: 'center' },
});
