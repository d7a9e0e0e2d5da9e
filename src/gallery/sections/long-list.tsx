/*
 * Shows the complete provider list on one page, without paging.
 */
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { ListContent } from '@/ui/kit/ListContent';
import { ProviderRow, providers } from '../providers';

/**
 * Wraps the ready list as a successful result; at module level it stays the same function across
 * renders.
 */
const getProviders = async () => success(providers);

/** What `npm run bench` scrolls. */
export function LongList() {
  const list = useLoad(getProviders, []);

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
