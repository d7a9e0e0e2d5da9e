import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { IconLink } from './IconLink';

/** What has no handler is not offered. */
export interface BoletoActionsProps {
  /** Of the bill: for who hears them, it tells its actions from those of others. */
  valor: string;
  onPressFaturaDetalhada?: () => void;
  onPressEnviarPorEmail?: () => void;
  onPressVerBoleto?: () => void;
}

export const BoletoActions = ({
  valor,
  onPressFaturaDetalhada: detail,
  onPressEnviarPorEmail: mail,
  onPressVerBoleto: see,
}: BoletoActionsProps) => (
  <>
    {detail && (
      <Touchable
        accessibilityLabel={`Fatura detalhada ${valor}`}
        onPress={detail}
        style={styles.line}
      >
        <Text look="label" style={flex}>
          Fatura detalhada
        </Text>
        <Icon color={colors.green} name="arrow-right" size={10} />
      </Touchable>
    )}
    {(mail || see) && (
      <View style={styles.line}>
        {mail && (
          <IconLink
            icon={svgIcons.IconEnviarEmail}
            label="Enviar por email"
            of={valor}
            onPress={mail}
          />
        )}
        {mail && see && <View style={styles.divider} />}
        {see && <IconLink icon={svgIcons.IconBoleto} label="Ver boleto" of={valor} onPress={see} />}
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  line: { ...row, borderColor: colors.lightGray9, borderTopWidth: 1, gap: space.s, minHeight: 48 },
  divider: { backgroundColor: colors.lightGray6, height: 20, width: 1 },
});
