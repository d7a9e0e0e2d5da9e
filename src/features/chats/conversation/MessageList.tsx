import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { MoreRows } from '@/ui/kit/ListStates';
import { type Rows, useListEnd } from '@/ui/kit/useListEnd';
import { VirtualList } from '@/ui/kit/VirtualList';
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
}

const NONE: never[] = [];

/** A conversation: it opens at its end, and goes there again when the member writes. */
export function MessageList<Message extends Item>({
  list,
  renderItem,
  end = <View />,
}: MessageListProps<Message>) {
  const view = useRef<ScrollView>(null);
  const onEndReached = useListEnd(list);
  const newest = list.data?.[0];
  const written = newest?.received ? undefined : newest?.id;

  useEffect(() => {
    if (written) view.current?.scrollTo({ y: 0, animated: false });
  }, [written]);

  return (
    <VirtualList
      contentContainerStyle={styles.content}
      empty={<View />}
      footer={
        <View style={styles.start}>
          <MoreRows list={list} />
        </View>
      }
      header={end}
      inverted
      keyboardShouldPersistTaps="always"
      onEndReached={onEndReached}
      renderRow={renderItem}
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
