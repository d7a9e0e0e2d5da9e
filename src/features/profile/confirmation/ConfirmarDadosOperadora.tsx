import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { signOut } from '@/core/session';
import { useSingular, useUsuario } from '@/core/slices';
import { enviarToken } from '@/features/sign-in';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Message } from '@/ui/kit/Message';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';

/** The member chooses where to receive a code. */
export function ConfirmarDadosOperadora() {
  const navigation = useNavigation<ConfirmarDadosOperadoraRoutes>();
  const { logoutOnBackPress } = useParams<
    ConfirmarDadosOperadoraRoutes,
    'ConfirmarDadosOperadora'
  >();
  const goBack = useGoBack();
  const leave = logoutOnBackPress ? signOut : goBack;
  useBackPress(leave);

  const { celularMascara, emailMascara } = useUsuario() ?? {};
  const singular = useSingular();
  const [lacksContact, setLacksContact] = useState(false);

  const [sendSms, isSending] = usePress(() => enviarToken('SMS'), {
    done: () =>
      celularMascara && navigation.navigate('ValidarToken', { tipo: 'SMS', celularMascara }),
  });

  return (
    <Content onBackPress={leave} title="Validar dispositivo">
      <Text look="instruction">
        Antes de continuar, precisamos que você escolha por onde prefere receber o código de
        validação:
      </Text>
      <View style={styles.channels}>
        {singular?.verificacaoPorSMS && (
          <Button
            icons={{ leftIcon: { name: 'phone', color: colors.green, size: 18 } }}
            label="Receber código por SMS"
            loading={isSending}
            loadingColor={colors.green}
            onPress={() => (celularMascara ? sendSms() : setLacksContact(true))}
            type="lightGreen"
            uppercase={false}
          />
        )}
        {singular?.verificacaoEmailOperadora && (
          <Button
            disabled={isSending}
            icons={{ leftIcon: { name: 'email', color: colors.green, size: 18 } }}
            label="Receber código por E-mail"
            onPress={() =>
              emailMascara
                ? navigation.navigate('ConfirmarEmail', { emailMascara })
                : setLacksContact(true)
            }
            type="lightGreen"
            uppercase={false}
          />
        )}
      </View>
      <Message
        isVisible={lacksContact}
        label="Entendi"
        message={singular?.falhaValidacaoDadosOperadora || 'Entre em contato com a sua Corvia'}
        onClose={() => setLacksContact(false)}
        title="Informações incompletas"
      />
    </Content>
  );
}

const styles = StyleSheet.create({
  channels: { gap: space.m, marginTop: space.l },
});
