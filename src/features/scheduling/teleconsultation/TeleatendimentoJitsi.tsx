import { useRef, useState } from 'react';
import { nameOf } from '@/core/member';
import { useAppSelector } from '@/core/store';
import { Meeting, type MeetingHandle } from '@/platform/meeting';
import { meetingAddress } from '@/platform/meetingRoom';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { SiteView } from '@/ui/kit/SiteView';
import { CallAccess, OpenCall } from '@/ui/kit/VideoCall';

const UNSAFE = 'Não foi possível abrir a sala da consulta. Ligue para a sua Corvia.';

interface TeleatendimentoJitsiProps {
  /** A room of the cooperative's meeting server, or a whole address. */
  room: string;
  subject: string;
  /** The member's own name when absent. */
  displayName?: string;
  /** The meeting is over for the member. */
  onClose: () => void;
}

/** A video consultation inside the app. */
export function TeleatendimentoJitsi({
  room,
  subject,
  displayName,
  onClose,
}: TeleatendimentoJitsiProps) {
  const { singular, usuario } = useAppSelector(({ beneficiario }) => beneficiario);
  const meeting = useRef<MeetingHandle>(null);
  const [isOver, setOver] = useState(false);
  const server = singular?.urlJitsiAberturaApp;

  if (!server) {
    return <ErrorState text="Não foi possível carregar a URL do Teleatendimento." />;
  }
  const address = meetingAddress({
    server,
    room,
    subject,
    user: { name: displayName || nameOf(usuario), email: usuario?.email ?? '' },
  });
  if (!address) return <EmptyState text={UNSAFE} title="Sala indisponível" />;
  return (
    <CallAccess>
      <SiteView>
        {(events) => (
          <>
            {!isOver && <OpenCall />}
            <Meeting
              {...events}
              address={address}
              onClose={() => {
                setOver(true);
                onClose();
                meeting.current?.close();
              }}
              ref={meeting}
            />
          </>
        )}
      </SiteView>
    </CallAccess>
  );
}
