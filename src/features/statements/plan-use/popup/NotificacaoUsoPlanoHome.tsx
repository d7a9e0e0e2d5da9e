import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import { Link } from '@/ui/kit/Link';
import { Modal } from '@/ui/kit/Modal';
import type { PopupProps } from '@/ui/kit/Notice';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import { usos } from '../../topics';
import { listedIn, type NotificacaoUso } from '../notificacao';
import { useAvaliacao } from '../rating/useAvaliacao';
import { getNotificacoesHistorico } from '../services';
import { NotificacaoUsoPlanoCard } from './NotificacaoUsoPlanoCard';
import { NotificacaoUsoPlanoCarousel } from './NotificacaoUsoPlanoCarousel';
import { ignoreModal } from './pause';

const TITLE = 'Avalie o atendimento';

/** Lower than this, as above a keyboard, the box has room for its card alone. */
const CRAMPED = 400;

function shareOf(windowHeight: number) {
  if (windowHeight < 700) return 0.88;
  return device.os === 'android' ? 0.82 : 0.72;
}

/**
 * The uses that wait for an answer, card after card. How far the member has come is kept here: what
 * is inside the modal goes whenever a screen covers the home.
 */
export function NotificacaoUsoPlanoHome({
  historicoUso,
  isVisible,
  onClose,
}: PopupProps & { historicoUso: NotificacaoUso[] }) {
  const window = useWindowDimensions();
  const [isCramped, setCramped] = useState(false);
  // They may be answered elsewhere while another screen covers the home.
  const history = useLoad(getNotificacoesHistorico, [], { of: usos, given: [] });
  const notices = historicoUso.map((each) => listedIn(history.data, each) ?? each);
  const [current, setCurrent] = useState(0);
  const [turned, setTurned] = useState<number>();
  const avaliacao = useAvaliacao(turned === undefined ? undefined : notices[turned]);
  const width = Math.round(window.width * 0.92);

  function leave(index: number) {
    if (index === notices.length - 1) onClose();
    else setCurrent(index + 1);
  }

  function putOff() {
    onClose();
    ignoreModal().catch(crashReports.error);
  }

  return (
    <Modal
      backDropOpacity={0.8}
      dismissible={false}
      isVisible={isVisible}
      name={TITLE}
      type="center"
    >
      <View style={styles.frame}>
        <View
          onLayout={({ nativeEvent }) => setCramped(nativeEvent.layout.height < CRAMPED)}
          style={[styles.box, { height: window.height * shareOf(window.height), width }]}
        >
          {!isCramped && (
            <View style={styles.heading}>
              <Text accessibilityRole="header" look="title" style={TextCenter}>
                {TITLE}
              </Text>
              <Text look="caption" style={TextCenter}>
                A sua avaliação contribui para melhoria continua do nosso atendimento
              </Text>
            </View>
          )}
          <NotificacaoUsoPlanoCarousel
            current={current}
            historicoUso={notices}
            renderCard={(item, index) => (
              <NotificacaoUsoPlanoCard
                avaliacao={index === turned ? avaliacao : undefined}
                next={() => leave(index)}
                notificacao={item}
                onPressAvaliar={() => setTurned(index)}
              />
            )}
            width={width}
          />
        </View>
        <Link config={LINK} label="Me lembrar depois" onPress={putOff} style={styles.link} />
      </View>
    </Modal>
  );
}

const LINK = {
  color: colors.white,
  size: 14,
  fontFamily: fonts.corviaSansSemiBold,
  backgroundColor: colors.transparent,
  onClickBackgroundColor: colors.transparent,
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', flexShrink: 1 },
  box: { backgroundColor: colors.darkWhite, borderRadius: 16, flexShrink: 1, overflow: 'hidden' },
  heading: { gap: space.xs, padding: space.m },
  link: { marginTop: space.m, paddingBottom: space.s },
});
