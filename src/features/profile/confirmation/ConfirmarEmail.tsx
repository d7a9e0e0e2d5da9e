import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { isRefusal } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { useSingular } from '@/core/slices';
import { enviarToken } from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Message } from '@/ui/kit/Message';
import type { TextLook } from '@/ui/looks';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';
import { reasonIn } from './reasonIn';

const NOT_SENT = 'Ocorreu um erro ao confirmar seu e-mail, tente novamente em alguns instantes';

/** A code is sent by e-mail only to who knows the whole address. */
export function ConfirmarEmail() {
  const navigation = useNavigation<ConfirmarDadosOperadoraRoutes>();
  const { emailMascara } = useParams<ConfirmarDadosOperadoraRoutes, 'ConfirmarEmail'>();
  const singular = useSingular()?.nome;
  const [refusal, setRefusal] = useState<string>();

  const [send] = usePress((email: string) => enviarToken('EMAIL', email), {
    done: (_, email) => navigation.navigate('ValidarToken', { tipo: 'EMAIL', email }),
    failed(error) {
      // Without signal nobody has compared the address: it must not be called wrong.
      if (isRefusal(error)) setRefusal(reasonIn(error.message) || NOT_SENT);
      else say('error', NOT_SENT);
      return true;
    },
  });

  return (
    <Content title="Confirme seu e-mail">
      <Text look="instruction" style={{ marginBottom: space.m }}>
        Você deve confirmar seu e-mail cadastrado na {singular || 'sua Corvia'}
      </Text>
      <Hint email={emailMascara} look="detail" />
      <Form
        campos={[
          {
            type: 'email',
            field: { name: 'email', required: true },
            props: { label: 'Confirme seu e-mail acima' },
          },
        ]}
        onSubmit={({ email }) => send(email)}
        submitButton={{ label: 'Confirmar e-mail' }}
      />
      <Message
        isVisible={refusal !== undefined}
        label="Entendi"
        onClose={() => setRefusal(undefined)}
        title="E-mail não confere"
      >
        <Text color={colors.red} style={{ marginVertical: space.m }}>
          O e-mail informado não confere com o cadastro existente na {singular || 'sua Corvia'}
        </Text>
        <Hint email={emailMascara} look="note" />
        <Text look="instruction">{refusal}</Text>
      </Message>
    </Content>
  );
}

const Hint = ({ email, look }: { email: string; look: TextLook }) => (
  <HelperMessage color={colors.darkYellow}>
    <Text color={colors.darkYellow} look={look}>
      Dica de e-mail:{' '}
      <Text color={colors.darkYellow} look={look} weight="semibold">
        {email}
      </Text>
    </Text>
  </HelperMessage>
);
