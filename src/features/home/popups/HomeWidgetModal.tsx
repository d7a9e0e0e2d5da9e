import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useInView } from '@/core/hooks';
import { useRouteTest } from '@/core/navigation';
import { getState } from '@/core/store';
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
  const isInView = useInView();
  const [popup, setPopup] = useState<Popup>();

  const run = useEffectEvent((signal: AbortSignal) => {
    // Whoever shows their card by then is not taken away from it by a failure.
    const reporting = { hideSupport: () => !isInView() };
    findPopup({ canOpen, reporting, signal }).then(
      (found) => setPopup(() => found),
      crashReports.error,
    );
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
function InTurn({ popup, show }: { popup: Popup; show: boolean }) {
  const isFocused = useIsFocused();
  const [isClosed, setClosed] = useState(false);
  const isVisible = useTurn(show && isFocused && !isClosed);

  return popup({ isVisible, onClose: () => setClosed(true) });
}
