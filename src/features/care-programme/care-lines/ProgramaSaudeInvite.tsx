/*
 * Shows an invitation to a care line and sends the member's answer. Accepting one without a term
 * ends at the list, while one with a term opens TermoConvite over this screen, and signing there
 * ends at the list. Refusing leads to a screen of its own. An invitation that can no longer be
 * answered leads back to the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { announcePoints } from '@/features/points';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { type Convite, isTermoPendente } from './records';
import type { ProgramasSaudeRoutes } from './routes';
import { acceptConviteProgramaSaude, refuseConviteProgramaSaude } from './services';
import { TermoConvite, WELCOME } from './TermoConvite';

/**
 * Missing parts have substitutes: without nomeSingular the sender is Corvia, without
 * mensagemConvite the plain question is asked, and without telefoneContato the last sentence ends
 * before the phone number. The line breaks in the template are part of the text on the screen.
 */
function textOf({ nomeSingular, nomeProgramaSaude, mensagemConvite, telefoneContato }: Convite) {
  const question = `Você aceita participar da linha de cuidado ${nomeProgramaSaude ?? ''}?`;
  const call = telefoneContato ? ` ou ligue para ${telefoneContato}` : '';
  return `A ${nomeSingular || 'Corvia'} gostaria de cuidar da sua saúde junto com você.

${mensagemConvite || question}

Para mais informações acesse no APP a área Vizar ezave > Linha de cuidado${call}.`;
}

/** Asks the member into a care line. Where that has a term, it is signed right after. */
export function ProgramaSaudeInvite() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const convite = useParams<ProgramasSaudeRoutes, 'ConviteProgramaSaude'>();
  const { id, nomeSingular: operadora, termo } = convite;
  // Starts as true when only the term is pending, so that the button opens the term and sends no
  // second acceptance.
  const [isAccepted, setAccepted] = useState(isTermoPendente(convite));
  const [isTermOpen, setTermOpen] = useState(false);

  const leave = () => navigation.navigate('ProgramasSaude');
  // The phone's back goes to the list too, just as the close button does.
  useBackPress(leave);

  // Answered on another phone, or withdrawn: the list shows what became of it.
  const endGone = useLeadOn(leave);
  const [accept, isAccepting] = usePress(() => acceptConviteProgramaSaude(id), {
    taken({ gamificacao }) {
      // Must be set even when a term follows: a member who closes the term unsigned finds this
      // screen again, and the button then has to reopen the term, not accept anew.
      setAccepted(true);
      // While a term is still to be signed, neither the points nor the welcome are announced here.
      if (termo) return;
      // A missing notificacao counts as true, but an explicit false stays false.
      if (gamificacao)
        announcePoints({ ...gamificacao, notificacao: gamificacao.notificacao ?? true });
      say('success', WELCOME);
    },
    refused: endGone,
    done: () => (termo ? setTermOpen(true) : leave()),
  });

  const endRefused = useLeadOn(() => {
    // No gesture leads back to an invitation that has its answer.
    leave();
    navigation.navigate('ConviteRecusadoProgramaSaude', { operadora });
  });
  const [refuse, isRefusing] = usePress(() => refuseConviteProgramaSaude(id), {
    taken: endRefused,
    refused: endGone,
  });

  // Before acceptance the button sends it. After that it reopens the term if there is one, and
  // otherwise only the way to the list is left.
  function join() {
    logEvent('zl_linhaCuid_convite_aceite');
    if (!isAccepted) void accept();
    else if (termo) setTermOpen(true);
    else leave();
  }

  function decline() {
    logEvent('zl_linhaCuid_convite_recusa');
    void refuse();
  }

  // Each button is disabled while the other's request runs, so an acceptance and a refusal can't
  // be under way together.
  return (
    <>
      <Content
        right={[{ icon: 'thin-close', onPress: leave, size: 14 }]}
        showBackButton={false}
        title="Convite para linha de cuidado"
      >
        <Text>{textOf(convite)}</Text>
        <View style={styles.buttons}>
          <Button
            bold={false}
            disabled={isAccepting}
            label="Não quero participar"
            loading={isRefusing}
            loadingColor={colors.green}
            onPress={decline}
            type="transparentTextGreen"
            uppercase={false}
          />
          <Button
            disabled={isRefusing}
            label="quero participar"
            loading={isAccepting}
            loadingColor={colors.green}
            onPress={join}
            type="lightGreen"
          />
        </View>
      </Content>
      <TermoConvite
        convite={convite}
        onAccepted={leave}
        onClose={() => setTermOpen(false)}
        visible={isTermOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: space.s, marginTop: space.l } });
