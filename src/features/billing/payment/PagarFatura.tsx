import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { BoletoAPagar } from './BoletoAPagar';
import { CopyButton, type CopyButtonProps } from './CopyButton';

/** The ways in which this bill can be paid. */
export const PagarFatura = () => (
  <BoletoAPagar title="Como deseja pagar?">
    {(boleto) => (
      <>
        {Boolean(boleto.codigoPixQrcode) && (
          <>
            <Way
              boleto={boleto}
              icon={<svgIcons.IconPix />}
              title="Código PIX"
              type="copy-pix-code"
            />
            <View style={styles.divider} />
            <Way
              boleto={boleto}
              icon={<Icon color={colors.black} name="qr-code" size={24} />}
              title="QR Code"
              type="generate-qr-code"
            />
            <View style={styles.divider} />
          </>
        )}
        {Boolean(boleto.codigoBarra) && (
          <Way
            boleto={boleto}
            icon={<svgIcons.Barcode fill={colors.black} />}
            title="Código de barras"
            type="copy-bar-code"
          />
        )}
      </>
    )}
  </BoletoAPagar>
);

interface WayProps extends CopyButtonProps {
  icon: ReactNode;
  title: string;
}

const Way = ({ icon, title, ...button }: WayProps) => (
  <View style={styles.way}>
    {icon}
    <Text style={flex}>{title}</Text>
    <CopyButton {...button} />
  </View>
);

const styles = StyleSheet.create({
  way: { ...row, gap: space.m, paddingVertical: space.m },
  divider: { backgroundColor: colors.menuBorderGray, height: 1 },
});
