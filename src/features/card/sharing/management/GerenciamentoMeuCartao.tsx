import { useLoad } from '@/core/hooks';
import { intoStore, success } from '@/core/http';
import { reloadRecord } from '@/core/session';
import { fetchCartaoObject } from '@/core/util/cards';
import { Load } from '@/ui/kit/Load';
import { setCompartilhamento } from '../../slice';
import { compartilhamentos } from '../../topics';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import { CompartilharMeuCartao } from '../own/CompartilharMeuCartao';
import {
  type CompartilhadoComigo,
  existeNovoCompartilhamento,
  getCompartilhandoComigo,
  getEstouCompartilhando,
  SituacaoCompartilhamentoCartao,
  type SolicitacoesCompartilhamento,
  solicitacoesDoTipo,
} from '../services';
import { CompartilhandoComigo } from './CompartilhandoComigo';
import { SolicitacoesDeCompartilhamento } from './SolicitacoesDeCompartilhamento';

const { EM_ANDAMENTO, EXPIRADO } = SituacaoCompartilhamentoCartao;

/** The stored record still holds a card whose time is over, or lacks one that is open. */
const contradictsRecord = ({ codSituacao, numeroCartao }: CompartilhadoComigo) =>
  codSituacao === (fetchCartaoObject(numeroCartao) ? EXPIRADO : EM_ANDAMENTO);

const loadWithMe = intoStore(getCompartilhandoComigo, (shares) =>
  setCompartilhamento({ novoCompartilhamento: existeNovoCompartilhamento(shares) }),
);

async function loadShares() {
  const [mine, withMe] = await Promise.all([getEstouCompartilhando(), loadWithMe()]);
  if (!mine.ok) return mine;
  if (!withMe.ok) return withMe;
  if (withMe.data.some(contradictsRecord)) void reloadRecord({ quiet: true });
  return success({ mine: mine.data, withMe: withMe.data });
}

export function GerenciamentoMeuCartao({
  solicitacoesCompartilhamento: { solicitacoesRecebidas, solicitacoesFeitas },
}: {
  solicitacoesCompartilhamento: SolicitacoesCompartilhamento;
}) {
  const shares = useLoad(loadShares, [], { of: compartilhamentos });
  return (
    <Load load={shares} skeleton={<LoadingGerenciamentoCompartilhamento />}>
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
