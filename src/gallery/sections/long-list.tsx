import { FlatList } from 'react-native';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';

const items = Array.from({ length: 2000 }, (_, index) => `Item ${index + 1}`);

/** What `npm run bench` scrolls. */
export const LongList = () => (
  <FlatList
    data={items}
    keyExtractor={(item) => item}
    renderItem={({ item }) => (
      <ListItem>
        <Text>{item}</Text>
      </ListItem>
    )}
  />
);
