import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '../images';
import { space } from '../theme';
import { StateMessage } from './StateMessage';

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
    <View style={[styles.container, { marginBottom: bottom + space.m }]}>
      <StateMessage
        picture={images.stateEmpty}
        text={text}
        title={title || 'Nenhuma informação encontrada'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: space.xl,
    paddingVertical: space.m,
  },
});
