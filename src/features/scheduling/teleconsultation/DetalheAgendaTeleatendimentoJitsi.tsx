import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { nameOf } from '@/core/member';
import { useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { openOutside } from '@/platform/openOutside';
import { Header } from '@/ui/kit/Header';
import { useClose, useGoBack } from '@/ui/kit/useGoBack';
import { Page } from '@/ui/styleGuide';
import type { AgendaMedicaRoutes } from '../appointments/routes';
import { TeleatendimentoJitsi } from './TeleatendimentoJitsi';

const SUBJECT = 'Teleatendimento';

/** The consultation's room. */
export function DetalheAgendaTeleatendimentoJitsi() {
  const { agendamento, cartao } = useParams<AgendaMedicaRoutes, 'AgendaTeleatendimento'>();
  const server = useSingular()?.urlJitsiAberturaApp;
  const link = agendamento.linkTeleAtendimentoOnline;
  const close = useClose();

  if (!link) return null;
  if (!server) return <OutsideRoom link={link} />;
  return (
    <View style={Page}>
      {/* The room's own way out is of no use while its page has not come. */}
      <Header label={SUBJECT} type="arrow" />
      <TeleatendimentoJitsi
        displayName={nameOf(cartao)}
        onClose={close}
        room={link.replace(server, '')}
        subject={SUBJECT}
      />
    </View>
  );
}

/** The face check ends here also where the cooperative has no meeting server. */
function OutsideRoom({ link }: { link: string }) {
  const goBack = useGoBack();
  const leave = useEffectEvent(() => {
    openOutside(link);
    goBack();
  });
  useEffect(() => leave(), []);
  return null;
}
