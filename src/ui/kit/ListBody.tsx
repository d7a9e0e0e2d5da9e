import { memo, type ReactNode, type Ref, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { RefreshControl } from '@/platform/refreshControl';
import { colors } from '../theme';
import type { UnderHeader } from './ContentFrame';
import { MoreRows, NoRows } from './ListStates';
import { FIRST_ROWS, type Rows, useListEnd } from './useListEnd';

export interface ListBodyProps<Row> {
  list: Rows<Row>;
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
  scrollRef?: Ref<FlatList<Row>>;
}

// The ready-made animated list makes an animated view of every row as well.
const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

/** Loaded rows in all their states, drawn only near where the member looks. */
export function ListBody<Row>({
  list,
  rowKey,
  renderRow,
  separators = false,
  above,
  below,
  skeleton,
  empty,
  contentStyle,
  scrollRef,
  onScroll,
  top = 0,
}: ListBodyProps<Row> & Partial<UnderHeader>) {
  const onEndReached = useListEnd(list);
  const hasRows = Boolean(list.data?.length);

  // Reloads that the member didn't ask for go unseen.
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await list.reload();
    setPulled(false);
  };

  return (
    <AnimatedList
      // Stretched, a short list would keep its length with a new page and not tell its end again.
      contentContainerStyle={[contentStyle, hasRows && styles.unstretched]}
      data={list.data}
      initialNumToRender={FIRST_ROWS}
      keyboardShouldPersistTaps="always"
      keyExtractor={(row, index) => String(rowKey(row, index))}
      ListEmptyComponent={
        <View style={styles.fill}>
          <NoRows empty={empty} list={list} skeleton={skeleton} />
        </View>
      }
      ListFooterComponent={
        <>
          {hasRows && <MoreRows list={list} />}
          {below}
        </>
      }
      ListHeaderComponent={<View>{above}</View>}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      onScroll={onScroll}
      ref={scrollRef}
      refreshControl={
        <RefreshControl
          colors={[colors.darkPurple]}
          onRefresh={pull}
          progressViewOffset={top}
          refreshing={isPulled}
          tintColor={colors.darkPurple}
        />
      }
      renderItem={({ item, index }) => (
        <Cell index={index} render={renderRow} row={item} separated={separators && index > 0} />
      )}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
}

interface CellProps<Row> {
  row: Row;
  index: number;
  render: ListBodyProps<Row>['renderRow'];
  separated: boolean;
}

/** The list asks for all its rows whenever one comes or goes: those that stay aren't drawn again. */
const Cell = memo(({ row, index, render, separated }: CellProps<unknown>) => (
  <>
    {separated && <View style={styles.line} />}
    {render(row, index)}
  </>
)) as <Row>(props: CellProps<Row>) => ReactNode;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  unstretched: { flexGrow: 0 },
  fill: { flexGrow: 1 },
  line: { backgroundColor: colors.menuBorderGray, height: StyleSheet.hairlineWidth },
});
