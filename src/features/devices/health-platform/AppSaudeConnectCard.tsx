import { StyleSheet, View } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { Checkbox } from '@/forms/Checkbox';
import { device } from '@/platform/device';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Shadow } from '@/ui/kit/Shadow';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const PLATFORMS = {
  ios: { name: 'Apple Health', Mark: svgIcons.AppleHealth },
  android: { name: 'Conexão Saúde Google', Mark: svgIcons.AndroidHealth },
};

interface AppSaudeConnectCardProps {
  isConnected: boolean;
  isBusy: boolean;
  onPress: () => void;
  /** It stands where it can be disconnected; elsewhere it says where that is. */
  isSetting?: boolean;
}

/** Tells what the phone's health platform is for, and connects it. */
export function AppSaudeConnectCard({
  isConnected,
  isBusy,
  onPress,
  isSetting = false,
}: AppSaudeConnectCardProps) {
  const { name, Mark } = PLATFORMS[device.os];

  return (
    <View style={[styles.card, isConnected && styles.connected]}>
      <View style={styles.head}>
        <Text accessibilityRole="header" look="heading" style={flex} weight="bold">
          {name}
        </Text>
        <Shadow containerStyle={styles.tile}>
          <Mark height={35} width={35} />
        </Shadow>
      </View>
      <Text look="detail">
        {`Ao conectar o Pelmavoria ao ${name}, seus dados de medições, como passos, glicemia e frequência cardíaca, serão sincronizados.`}
      </Text>
      {isSetting && <MinhasMedicoes />}
      <View style={styles.switch}>
        <Checkbox
          disabled={isBusy}
          label={isConnected ? 'Conectado' : 'Conectar'}
          onChange={onPress}
          style={flex}
          useZeloraStyle
          value={isConnected}
        />
        {isBusy && <Loading color={colors.green} />}
      </View>
      {!isSetting && (
        <Text look="footnote">
          Você poderá desconectar em <Strong>Aplicativo de saúde</Strong> no seu{' '}
          <Strong>Perfil</Strong>.
        </Text>
      )}
    </View>
  );
}

const Strong = ({ children }: { children: string }) => (
  <Text look="footnote" weight="semibold">
    {children}
  </Text>
);

function MinhasMedicoes() {
  const navigation = useNavigation<Record<string, undefined>>();
  const exists = useCanOpen('Medicoes');
  if (device.os !== 'ios' || !exists) return null;

  return (
    <Touchable onPress={() => navigation.navigate('Medicoes')} style={styles.link}>
      <Text style={flex}>Acessar minhas medições</Text>
      <Icon color={colors.green} name="thin-arrow-right" size={14} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.lightGray4,
    borderColor: colors.borderGrayDark,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    // Room for the tile, which stands out above.
    marginTop: space.m,
    padding: space.m,
  },
  connected: { borderColor: colors.card.beneficiario.primary },
  head: { alignItems: 'flex-start', flexDirection: 'row', gap: space.m },
  tile: {
    alignSelf: 'auto',
    backgroundColor: colors.white,
    borderRadius: 8,
    marginTop: -space.l - space.s,
    padding: space.s,
  },
  link: { ...row, gap: space.s, minHeight: 44 },
  switch: {
    ...row,
    borderTopColor: colors.borderGrayDark,
    borderTopWidth: 1,
    marginBottom: -space.s,
    minHeight: 44,
    paddingTop: space.s,
  },
});
