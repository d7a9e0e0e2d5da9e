import { useEffect } from 'react';
import { useBackPress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { followRecord, signOut } from '@/core/session';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { colors } from '@/ui/theme';
import { Framed } from './Framed';
import type { DesbloquearContaRoutes } from './routes';

export function DesbloquearConta() {
  const navigation = useNavigation<DesbloquearContaRoutes>();
  useBackPress(signOut);
  // Who signs in with the new password may still be told that they need one.
  useEffect(() => void followRecord(), []);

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
