import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import type { ResRoutes } from '../routes';

/** The doctor shows a token or a QR code. */
export function ResCompartilhamentoMedicoCompartilharVia() {
  const navigation = useNavigation<ResRoutes>();
  return (
    <View style={styles.box}>
      <Via
        icon={<svgIcons.Key fill={colors.green} height={20} width={20} />}
        label="TOKEN"
        onPress={() => navigation.navigate('ResCompartilhamentoMedicoTokenAutorizador')}
      />
      <View style={styles.line} />
      <Via
        icon={<svgIcons.QrCode fill={colors.green} height={20} width={20} />}
        label="QRCODE"
        onPress={() => navigation.navigate('ResCompartilhamentoMedicoQrCode')}
      />
    </View>
  );
}

const Via = ({ icon, label, onPress }: { icon: ReactNode; label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.via}>
    <View style={styles.disc}>{icon}</View>
    <Text look="footnote" style={flex}>
      {label}
    </Text>
    <svgIcons.ArrowRight />
  </Touchable>
);

const DISC = 40;

const styles = StyleSheet.create({
  box: { ...careCard, paddingHorizontal: space.m },
  via: { ...row, gap: space.m, paddingVertical: space.m },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.lightGreen,
    borderRadius: DISC / 2,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
  line: { backgroundColor: colors.lightGray9, height: 1 },
});
