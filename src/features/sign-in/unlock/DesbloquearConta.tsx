import { useBackPress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { signOut } from '@/core/session';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { colors } from '@/ui/theme';
import { Framed } from './Framed';
import type { DesbloquearContaRoutes } from './routes';

export function DesbloquearConta() {
  const navigation = useNavigation<DesbloquearContaRoutes>();
  useBackPress(signOut);

  return (
    <Content onBackPress={signOut} title="Conta bloqueada">
      <Framed>
        <HelperMessage
          color={colors.darkRed2}
          text="Cadastro bloqueado. Por questões de segurança, você precisará fazer a troca da sua senha."
        />
        <Button
          label="Trocar senha"
          onPress={() => navigation.navigate('ConfirmarDados')}
          type="lightGreen"
        />
      </Framed>
    </Content>
  );
}
