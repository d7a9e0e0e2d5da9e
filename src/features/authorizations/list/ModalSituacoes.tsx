import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSingular } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { HTML } from '@/ui/kit/HTML';
import { Modal } from '@/ui/kit/Modal';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { looks } from '@/ui/looks';
import { confirmContainer, TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CapsuleSituacao } from '../situations/CapsuleSituacao';
import { getListSituacao } from '../situations/getListSituacao';

const TITLE = 'Entenda abaixo a situação de suas autorizações';
const HELP_TEXT = { ...TextStyleGuide, fontSize: looks.note.size };

export function ModalSituacoes({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { height } = useWindowDimensions();
  const situacoes = getListSituacao(useSingular(), true);

  return (
    <Modal isVisible={visible} name={TITLE} onBackdropPress={onClose} type="center">
      <View style={[confirmContainer, styles.box, { maxHeight: height * 0.75 }]}>
        <Text accessibilityRole="header" look="heading">
          {TITLE}
        </Text>
        <ModalScroll bounces={false} persistentScrollbar>
          {situacoes.map(({ situacao, situacaoDesc, textoAjuda }, place) => (
            <View key={situacao} style={[styles.entry, place > 0 && styles.further]}>
              <CapsuleSituacao situacao={situacao} situacaoDesc={situacaoDesc} />
              <HTML baseFontStyle={HELP_TEXT} source={{ html: textoAjuda }} />
            </View>
          ))}
        </ModalScroll>
        <Button label="Ok" onPress={onClose} type="green" />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.s },
  entry: { gap: space.xs, paddingVertical: space.s },
  further: { borderColor: colors.menuBorderGray, borderTopWidth: StyleSheet.hairlineWidth },
});
