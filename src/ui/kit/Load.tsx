import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { ErrorState, type ErrorStateProps } from './ErrorState';
import { Link } from './Link';
import { NotUpdated } from './ListStates';
import { Loading } from './Loading';

export interface LoadProps<T> {
  /** What `useLoad` gives. */
  load: Pick<Loaded<T>, 'data' | 'error' | 'isLoading' | 'isOutdated' | 'reload'>;
  children: (data: T) => ReactNode;
  /** Stands for the content until it comes, in place of the spinner. */
  skeleton?: ReactNode;
  /** The page's own words for a failure. */
  failure?: ErrorStateProps;
  /** Names one block of a page, such as "o histórico": its failure takes no more room than it. */
  block?: string;
}

/** What was loaded, in all its states. What stood there before stays when it can't be renewed. */
export function Load<T>({ load, children, skeleton, failure, block }: LoadProps<T>) {
  const { data, error, isLoading, isOutdated, reload } = load;
  const retry = () => void reload();

  if (data !== undefined)
    return (
      <>
        {isOutdated && <NotUpdated onRetry={retry} />}
        {children(data)}
      </>
    );
  if (isLoading) return skeleton ?? <Loading size="large" style={styles.waiting} />;
  if (!error) return null;
  return block ? (
    <BlockFailure block={block} onRetry={retry} />
  ) : (
    <ErrorState error={error} onPressRefresh={retry} {...failure} />
  );
}

const BlockFailure = ({ block, onRetry }: { block: string; onRetry: () => void }) => (
  <View style={styles.block}>
    <Text accessibilityRole="alert" look="instruction" style={styles.text}>
      {`Não foi possível carregar ${block}, tente novamente em alguns instantes`}
    </Text>
    <Link config={{ color: colors.green }} label="Tentar novamente" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, padding: space.xl },
  block: { alignItems: 'center', gap: space.m, paddingVertical: space.m },
  text: { textAlign: 'center' },
});
