import { ContaOnlineHome } from '@/features/billing';
import { CampanhaHome, NoticiaHome } from '@/features/publications';
import { NotificacaoUsoPlanoBadge } from '@/features/statements';
import { HomeWidgetModal } from '../popups/HomeWidgetModal';
import { AfterQuestionario } from './AfterQuestionario';

/** What comes over the home by itself, and what keeps its counts. */
export const HomeNotices = ({ isTourPending }: { isTourPending: boolean }) => (
  <>
    <NotificacaoUsoPlanoBadge />
    <HomeWidgetModal show={!isTourPending} />
    <NoticiaHome />
    <CampanhaHome />
    <ContaOnlineHome />
    <AfterQuestionario />
  </>
);
