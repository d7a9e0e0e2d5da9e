import type { ReactNode } from 'react';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoAtual } from '@/core/slices';
import { ErrorState } from '@/ui/kit/ErrorState';
import { LoadContent } from '@/ui/kit/LoadContent';
import type { SegundaViaRoutes } from './routes';
import { type ConfigSegundaVia, getConfig } from './services';
import { type Solicitacao, solicitacaoOf, useSegundaVia } from './solicitacao';

interface SolicitacaoContentProps {
  title: string;
  children: (solicitacao: Solicitacao, config: ConfigSegundaVia) => ReactNode;
}

/** A screen after the form: what was chosen there, by what the cooperative offers today. */
export function SolicitacaoContent({ title, children }: SolicitacaoContentProps) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const { config: given } = useParams<SegundaViaRoutes, 'SegundaViaCartaoAceitarTermo'>();
  const load = useLoad(getConfig, [], { given, isShared: true });
  const { data } = useSegundaVia();
  const cartao = useCartaoAtual(data.cartao);

  return (
    <LoadContent fixedBar load={load} title={title}>
      {(config) => {
        const solicitacao = solicitacaoOf(config, { ...data, cartao });
        return solicitacao ? (
          children(solicitacao, config)
        ) : (
          <ErrorState
            buttonLabel="Escolher novamente"
            onPressRefresh={() => navigation.popTo('SegundaViaCartaoForm')}
            showButtonSuporte={false}
            text="Confira o motivo e a entrega do novo cartão"
            title="Uma das suas escolhas não está mais disponível"
          />
        );
      }}
    </LoadContent>
  );
}
