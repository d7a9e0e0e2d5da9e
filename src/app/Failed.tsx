import { StyleSheet, View } from 'react-native';
import { signOut } from '@/core/session';
import { useAppSelector } from '@/core/store';
import { EXPLANATIONS, type Failure } from '@/ui/Boundary';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface FailedProps extends Failure {
  title: string;
  goBack?: () => void;
}

/** Stands for what cannot be shown. With no way back, the way out lies behind it: so it has one. */
export function Failed({ title, blame, retry, goBack }: FailedProps) {
  const hasSession = useAppSelector(({ auth, beneficiario }) =>
    Boolean(auth.isAuthenticated || beneficiario.usuario),
  );

  const leave = async () => {
    await signOut();
    retry();
  };

  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" look="title" style={styles.text}>
        {title}
      </Text>
      <Text look="instruction" style={[styles.text, styles.explanation]}>
        {EXPLANATIONS[blame]}
      </Text>
      <Button label="Tentar novamente" onPress={retry} stretch type="green" />
      {goBack && <Button label="Voltar" onPress={goBack} stretch type="transparentTextGreen" />}
      {!goBack && hasSession && (
        <Button label="Sair da conta" onPress={leave} stretch type="transparentTextGreen" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    backgroundColor: colors.white,
    flex: 1,
    gap: space.s,
    justifyContent: 'center',
    padding: space.xl,
  },
  text: { textAlign: 'center' },
  explanation: { marginBottom: space.m },
});
