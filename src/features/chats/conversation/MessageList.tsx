import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { clock } from '@/platform/clock';
import { MoreRows } from '@/ui/kit/ListStates';
import { type Rows, useListEnd } from '@/ui/kit/useListEnd';
import { TO_OLDER, VirtualList } from '@/ui/kit/VirtualList';
import { colors, flex, space } from '@/ui/theme';

interface Item {
  id: string;
  received?: boolean;
}

interface MessageListProps<Message extends Item> {
  /** The newest first, with the way to older ones where there are more. */
  list: Rows<Message>;
  renderItem: (message: Message) => ReactNode;
  /** Stands under the newest one. */
  end?: ReactElement;
  /** What comes is shown from its beginning, wherever the member was reading. */
  follows?: boolean;
}

const NONE: never[] = [];

/** So far below the top begins a message that is taller than the list. */
const BELOW_TOP = 50;

/** By then it has its height. */
const UNTIL_DRAWN = 250;

const heightIn = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** A conversation: it opens at its end, and goes there again when the member writes or it is over. */
export function MessageList<Message extends Item>({
  list,
  renderItem,
  end,
  follows = false,
}: MessageListProps<Message>) {
  const view = useRef<ScrollView>(null);
  const onEndReached = useListEnd(list);
  const newest = list.data?.[0];
  const written = newest?.received ? undefined : newest?.id;
  const come = follows ? newest?.id : undefined;
  const isOver = end !== undefined;
  const room = useRef(0);
  const heights = useRef(new Map<string, number>());

  useEffect(() => {
    if (written || isOver) view.current?.scrollTo({ y: 0, animated: false });
  }, [written, isOver]);

  useEffect(() => {
    if (!come || isOver) return undefined;
    return clock.after(UNTIL_DRAWN, () => {
      const wanted = (heights.current.get(come) ?? 0) + space.m + BELOW_TOP;
      view.current?.scrollTo({ y: TO_OLDER * Math.max(0, wanted - room.current) });
    });
  }, [come, isOver]);

  const renderMeasured = (message: Message) => (
    <View onLayout={(event) => heights.current.set(message.id, heightIn(event))}>
      {renderItem(message)}
    </View>
  );

  return (
    <VirtualList
      contentContainerStyle={styles.content}
      empty={<View />}
      footer={
        <View style={styles.start}>
          <MoreRows list={list} />
        </View>
      }
      header={end ?? <View />}
      inverted
      keyboardShouldPersistTaps="always"
      onEndReached={onEndReached}
      onLayout={(event) => {
        room.current = heightIn(event);
      }}
      persistentScrollbar
      renderRow={follows ? renderMeasured : renderItem}
      rowKey={({ id }) => id}
      rows={list.data ?? NONE}
      scrollEventThrottle={16}
      scrollRef={view}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { ...flex, backgroundColor: colors.white },
  content: { padding: space.m },
  start: { paddingTop: space.m },
});
