import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Form } from '@/forms/Form';
import { Message } from '@/ui/kit/Message';
import { campoConfirmEmail } from '../components/camposRepetidos';
import type { AuthRoutes } from '../routes';
import { useCorrecao } from './draft';
import { RecoveryContent } from './RecoveryContent';
import { type NovoEmail, recuperarEmail } from './services';

export function AlterarEmail() {
  const navigation = useNavigation<Pick<AuthRoutes, 'Entrar'>>();
  const draft = useCorrecao();
  const [isChanged, setChanged] = useState(false);

  const [change] = usePress((emails: NovoEmail) => recuperarEmail({ ...draft.data, ...emails }), {
    done: () => setChanged(true),
  });

  return (
    <RecoveryContent heading="Conclua registrando o novo e-mail" title="Recuperação de e-mail">
      <Form
        campos={[
          {
            type: 'email',
            field: { name: 'emailNovo', required: true },
            props: { label: 'Novo e-mail' },
          },
          campoConfirmEmail('Confirme o novo e-mail', 'emailNovo'),
        ]}
        draft={draft}
        onSubmit={change}
        submitButton={{ label: 'Concluir' }}
      />
      <Message
        dismissible={false}
        isVisible={isChanged}
        message="Por questões de segurança, um e-mail foi enviado para o endereço registrado anteriormente informando as alterações feitas nas conta"
        onClose={() => setChanged(false)}
        next={() => navigation.navigate('Entrar')}
        title="Novo e-mail cadastrado"
      />
    </RecoveryContent>
  );
}
