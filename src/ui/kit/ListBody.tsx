import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { ScrollArea } from '../ScrollArea';
import { colors } from '../theme';
import type { UnderHeader } from './ContentFrame';
import type { ErrorStateProps } from './ErrorState';
import { MoreRows, NoRows, NotUpdated } from './ListStates';
import { type Rows, useListEnd } from './useListEnd';
import { usePull } from './usePull';
import { VirtualList } from './VirtualList';

export interface ListBodyProps<Row> {
  /** What a hook has loaded, or rows that are known already and stay as they are. */
  list: Rows<Row> | Row[];
  rowKey: (row: Row, index: number) => string | number;
  renderRow: (row: Row, index: number) => ReactNode;
  /** A thin line between the rows. */
  separators?: boolean;
  /** Scroll with the rows, and stand there in every state. */
  above?: ReactNode;
  below?: ReactNode;
  /** Stands for the rows until they come, in place of the spinner. */
  skeleton?: ReactNode;
  /** The title of the empty state, or what to show in its place. */
  empty?: ReactNode;
  /** The list's own words for a failure. */
  failure?: ErrorStateProps;
}

const NONE: never[] = [];

const AS_LOADED = { error: undefined, isLoading: false, reload: async () => {} };

/** Loaded rows in all their states, drawn only near where the member looks. */
export function ListBody<Row>({
  list: given,
  rowKey,
  renderRow,
  separators = false,
  above,
  below,
  skeleton,
  empty,
  failure,
  contentStyle,
  onScroll,
  top = 0,
}: ListBodyProps<Row> & Partial<UnderHeader>) {
  const isKnown = Array.isArray(given);
  const list: Rows<Row> = isKnown ? { ...AS_LOADED, data: given } : given;
  const onEndReached = useListEnd(list);
  const view = useRef<ScrollView>(null);
  const hasRows = Boolean(list.data?.length);

  const refreshControl = usePull(list, top);

  return (
    <ScrollArea value={{ view, start: contentStyle?.paddingTop ?? 0 }}>
      <VirtualList
        // Stretched, a short list would keep its length with a new page and not tell its end again.
        contentContainerStyle={[contentStyle, hasRows && styles.unstretched]}
        keyboardShouldPersistTaps="always"
        rowKey={rowKey}
        rows={list.data ?? NONE}
        empty={
          <View style={styles.fill}>
            <NoRows {...{ list, skeleton, empty, failure }} />
          </View>
        }
        footer={
          <>
            {hasRows && <MoreRows list={list} />}
            {below}
          </>
        }
        header={
          <View>
            {above}
            {hasRows && list.isOutdated && list.error && (
              <NotUpdated onRetry={() => void list.reload()} />
            )}
          </View>
        }
        onEndReached={onEndReached}
        onScroll={onScroll}
        refreshControl={isKnown ? undefined : refreshControl}
        renderRow={(row, index) => (
          <>
            {separators && index > 0 && <View style={styles.line} />}
            {renderRow(row, index)}
          </>
        )}
        scrollEventThrottle={16}
        scrollRef={view}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  unstretched: { flexGrow: 0 },
  fill: { flexGrow: 1 },
  line: { backgroundColor: colors.menuBorderGray, height: StyleSheet.hairlineWidth },
});
