import type { ReactNode } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Reporting } from '@/core/http';
import { hasPermission } from '@/core/permissions';
import { getState } from '@/core/store';
import { getAutorizacoesStatus, PopupGuiaLiberacao } from '@/features/authorizations';
import { ModalInadimplentes } from '@/features/billing';
import { carregarTermoPermissaoTitular } from '@/features/profile';
import { getAbertura } from '@/features/publications';
import { findOpenUses, NotificacaoUsoPlanoHome } from '@/features/statements';
import type { PopupProps } from '@/ui/kit/Notice';
import { lazyComponent } from '@/ui/lazyComponent';
import { canShowModalPermissaoAcesso } from './canShowModalPermissaoAcesso';
import { canShowNpsModal } from './pauses';
import { getAvaliacaoDeNps } from './services';

const ModalPermissaoAcessoDependente = lazyComponent(
  () => import('./ModalPermissaoAcessoDependente'),
  'ModalPermissaoAcessoDependente',
);
const CampanhaBanner = lazyComponent(() => import('./CampanhaBanner'), 'CampanhaBanner');
const AvaliacaoDeNps = lazyComponent(() => import('./AvaliacaoDeNps'), 'AvaliacaoDeNps');

export type Popup = (props: PopupProps) => ReactNode;

interface Home {
  /** A pop-up that would lead nowhere is not asked for. */
  canOpen: (route: string) => boolean;
  reporting: Reporting;
  /** Aborted when this home has gone. */
  signal: AbortSignal;
}

/** Ends the queue with its pop-up, or passes on with nothing. */
type Step = (home: Home) => Promise<Popup | undefined>;

/** Ends the queue all the same. */
const NONE: Popup = () => null;

const consent: Step = async ({ reporting }) => {
  if (!(await canShowModalPermissaoAcesso())) return;
  const answer = await carregarTermoPermissaoTitular(reporting);
  if (!answer.ok || !answer.data) return;
  const termo = answer.data;
  return termo.termo
    ? (props) => <ModalPermissaoAcessoDependente {...props} termo={termo} />
    : NONE;
};

const campaign: Step = async ({ canOpen }) => {
  if (!canOpen('Campanhas') || !hasPermission(F.PAGE_CAMPANHA_INSTITUCIONAL)) return;
  const answer = await getAbertura();
  if (!answer.ok || !answer.data) return;
  const campanha = answer.data;
  return (props) => <CampanhaBanner {...props} campanha={campanha} />;
};

const planUse: Step = async ({ canOpen }) => {
  const historicoUso = canOpen('NotificacaoUsoPlano') && (await findOpenUses());
  if (!historicoUso) return;
  // Any list ends the queue, also one with nothing to rate or confirm.
  if (historicoUso.length === 0) return NONE;
  return (props) => <NotificacaoUsoPlanoHome {...props} historicoUso={historicoUso} />;
};

const survey: Step = async () => {
  if (!hasPermission(F.FUNC_AVALIAR_NPS) || !(await canShowNpsModal())) return;
  if ((await getAvaliacaoDeNps()).ok) return (props) => <AvaliacaoDeNps {...props} />;
};

const changedRequests: Step = async ({ canOpen, reporting }) => {
  if (!canOpen('LiberacaoGuia') || !hasPermission(F.FUNC_SOLICITACOES_POPUP_ALTERACOES)) return;
  const answer = await getAutorizacoesStatus(reporting);
  if (!answer.ok || answer.data.length === 0) return;
  const { data } = answer;
  return (props) => <PopupGuiaLiberacao {...props} data={data} />;
};

const overdueBills: Step = async ({ canOpen }) => {
  if (!canOpen('Boletos') || !hasPermission(F.PAGE_POPUP_INADIMPLENTE)) return;
  const { usuario, singular } = getState().beneficiario;
  if (!usuario?.deveExibirModalInadimplencia) return;
  const data = usuario.boletosInadimplentes ?? [];
  const text = singular?.mensagemAvisoInadimplente;
  return (props) => <ModalInadimplentes {...props} data={data} text={text} />;
};

const QUEUE = [consent, campaign, planUse, survey, changedRequests, overdueBills];

/** The first pop-up that is due. Those behind it are not even asked for. */
export async function findPopup(home: Home) {
  for (const step of QUEUE) {
    const popup = home.signal.aborted ? NONE : await step(home);
    if (popup) return popup;
  }
}
