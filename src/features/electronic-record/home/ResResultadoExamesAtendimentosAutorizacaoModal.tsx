/*
 * Draws the modal over the record, with the explanation and the switch that withdraws the consent.
 * It keeps no state: the parent decides when it is visible, sends the withdrawal and closes it
 * afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { ResAutorizacaoCardAcesso } from './ResAutorizacaoCardAcesso';
import { ResExplicacao, ResPicture } from './ResExplicacao';

interface ResResultadoExamesAtendimentosAutorizacaoModalProps {
  visible: boolean;
  close: () => void;
  hasConcentimento: boolean;
  onSwitchPress: () => void;
  /**
   * True while the withdrawal is under way. The switch shows hasConcentimento && !loading, so it
   * goes off at the press; after a refusal hasConcentimento is still true, and it would stand on
   * again.
   */
  loading: boolean;
}

const TITLE = 'O que é resultado de exames e atendimentos';
/**
 * Sizes the icon and goes into slopAround too, so the touch area follows what is drawn.
 */
const CROSS = 16;

/** Tells who reads the record what it is, and takes the consent back. */
export const ResResultadoExamesAtendimentosAutorizacaoModal = ({
  visible,
  close,
  hasConcentimento,
  onSwitchPress,
  loading,
}: ResResultadoExamesAtendimentosAutorizacaoModalProps) => (
  <Modal isVisible={visible} name={TITLE} onBackdropPress={close} type="center">
    <View style={styles.box}>
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          look="headline"
          // Larger, it would leave a small phone no room for the rest.
          maxFontSizeMultiplier={1.2}
          style={flex}
        >
          {TITLE}
        </Text>
        <Touchable
          accessibilityLabel="Fechar"
          disabled={loading}
          hitSlop={slopAround(CROSS)}
          onPress={close}
        >
          <svgIcons.CloseThin height={CROSS} width={CROSS} />
        </Touchable>
      </View>
      <ModalScroll contentContainerStyle={styles.body} style={styles.scroll}>
        <ResPicture />
        <ResExplicacao centred />
        <ResAutorizacaoCardAcesso
          loading={loading}
          onSwitchPress={onSwitchPress}
          switchValue={hasConcentimento && !loading}
        />
      </ModalScroll>
      <Button label="Fechar" loading={loading} onPress={close} type="green" />
    </View>
  </Modal>
);

/**
 * The box and its scroll area may shrink, so on a small screen the middle scrolls while the
 * heading and the button stay in view. The negative margin undoes the padding of the box, and the
 * body puts the same amount back.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.white,
    borderRadius: 16,
    flexShrink: 1,
    gap: space.m,
    padding: space.m,
  },
  header: { flexDirection: 'row', gap: space.m },
  // As wide as the box, so that it cuts no frame.
  scroll: { flexGrow: 0, flexShrink: 1, marginHorizontal: -space.m },
  body: { gap: space.m, paddingHorizontal: space.m },
});
