/*
 * Signs the member in to the benefits club and opens the site that the answer leads to. The form's
 * values go through `signIn`, whose promise `openSite` turns into an address; after that the
 * screen goes back to where it was opened from. Both fields are required, so an incomplete form
 * sends nothing.
 */
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { openSite } from './openSite';
import { postLoginClubeBeneficios } from './services';

/** The back end's reason, told by the call, says nothing of what it hindered. */
async function signIn(values: Parameters<typeof postLoginClubeBeneficios>[0]) {
  const page = await postLoginClubeBeneficios(values);
  if (!page.ok && !page.dropped) say('error', 'Não foi possível realizar o login.');
  // The outcome is passed on unchanged, failure included, so `openSite` can see that there is no
  // page to take an address from.
  return page;
}

export function EntrarClubeBeneficios() {
  const goBack = useGoBack();
  // The sign-in is handed over as a promise, so that `openSite` starts within the press. A refused
  // one comes back as its own failure, and the member stays on the form.
  const [enter, isSending] = usePress(
    (values: Parameters<typeof signIn>[0]) => openSite(signIn(values)),
    { done: goBack },
  );

  return (
    <Content fixedBar title="CLUBE DE BENEFÍCIOS">
      <Form
        campos={[
          {
            type: 'text',
            field: { name: 'usuario', required: true },
            props: { label: 'Usuário', autoCapitalize: 'none', autoComplete: 'username' },
          },
          {
            type: 'password',
            field: { name: 'senha', required: true },
            props: { label: 'Senha' },
          },
        ]}
        header={<Text style={styles.header}>Para acessar informe seu usuário e senha.</Text>}
        onSubmit={enter}
        submitButton={{ label: 'ENTRAR', loading: isSending }}
      />
    </Content>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: space.m } });
