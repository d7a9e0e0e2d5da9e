import type { ReactNode } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Beneficiario } from '@/core/member';
import { hasPermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { getAutorizacoesStatus, PopupGuiaLiberacao } from '@/features/authorizations';
import { ModalInadimplentes } from '@/features/billing';
import { carregarTermoPermissaoTitular } from '@/features/profile';
import { getAbertura, isOffered } from '@/features/publications';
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

export interface Popup {
  (props: PopupProps): ReactNode;
  /** For one that comes and goes with the member's record. */
  isDue?: (member: Beneficiario) => boolean;
}

interface Home {
  /** A pop-up that would lead nowhere is not asked for. */
  canOpen: (route: string) => boolean;
  /** Aborted when this home has gone. */
  signal: AbortSignal;
}

/** Ends the queue with its pop-up, or passes on with nothing. */
type Step = (home: Home) => Promise<Popup | undefined>;

/** Ends the queue all the same. */
const NONE: Popup = () => null;

/** Nobody pressed for any of this: a failure takes no one from their card. */
const QUIETLY = { quiet: true };

const consent: Step = async () => {
  if (!(await canShowModalPermissaoAcesso())) return;
  const answer = await carregarTermoPermissaoTitular(QUIETLY);
  if (!answer.ok || !answer.data) return;
  const termo = answer.data;
  return termo.termo
    ? (props) => <ModalPermissaoAcessoDependente {...props} termo={termo} />
    : NONE;
};

const campaign: Step = async ({ canOpen }) => {
  if (!canOpen('Campanhas') || !hasPermission(F.PAGE_CAMPANHA_INSTITUCIONAL)) return;
  const answer = await getAbertura();
  if (!answer.ok || !answer.data || !isOffered(answer.data, canOpen)) return;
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

const changedRequests: Step = async ({ canOpen }) => {
  if (!canOpen('LiberacaoGuia') || !hasPermission(F.FUNC_SOLICITACOES_POPUP_ALTERACOES)) return;
  const answer = await getAutorizacoesStatus(QUIETLY);
  if (!answer.ok || answer.data.length === 0) return;
  const { data } = answer;
  return (props) => <PopupGuiaLiberacao {...props} data={data} />;
};

const OverdueBills: Popup = (props) => {
  const { usuario, singular } = useAppSelector(({ beneficiario }) => beneficiario);
  const data = usuario?.boletosInadimplentes ?? [];
  return <ModalInadimplentes {...props} data={data} text={singular?.mensagemAvisoInadimplente} />;
};
OverdueBills.isDue = ({ usuario }) => usuario?.deveExibirModalInadimplencia === true;

const overdueBills: Step = async ({ canOpen }) =>
  canOpen('Boletos') && hasPermission(F.PAGE_POPUP_INADIMPLENTE) ? OverdueBills : undefined;

const QUEUE = [consent, campaign, planUse, survey, changedRequests, overdueBills];

/** The first pop-up that is due. Those behind it are not even asked for. */
export async function findPopup(home: Home) {
  for (const step of QUEUE) {
    const popup = home.signal.aborted ? NONE : await step(home);
    if (popup) return popup;
  }
}
