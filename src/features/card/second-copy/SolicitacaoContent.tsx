/*
 * Loads the config for a screen after the form and works out the request from it and the draft on
 * each render. If the choices still hold, the child gets the request, the config and its load; if
 * not, an error page leads back to the form. The request itself is not stored, so a renewed config
 * shows at once.
 */
import type { ReactNode } from 'react';
import type { Loaded } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoAtual } from '@/core/slices';
import { ErrorState } from '@/ui/kit/ErrorState';
import { LoadContent } from '@/ui/kit/LoadContent';
import type { SegundaViaRoutes } from './routes';
import type { ConfigSegundaVia } from './services';
import { type Solicitacao, solicitacaoOf, useConfig, useSegundaVia } from './solicitacao';

/** What is asked for, and what that follows from. */
export interface Shown {
  solicitacao: Solicitacao;
  config: ConfigSegundaVia;
  load: Loaded<ConfigSegundaVia>;
}

interface SolicitacaoContentProps {
  title: string;
  children: (shown: Shown) => ReactNode;
}

/** A screen after the form: what was chosen there, by what the cooperative offers today. */
export function SolicitacaoContent({ title, children }: SolicitacaoContentProps) {
  const navigation = useNavigation<SegundaViaRoutes>();
  // Typed by the terms route, but the photo page is opened with the same params.
  const { config: given } = useParams<SegundaViaRoutes, 'SegundaViaCartaoAceitarTermo'>();
  const load = useConfig(given);
  const { data } = useSegundaVia();
  const cartao = useCartaoAtual(data.cartao);

  return (
    <LoadContent fixedBar load={load} title={title}>
      {(config) => {
        // The current card must follow the spread, or the draft's own copy would win.
        const solicitacao = solicitacaoOf(config, { ...data, cartao });
        return solicitacao ? (
          children({ solicitacao, config, load })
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
