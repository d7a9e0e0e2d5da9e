import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { svgIcons } from '@/ui/icons/svgIcons';
import { afterDialog } from '@/ui/kit/dialogs';
import { Loading } from '@/ui/kit/Loading';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { openCardPdf, prepareCardPdf, saveCardPdf, shareCardPdf } from './cardPdf';

interface ModalShareCartaoOfflineProps {
  cartao: Cartao;
  visible: boolean;
  onClose: () => void;
}

/** The card as a PDF: to open on this phone, or to hand to somebody. */
export const ModalShareCartaoOffline = ({
  cartao,
  visible,
  onClose,
}: ModalShareCartaoOfflineProps) => (
  <ModalBottom
    header={{ label: 'Cartão Virtual', style: styles.header }}
    modal={{
      isVisible: visible,
      mayLeave: true,
      onBackdropPress: onClose,
      backDropOpacity: 0.7,
    }}
  >
    <Ways cartao={cartao} onClose={onClose} />
  </ModalBottom>
);

/** They end with the sheet: a file that is ready only later opens over nothing else. */
function Ways({ cartao, onClose }: Omit<ModalShareCartaoOfflineProps, 'visible'>) {
  const handOver = (go: (uri: string, cartao: Cartao) => void) => ({
    done(uri: string) {
      onClose();
      afterDialog(() => go(uri, cartao));
    },
    failed: onClose,
  });
  const [open, isOpening] = usePress(saveCardPdf, handOver(openCardPdf));
  const [share, isSharing] = usePress(prepareCardPdf, handOver(shareCardPdf));

  return (
    <>
      <Row
        icon={svgIcons.IconDownload}
        isBusy={isOpening}
        label={isOpening ? 'Preparando cartão...' : 'Baixar PDF'}
        onPress={() => open(cartao)}
      />
      <View style={styles.line} />
      <Row
        icon={svgIcons.IconCompartilhar}
        isBusy={isSharing}
        label={isSharing ? 'Preparando arquivo...' : 'Compartilhar'}
        onPress={() => share(cartao)}
      />
    </>
  );
}

interface RowProps {
  icon: ComponentType;
  label: string;
  isBusy: boolean;
  onPress: () => void;
}

const Row = ({ icon: Picture, label, isBusy, onPress }: RowProps) => (
  <Touchable accessibilityLabel={label} aria-busy={isBusy} onPress={onPress} style={styles.row}>
    {isBusy ? <Loading color={colors.green} /> : <Picture />}
    <Text color={colors.green} look="lead" style={flex}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  header: { backgroundColor: colors.lightGray },
  row: { ...row, gap: space.m, paddingVertical: space.m },
  line: { backgroundColor: colors.lightGray, height: 1 },
});
