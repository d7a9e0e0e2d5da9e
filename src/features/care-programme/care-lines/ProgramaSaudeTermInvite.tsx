/*
 * Reminds the member of a term that is still unsigned and opens it for reading. The card opens
 * TermoConvite, and signing there sets isAccepted, which turns the card from pending to accepted
 * but leaves the screen open. The member goes on to the list by the close button or the phone's
 * back, which share one function so that either way out is logged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { Icon } from '@/ui/icons/Icon';
import { CardItem } from '@/ui/kit/CardItem';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { ProgramasSaudeRoutes } from './routes';
import { TermoConvite } from './TermoConvite';

/** The term that still waits for the signature of a member who has accepted an invitation. */
export function ProgramaSaudeTermInvite() {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const convite = useParams<ProgramasSaudeRoutes, 'ConviteTermoAceite'>();
  // Only a signature given on this screen sets it; the params aren't asked.
  const [isAccepted, setAccepted] = useState(false);
  const [isOpen, setOpen] = useState(false);

  // Logged whether or not the term has been signed by then.
  function leave() {
    logEvent('zl_linhaCuid_term_exit');
    navigation.navigate('ProgramasSaude');
  }
  useBackPress(leave);

  // A signed term can be opened again, but that no longer counts as reading a pending one.
  function read() {
    if (!isAccepted) logEvent('zl_linhaCuid_term_pendente');
    setOpen(true);
  }

  // TermoConvite learns through isSigned that the signature is there. Each answer given in it is
  // logged under a name that ends in the action.
  return (
    <>
      <Content
        contentContainerStyle={styles.content}
        right={[{ icon: 'thin-close', onPress: leave, size: 14 }]}
        showBackButton={false}
        title="Termo de aceite"
      >
        <Text>
          Para iniciar o cuidado da sua saúde na linha de cuidado, precisamos que você leia e aceite
          as condições descritas no termo.
        </Text>
        <CardItem
          hideShadow
          noChevron
          onPress={read}
          right={<Icon color={colors.green} name="arrow-right" />}
          useZeloraStyle
        >
          <View style={styles.row}>
            <Icon
              color={isAccepted ? colors.lightLimeGreen2 : colors.redButton}
              name={isAccepted ? 'check-circle' : 'info'}
              size={20}
            />
            <View style={flex}>
              <Text weight="bold">Termo de aceite</Text>
              <Text look="caption">{isAccepted ? 'Termo aceito' : 'Pendente de confirmação'}</Text>
            </View>
          </View>
        </CardItem>
      </Content>
      <TermoConvite
        convite={convite}
        isSigned={isAccepted}
        onAccepted={() => setAccepted(true)}
        onAnswer={(action) => logEvent(`zl_linhaCuid_term_${action}`)}
        onClose={() => setOpen(false)}
        visible={isOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.m },
  row: { ...row, gap: space.m },
});
