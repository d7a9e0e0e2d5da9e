/*
 * Lays out the page for a member without consent: what the record is, a card with a switch, and
 * the modal with the term. The one state, isAsked, both turns the switch on and opens the modal,
 * so closing the modal turns the switch off again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogGone } from '@/ui/kit/dialogs';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { ResAutorizacaoCardAcesso } from './ResAutorizacaoCardAcesso';
import {
  ResAutorizacaoTermoModal,
  type ResAutorizacaoTermoModalProps,
} from './ResAutorizacaoTermoModal';
import { ResExplicacao, ResPicture } from './ResExplicacao';

interface ResAutorizacaoProps extends Pick<ResAutorizacaoTermoModalProps, 'autorizar' | 'termo'> {
  /** The record may be shown. */
  onAutorizado: () => void;
  /** Asks for the status again, and with it for the term. */
  reload: () => unknown;
}

/** What a member sees who has not consented to the record. */
export function ResAutorizacao({ autorizar, termo, onAutorizado, reload }: ResAutorizacaoProps) {
  const [isAsked, setAsked] = useState(false);

  // The modal has to be gone before next runs, since the parent may then replace this whole page:
  // by the record after a consent, or by the loading state while a missing term is asked for.
  async function leave(next: () => unknown) {
    setAsked(false);
    await dialogGone();
    next();
  }

  return (
    <View style={styles.page}>
      <ResPicture />
      <Text accessibilityRole="header" look="title" style={styles.title}>
        O que é?
      </Text>
      <ResExplicacao />
      <ResAutorizacaoCardAcesso onSwitchPress={() => setAsked(true)} switchValue={isAsked} />
      <ResAutorizacaoTermoModal
        autorizar={autorizar}
        onAutorizado={() => leave(onAutorizado)}
        onPressFecharTermo={() => setAsked(false)}
        reload={() => leave(reload)}
        termo={termo}
        visible={isAsked}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m },
  title: {
    borderBottomColor: colors.menuBorderGray,
    borderBottomWidth: 1,
    paddingBottom: space.s,
  },
});
