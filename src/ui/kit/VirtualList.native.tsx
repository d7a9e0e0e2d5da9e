import { memo, type ReactNode, useImperativeHandle, useRef } from 'react';
import { FlatList, type ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { rowKeys } from './rowKeys';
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
  inverted,
  ...scrollProps
}: VirtualListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(scrollRef, () => list.current?.getNativeScrollRef() as ScrollView);
  const keys = rowKeys(rows, rowKey);

  return (
    <AnimatedList
      {...scrollProps}
      data={rows}
      initialNumToRender={FIRST_ROWS}
      inverted={inverted}
      keyExtractor={(_, index) => keys[index] ?? ''}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      ListHeaderComponent={header}
      // Who reads further up stays there while messages come.
      maintainVisibleContentPosition={inverted ? STAY : undefined}
      onEndReachedThreshold={1}
      ref={list}
      renderItem={({ item, index }) => <Cell index={index} render={renderRow} row={item} />}
    />
  );
}

export const TO_OLDER = 1;

/** Unless the newest row is in view: then the next one is to be seen as well. */
const STAY = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

interface CellProps<Row> {
  row: Row;
  index: number;
  render: VirtualListProps<Row>['renderRow'];
}

/** The list asks for all its rows whenever one comes or goes: those that stay aren't drawn again. */
const Cell = memo(({ row, index, render }: CellProps<unknown>) => render(row, index)) as <Row>(
  props: CellProps<Row>,
) => ReactNode;
