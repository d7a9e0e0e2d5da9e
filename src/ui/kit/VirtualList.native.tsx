import { memo, type ReactNode, useImperativeHandle, useRef } from 'react';
import { FlatList, type ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { FIRST_ROWS } from './useListEnd';
import type { VirtualListProps } from './VirtualList';

// The ready-made animated list makes an animated view of every row as well.
const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

export function VirtualList<Row>({
  rows,
  rowKey,
  renderRow,
  header,
  footer,
  empty,
  scrollRef,
  ...scrollProps
}: VirtualListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(scrollRef, () => list.current?.getNativeScrollRef() as ScrollView);

  return (
    <AnimatedList
      {...scrollProps}
      data={rows}
      initialNumToRender={FIRST_ROWS}
      keyExtractor={(row, index) => String(rowKey(row, index))}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      onEndReachedThreshold={1}
      ref={list}
      renderItem={({ item, index }) => <Cell index={index} render={renderRow} row={item} />}
    />
  );
}

interface CellProps<Row> {
  row: Row;
  index: number;
  render: VirtualListProps<Row>['renderRow'];
}

/** The list asks for all its rows whenever one comes or goes: those that stay aren't drawn again. */
const Cell = memo(({ row, index, render }: CellProps<unknown>) => render(row, index)) as <Row>(
  props: CellProps<Row>,
) => ReactNode;
