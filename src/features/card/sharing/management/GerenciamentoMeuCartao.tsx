import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { reloadRecord } from '@/core/session';
import { dispatch } from '@/core/store';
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

async function loadShares() {
  const [mine, withMe] = await Promise.all([getEstouCompartilhando(), getCompartilhandoComigo()]);
  if (!mine.ok) return mine;
  if (!withMe.ok) return withMe;
  dispatch(setCompartilhamento({ novoCompartilhamento: existeNovoCompartilhamento(withMe.data) }));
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
