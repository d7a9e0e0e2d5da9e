import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { colors, space } from '../theme';
import { AlertText } from './AlertText';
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
  /** The page's own words for a failure, or what is drawn for it in a place that has its own look. */
  failure?: ErrorStateProps | ((retry: () => void) => ReactNode);
  /** Names one block of a page, such as "o histórico": its failure takes no more room than it. */
  block?: string;
  /** It is the body of its screen, with content that scrolls itself: so do the wait and failure. */
  fullSize?: boolean;
}

/** What was loaded, in all its states. What stood there before stays when it can't be renewed. */
export function Load<T>({ load, children, fullSize, ...looks }: LoadProps<T>) {
  const { data, error, isOutdated, reload } = load;

  if (data !== undefined)
    return (
      <>
        {isOutdated && error && <NotUpdated onRetry={() => void reload()} />}
        {children(data)}
      </>
    );
  const waiting = <NotThere load={load} {...looks} />;
  return fullSize ? (
    <ScrollView contentContainerStyle={styles.page}>{waiting}</ScrollView>
  ) : (
    waiting
  );
}

/** Why there is no content. One that has not been asked for says nothing. */
function NotThere({
  load: { error, isLoading, reload },
  skeleton,
  failure,
  block,
}: Omit<LoadProps<unknown>, 'children' | 'fullSize'>) {
  const retry = () => void reload();
  if (isLoading) return skeleton ?? <Loading size="large" style={styles.waiting} />;
  if (!error) return null;
  if (typeof failure === 'function') return failure(retry);
  return block ? (
    <BlockFailure block={block} onRetry={retry} />
  ) : (
    <ErrorState error={error} onPressRefresh={retry} {...failure} />
  );
}

const BlockFailure = ({ block, onRetry }: { block: string; onRetry: () => void }) => (
  <View style={styles.block}>
    <AlertText
      look="instruction"
      style={styles.text}
      text={`Não foi possível carregar ${block}, tente novamente em alguns instantes`}
    />
    <Link config={{ color: colors.green }} label="Tentar novamente" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: space.m },
  waiting: { flexGrow: 1, padding: space.xl },
  block: { alignItems: 'center', gap: space.m, paddingVertical: space.m },
  text: { textAlign: 'center' },
});
