import { type SolicitacoesCompartilhamento, solicitacoesDoTipo } from '../services';
import { CompartilharForaDoPlano } from './CompartilharForaDoPlano';
import { PermissaoDependentes } from './PermissaoDependentes';

export const GerenciamentoDependentes = ({
  solicitacoesCompartilhamento: { solicitacoesRecebidas },
}: {
  solicitacoesCompartilhamento: SolicitacoesCompartilhamento;
}) => (
  <>
    <PermissaoDependentes
      solicitacaoPermissaoTodos={solicitacoesDoTipo(solicitacoesRecebidas, 'TODOS')}
    />
    <CompartilharForaDoPlano />
  </>
);
