import { useLoadByKey } from '@/core/hooks';
import { ListContent } from '@/ui/kit/ListContent';
import { ProviderRow, providers } from '../providers';

/** What `npm run bench` scrolls. */
export function LongList() {
  const list = useLoadByKey('all', async () => ({ ok: true, data: providers }));

  return (
    <ListContent
      list={list}
      renderRow={(provider) => <ProviderRow {...provider} />}
      rowKey={({ id }) => id}
      separators
      title="Prestadores"
    />
  );
}
