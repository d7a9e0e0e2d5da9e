import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '../theme';
import { AlertText } from './AlertText';
import { Button } from './Button';
import { EmptyState } from './EmptyState';
import { ErrorState, type ErrorStateProps } from './ErrorState';
import { Link } from './Link';
import { Loading } from './Loading';
import type { Rows } from './useListEnd';

interface NoRowsProps {
  list: Rows<unknown>;
  skeleton?: ReactNode;
  empty?: ReactNode;
  failure?: ErrorStateProps;
}

/** Why a list has no rows. One that has not been asked for says nothing. */
export function NoRows({ list, skeleton, empty, failure }: NoRowsProps) {
  const { data, error, isLoading, isOutdated, reload, hasMore, moreError, loadMore } = list;
  const waiting = skeleton ?? <Loading size="large" style={styles.waiting} />;

  // After a change there may be some by now.
  if (isLoading && (error || !data || isOutdated)) return waiting;
  // On a small phone it comes to stand right beneath what scrolls with the rows.
  const { failed } = styles;
  if (error)
    return <ErrorState error={error} onPressRefresh={() => reload()} style={failed} {...failure} />;
  if (moreError)
    return <ErrorState error={moreError} onPressRefresh={() => loadMore?.()} style={failed} />;
  if (hasMore && data) return waiting;
  if (!data) return null;
  if (empty === undefined) return <EmptyState />;
  return typeof empty === 'string' ? <EmptyState text="" title={empty} /> : empty;
}

/** What follows the last row while it is not the last of all. */
export function MoreRows({ list: { hasMore, moreError, loadMore } }: { list: Rows<unknown> }) {
  if (!moreError) return hasMore ? <Loading style={styles.more} /> : null;

  return (
    <View style={styles.more}>
      <AlertText
        look="instruction"
        style={styles.text}
        text="Não foi possível carregar o restante da lista"
      />
      <Button
        label="Tentar novamente"
        onPress={() => loadMore?.()}
        type="lightGreen"
        style={styles.button}
      />
    </View>
  );
}

/** Stands over what has been changed since it was loaded, when asking anew has failed. */
export const NotUpdated = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.notUpdated}>
    <AlertText
      look="detail"
      style={styles.text}
      text="Não foi possível atualizar estas informações"
    />
    <Link config={{ color: colors.green }} label="Tentar novamente" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  notUpdated: { alignItems: 'center', gap: space.s, paddingVertical: space.m },
  waiting: { flexGrow: 1, padding: space.xl },
  failed: { paddingTop: space.m },
  more: { alignItems: 'center', gap: space.m, padding: space.m },
  text: { textAlign: 'center' },
  button: { paddingHorizontal: space.l },
});
