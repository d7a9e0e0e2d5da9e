import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { HistoricoMensagens } from '../messages/HistoricoMensagens';
import type { LiberacaoGuiaRoutes } from '../routes';

/** The conversation about a request, with the way to answer the cooperative's last question. */
export function PendenteEnvioInformacao() {
  const { solicitacao } = useParams<LiberacaoGuiaRoutes, 'SolicitacaoPendenteEnvioInfo'>();
  return (
    <Content title="Complementar">
      {solicitacao.id ? <HistoricoMensagens exibirBotaoResposta id={solicitacao.id} /> : null}
    </Content>
  );
}
