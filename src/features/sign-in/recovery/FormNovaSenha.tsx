/*
 * Sets a new password for the owner of a recovery token and then updates the password kept on the
 * phone if it belongs to the same login. The form sends both entries with the token; once the
 * change is taken, the follow-up steps run in order and a dialog confirms it, whose next step is
 * `onDone`. Somebody who has left the screen by then gets a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInView, usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { followRecord, useFluxoDesbloqueio } from '@/core/session';
import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { campoConfirmSenha } from '../components/camposRepetidos';
import { isSameLogin } from '../sameLogin';
import { useRenewCredential } from '../useRenewCredential';
import { alterarSenha, type DonoDoLink } from './services';

/**
 * Shared by the dialog and the toast, so both report the change in the same words.
 */
const CHANGED = 'Nova senha cadastrada';

interface FormNovaSenhaProps {
  /**
   * Decides whose name and e-mail are shown, and whether the strong or the plain password field is
   * used.
   */
  dono: DonoDoLink;
  token: string;
  onDone: () => void;
}

interface NovaSenha {
  senha: string;
  confirmaSenha: string;
}

export function FormNovaSenha({ dono, token, onDone }: FormNovaSenhaProps) {
  // Undefined when nobody is signed in, and then the kept credential isn't touched.
  const signedIn = useUsuario()?.email;
  const [legacyPrompt, renewCredential] = useRenewCredential();
  const isBlocked = useFluxoDesbloqueio();
  const isInView = useInView();
  const [isChanged, setChanged] = useState(false);

  // The confirmation is sent too, since the service expects the token and both entries in one
  // body.
  const [change] = usePress((senhas: NovaSenha) => alterarSenha({ token, ...senhas }), {
    // The record is followed without waiting for it, whereas the credential is awaited: the
    // confirmation below must not appear before that renewal has ended.
    async taken(_, { senha }) {
      // A new password is what ends the block.
      if (isBlocked) void followRecord();
      // The link may be for another login than the one that the phone keeps.
      if (signedIn && isSameLogin(signedIn, dono.email))
        await renewCredential({ username: signedIn, password: senha });
      setChanged(true);
      // `isInView` is called here, after the waiting, because the member may have moved to another
      // page since the press.
      if (!isInView()) say('success', CHANGED);
    },
  });

  return (
    <>
      <View style={styles.owner}>
        <Text look="strong">Cadastre uma nova senha de acesso para:</Text>
        <Text look="label">{dono.nome}</Text>
        <Text color={colors.grayLight} look="detail">
          E-mail: {dono.email}
        </Text>
        <Text look="instruction">
          A nova senha será solicitada em seu próximo acesso no aplicativo
        </Text>
      </View>
      <Form
        campos={[
          {
            type: dono.habilitarSenhaForte ? 'strong-password' : 'password',
            field: { name: 'senha', required: true },
            props: { label: 'Nova senha', autoComplete: 'new-password' },
          },
          campoConfirmSenha('confirmaSenha', 'Confirme sua nova senha', 'senha'),
        ]}
        onSubmit={change}
        submitButton={{ label: 'Concluir' }}
      />
      <Message
        dismissible={false}
        isVisible={isChanged}
        message="Sua nova senha será necessária para o seu próximo acesso ao aplicativo"
        onClose={() => setChanged(false)}
        next={onDone}
        title={CHANGED}
      />
      {legacyPrompt}
    </>
  );
}

const styles = StyleSheet.create({
  owner: { gap: space.s, marginBottom: space.l },
});
