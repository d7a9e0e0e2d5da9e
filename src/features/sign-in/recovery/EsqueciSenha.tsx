/*
 * Finds the login of somebody who lost the password, then sends the recovery link or lets them
 * choose between e-mail and face. The search form hands its result to `recover`, which keeps the
 * id and birthday; both dialogs are mounted only once these are known. `useSendLink` holds the
 * answer for a sent link, from which the confirmation takes its address and, where a security
 * question exists, the way to correct a wrong e-mail.
 */
import { useState } from 'react';
import type { Dia } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { EmailSent } from '../components/EmailSent';
import type { AuthRoutes } from '../routes';
import { FormBuscaUsuario, type UsuarioEncontrado } from './FormBuscaUsuario';
import { LinkEmailErrado, permiteAlteracaoEmail } from './LinkEmailErrado';
import { OpcoesRecuperacaoModal } from './OpcoesRecuperacaoModal';
import { RecoveryContent } from './RecoveryContent';
import { useSendLink } from './useSendLink';

/** The login whose password is lost. */
interface Perdido {
  id: number;
  nascimento: Dia;
}

/** The way back in: by a link in an e-mail, or by the member's face. */
export function EsqueciSenha() {
  const navigation = useNavigation<AuthRoutes>();
  const [perdido, setPerdido] = useState<Perdido>();
  const [isChoosing, setChoosing] = useState(false);
  const { send: sendLink, isSending, sent, forget } = useSendLink();

  function recover({ usuario: { id }, form, permitirRecFacial }: UsuarioEncontrado) {
    // The birthday plays no part in sending the link: it is kept for the e-mail correction, which
    // needs it beside the id.
    setPerdido({ id, nascimento: form.nascimento });
    // With no face to offer there is nothing to choose, so the link goes out at once. It takes
    // `id` from the argument, as `perdido` holds the new value only from the next render.
    if (!permitirRecFacial) return sendLink(id);
    setChoosing(true);
  }

  return (
    <RecoveryContent
      explanation="Enviaremos o link de recuperação de senha no e-mail cadastrado. Primeiro vamos encontrar o seu acesso, preencha os campos e continue"
      heading="Acontece com todos nós"
      title="Recuperação de conta"
    >
      <FormBuscaUsuario loading={isSending} onSelectUsuario={recover} />
      {perdido && (
        <>
          <OpcoesRecuperacaoModal
            onClose={() => setChoosing(false)}
            onFaceRecognition={() =>
              navigation.navigate('EsqueciSenhaComPositivacaoStack', { id: perdido.id })
            }
            onSelectEmail={() => sendLink(perdido.id)}
            visible={isChoosing}
          />
          <EmailSent
            email={sent?.email}
            footer={
              sent?.dadosSeguranca &&
              permiteAlteracaoEmail(sent) && (
                <LinkEmailErrado
                  onPress={forget}
                  params={{ ...perdido, dadosSeguranca: sent.dadosSeguranca }}
                />
              )
            }
            onClose={forget}
            next={() => navigation.navigate('Entrar')}
          />
        </>
      )}
    </RecoveryContent>
  );
}
