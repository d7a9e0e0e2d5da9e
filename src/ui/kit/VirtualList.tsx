import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefCallback,
  type RefObject,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { rowKeys } from './rowKeys';
import { type RowWindow, rowWindow } from './rowWindow';
import { FIRST_ROWS } from './useListEnd';

interface RowsProps<Row> {
  rows: readonly Row[];
  rowKey: (row: Row, index: number) => string | number;
  renderRow: (row: Row, index: number) => ReactNode;
  /** The last row is less than a screen away. */
  onEndReached: () => void;
}

export interface VirtualListProps<Row> extends RowsProps<Row>, ScrollViewProps {
  header: ReactElement;
  footer: ReactElement;
  empty: ReactElement;
  scrollRef?: Ref<ScrollView>;
  /** The first row stands at the bottom, where the list opens: a conversation. */
  inverted?: boolean;
}

/**
 * Draws the rows near the screen. In a browser the phones' list draws itself anew for each row that
 * comes, which takes a slow device longer than a frame.
 */
export function VirtualList<Row>({
  rows,
  rowKey,
  renderRow,
  onEndReached,
  header,
  footer,
  empty,
  scrollRef,
  inverted = false,
  style,
  contentContainerStyle,
  ...scrollProps
}: VirtualListProps<Row>) {
  const scroller = useRef<Animated.ScrollView>(null);
  useImperativeHandle(scrollRef, () => scroller.current as ScrollView);

  return (
    <Animated.ScrollView
      {...scrollProps}
      contentContainerStyle={[contentContainerStyle, inverted && UPWARDS]}
      ref={scroller}
      style={[style, inverted && UPWARDS]}
    >
      {header}
      {rows.length ? (
        <Rows {...{ rows, rowKey, renderRow, onEndReached, inverted, scroller }} />
      ) : (
        empty
      )}
      {footer}
    </Animated.ScrollView>
  );
}

/** A browser that scrolls so begins at the bottom, and keeps its place when rows come at the top. */
const UPWARDS = { flexDirection: 'column-reverse' } as const;

/** The way from the newest row of an inverted list, where `scrollTo` has its 0: browsers count down. */
export const TO_OLDER = -1;

/** Rows come and go a few at a time: most frames then have nothing to lay out or paint. */
const STEP = 250;

/** So few rows all stay, and what was opened or typed in them does. */
const FEW_ROWS = 40;

function Rows<Row>({
  rows,
  rowKey,
  renderRow,
  onEndReached,
  inverted,
  scroller,
}: RowsProps<Row> & { inverted: boolean; scroller: RefObject<Animated.ScrollView | null> }) {
  const box = useRef<HTMLDivElement>(null);
  const [{ heights, watch }] = useState(measuring);
  const [shown, setShown] = useState<RowWindow>({ from: 0, to: FIRST_ROWS, before: 0, after: 0 });
  const keys = rowKeys(rows, rowKey);

  useEffect(() => {
    const view = scroller.current as unknown as HTMLElement;
    const list = box.current as HTMLDivElement;
    /** Where something stands on the way that the rows go. */
    const placeOf = (element: Element) => {
      const { top, bottom, height } = element.getBoundingClientRect();
      return inverted ? { top: -bottom, bottom: -top, height } : { top, bottom, height };
    };

    let asked: RowWindow | undefined;
    let askedAt: number | undefined;
    const follow = () => {
      const screen = placeOf(view);
      // A page behind another one has no size.
      if (!screen.height) return;
      const { top, bottom } = placeOf(list);
      const scrolled = Math.round((screen.top - top) / STEP) * STEP;
      const reach = keys.length > FEW_ROWS ? screen.height : Number.POSITIVE_INFINITY;
      // Thousands of heights are added up once a step, not once a frame.
      const next =
        (scrolled === askedAt && asked) ||
        rowWindow(
          keys.map((key) => heights.get(key)),
          scrolled - reach,
          scrolled + screen.height + reach,
        );
      // Rows are drawn between frames, unless the member would look at their empty room.
      const isBare = [list.firstElementChild, list.lastElementChild].some((gap) => {
        const room = gap && placeOf(gap);
        return room?.height && room.bottom > screen.top && room.top < screen.bottom;
      });
      if (isBare) setShown(next);
      // Asking again would make React start over with the rows that it is drawing.
      else if (!asked || !isSame(asked, next)) startTransition(() => setShown(next));
      asked = next;
      askedAt = scrolled;
      // More rows than the screen holds are enough until somebody scrolls.
      const isWanted = view.scrollTop !== 0 || bottom <= screen.bottom;
      const isNearEnd = next.to === keys.length && bottom - screen.bottom < screen.height;
      if (isWanted && isNearEnd) onEndReached();
    };

    const sizes = new ResizeObserver(() => {
      askedAt = undefined;
      follow();
    });
    sizes.observe(view);
    sizes.observe(list);
    view.addEventListener('scroll', follow, { passive: true });
    return () => {
      sizes.disconnect();
      view.removeEventListener('scroll', follow);
    };
  }, [heights, keys, onEndReached, inverted, scroller]);

  return (
    <div ref={box} style={inverted ? { ...CELL, ...UPWARDS } : undefined}>
      <Gap height={shown.before} />
      {rows.slice(shown.from, shown.to).map((row, offset) => {
        const index = shown.from + offset;
        return (
          <Cell
            id={keys[index]}
            index={index}
            key={keys[index]}
            render={renderRow}
            row={row}
            watch={watch}
          />
        );
      })}
      <Gap height={shown.after} />
    </div>
  );
}

/** Its height is partly a guess. When that changes, the browser is to keep the rows in place. */
const Gap = ({ height }: { height: number }) => <div style={{ height, overflowAnchor: 'none' }} />;

/** The heights of the rows that were drawn, by their keys. */
function measuring() {
  const heights = new Map<string | undefined, number>();
  const sizes = new ResizeObserver((cells) => {
    for (const { target, contentRect } of cells) {
      if (contentRect.width) heights.set((target as HTMLElement).dataset.row, contentRect.height);
    }
  });
  const watch = (cell: HTMLDivElement) => {
    sizes.observe(cell);
    return () => sizes.unobserve(cell);
  };
  return { heights, watch };
}

const isSame = (a: RowWindow, b: RowWindow) =>
  a.from === b.from &&
  a.to === b.to &&
  Math.abs(a.before - b.before) + Math.abs(a.after - b.after) < 1;

interface CellProps<Row> {
  id?: string;
  row: Row;
  index: number;
  render: RowsProps<Row>['renderRow'];
  watch: RefCallback<HTMLDivElement>;
}

const CELL = { display: 'flex', flexDirection: 'column' } as const;

const Cell = memo(({ id, row, index, render, watch }: CellProps<unknown>) => (
  <div data-row={id} ref={watch} style={CELL}>
    {render(row, index)}
  </div>
)) as <Row>(props: CellProps<Row>) => ReactNode;
