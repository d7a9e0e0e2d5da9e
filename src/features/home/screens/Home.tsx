import { StyleSheet, View } from 'react-native';
import { clearToken } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { logout, useAppDispatch } from '@/core/store';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';

export function Home() {
  const dispatch = useAppDispatch();
  const usuario = useUsuario();

  const leave = async () => {
    await clearToken();
    dispatch(logout());
  };

  return (
    <View style={styles.page}>
      <Text size={22} weight="semibold">
        Olá, {usuario?.nomeSocial || usuario?.nome}
      </Text>
      <Button label="Sair" onPress={leave} type="lightGreen" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    backgroundColor: colors.white,
    flex: 1,
    gap: padding.padding * 2,
    justifyContent: 'center',
    padding: padding.padding,
  },
});
