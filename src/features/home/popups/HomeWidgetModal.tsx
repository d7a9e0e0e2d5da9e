import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRouteTest } from '@/core/navigation';
import { getState, useAppSelector } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { crashReports } from '@/platform/crashReports';
import { Boundary } from '@/ui/Boundary';
import { useTurn } from '@/ui/kit/useTurn';
import { lazyComponent } from '@/ui/lazyComponent';
import { findPopup, type Popup } from './queue';

const ModalLembreteTrocarSenha = lazyComponent(
  () => import('./ModalLembreteTrocarSenha'),
  'ModalLembreteTrocarSenha',
);

/** The pop-ups of one home: the password reminder, and the first of the queue that is due. */
export function HomeWidgetModal({ show }: { show: boolean }) {
  const [reminder] = useState(passwordReminder);
  const queued = useQueue();

  return (
    <>
      <Boundary>{reminder && <InTurn popup={reminder} show={show} />}</Boundary>
      <Boundary>{queued && <InTurn popup={queued} show={show} />}</Boundary>
    </>
  );
}

function passwordReminder(): Popup | undefined {
  const { singular } = getState().beneficiario;
  if (!singular?.habilitarPeriodoTrocaSenha || !singular.avisarUsuarioTrocarSenha) return;
  const message = singular.mensagemAvisoUsuarioTrocaSenha;
  return (props) => <ModalLembreteTrocarSenha {...props} message={message} />;
}

/** Runs the queue once, when the home has been drawn. */
function useQueue() {
  const canOpen = useRouteTest();
  const [popup, setPopup] = useState<Popup>();

  const run = useEffectEvent((signal: AbortSignal) => {
    findPopup({ canOpen, signal }).then((found) => setPopup(() => found), crashReports.error);
  });

  useEffect(() => {
    const life = new AbortController();
    const cancel = appEvents.whenIdle(() => run(life.signal));
    return () => {
      cancel();
      life.abort();
    };
  }, []);

  return popup;
}

/** Shows a pop-up over the home alone: it waits for other dialogs, and gives way to other screens. */
function InTurn({ popup: Popup, show }: { popup: Popup; show: boolean }) {
  const isFocused = useIsFocused();
  const isDue = useAppSelector(({ beneficiario }) => Popup.isDue?.(beneficiario) ?? true);
  const [news, setNews] = useState({ count: 0, isDue: false, isClosed: false });
  // What is due once more is another pop-up: closing the first has not closed it.
  if (news.isDue !== isDue) setNews({ count: news.count + Number(isDue), isDue, isClosed: false });
  const isVisible = useTurn(show && isFocused && isDue && !news.isClosed);

  const close = () => setNews((present) => ({ ...present, isClosed: true }));
  return news.count > 0 && <Popup isVisible={isVisible} key={news.count} onClose={close} />;
}
