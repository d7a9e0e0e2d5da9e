import { useLoad } from '@/core/hooks';
import { intoStore, success } from '@/core/http';
import { Load } from '@/ui/kit/Load';
import { setCompartilhamento } from '../../slice';
import { compartilhamentos } from '../../topics';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import { CompartilharMeuCartao } from '../own/CompartilharMeuCartao';
import {
  existeNovoCompartilhamento,
  getCompartilhandoComigo,
  getEstouCompartilhando,
  type SolicitacoesCompartilhamento,
  solicitacoesDoTipo,
} from '../services';
import { CompartilhandoComigo } from './CompartilhandoComigo';
import { SolicitacoesDeCompartilhamento } from './SolicitacoesDeCompartilhamento';

const loadWithMe = intoStore(getCompartilhandoComigo, (shares) =>
  setCompartilhamento({ novoCompartilhamento: existeNovoCompartilhamento(shares) }),
);

async function loadShares() {
  const [mine, withMe] = await Promise.all([getEstouCompartilhando(), loadWithMe()]);
  if (!mine.ok) return mine;
  if (!withMe.ok) return withMe;
  return success({ mine: mine.data, withMe: withMe.data });
}

interface Props {
  /** The page says so already. */
  isOutdated: boolean;
  solicitacoesCompartilhamento: SolicitacoesCompartilhamento;
}

export function GerenciamentoMeuCartao({
  isOutdated,
  solicitacoesCompartilhamento: { solicitacoesRecebidas, solicitacoesFeitas },
}: Props) {
  const shares = useLoad(loadShares, [], { of: compartilhamentos, isShared: true });
  return (
    <Load
      load={{ ...shares, isOutdated: shares.isOutdated && !isOutdated }}
      skeleton={<LoadingGerenciamentoCompartilhamento />}
    >
      {({ mine, withMe }) => (
        <>
          <SolicitacoesDeCompartilhamento
            items={solicitacoesDoTipo(solicitacoesRecebidas, 'INDIVIDUAL')}
          />
          <CompartilharMeuCartao items={mine} />
          <CompartilhandoComigo items={withMe} solicitacoesFeitas={solicitacoesFeitas ?? []} />
        </>
      )}
    </Load>
  );
}
