import { useAppDispatch, useAppSelector } from '@/core/store';
import { Content } from '@/ui/kit/Content';
import { usePull } from '@/ui/kit/usePull';
import { ResResultadoExamesAtendimentos } from './ResResultadoExamesAtendimentos';
import { setRefreshing } from './slice';

export function Res() {
  const dispatch = useAppDispatch();
  const isRefreshing = useAppSelector(({ res }) => res.isRefreshing);
  const pull = usePull({
    isLoading: isRefreshing,
    isOutdated: true,
    reload: async () => void dispatch(setRefreshing(true)),
  });
  return (
    <Content refreshControl={pull} title="Resultado de exames e atendimentos">
      <ResResultadoExamesAtendimentos dataUltimaSincronizacao="" />
    </Content>
  );
}
