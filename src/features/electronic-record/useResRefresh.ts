import { useEffect, useEffectEvent } from 'react';
import { dispatch, useAppSelector } from '@/core/store';
import { setRefreshing } from './slice';

/** A tab of the record's home loads anew when the member pulls there, and says when that has ended. */
export function useResRefresh(reload: () => Promise<unknown>) {
  const isRefreshing = useAppSelector(({ res }) => res.isRefreshing);

  const refresh = useEffectEvent(async () => {
    await reload();
    dispatch(setRefreshing(false));
  });
  useEffect(() => {
    if (isRefreshing) void refresh();
  }, [isRefreshing]);
}
