/*
 * Registers the pages of the statements feature by route name, each as a dynamic import of its
 * stack, so that a page's code need not be loaded along with this list. The clean-up is imported
 * directly instead and is at hand from the start.
 */
import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { limparIgnore } from './plan-use/popup/pause';

/**
 * The second argument has to match an export of the imported module: the two simulations share one
 * module and differ by that name alone. satisfies checks the shape and still keeps the literal
 * route names in the type.
 */
export const statements = {
  pages: {
    ExtratoCoparticipacao: lazyComponent(
      () => import('./co-payment/ExtratoCoparticipacaoStack'),
      'ExtratoCoparticipacaoStack',
    ),
    ExtratoUtilizacao: lazyComponent(
      () => import('./usage/ExtratoUtilizacaoStack'),
      'ExtratoUtilizacaoStack',
    ),
    CartaReajuste: lazyComponent(
      () => import('./readjustment/CartaReajusteStack'),
      'CartaReajusteStack',
    ),
    DeclaracaoQuitacao: lazyComponent(
      () => import('./discharge/DeclaracaoQuitacaoStack'),
      'DeclaracaoQuitacaoStack',
    ),
    DemonstrativoIR: lazyComponent(
      () => import('./income-tax/DemonstrativoIRStack'),
      'DemonstrativoIRStack',
    ),
    ConsultarCarencia: lazyComponent(
      () => import('./grace-periods/ConsultarCarenciaStack'),
      'ConsultarCarenciaStack',
    ),
    SimularCoparticipacao: lazyComponent(
      () => import('./simulation/stacks'),
      'SimularCoparticipacaoStack',
    ),
    SimularCustos: lazyComponent(() => import('./simulation/stacks'), 'SimularCustosStack'),
    NotificacaoUsoPlano: lazyComponent(
      () => import('./plan-use/history/HistoricoUsoPlanoStack'),
      'HistoricoUsoPlanoStack',
    ),
  },
  cleanUps: [limparIgnore],
} satisfies Feature;
