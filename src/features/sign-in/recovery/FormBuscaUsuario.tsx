/*
 * Turns a CPF and a birthday into one login and tells the parent whether its owner may use face
 * recognition. A search that finds one login goes straight on to that question; several logins
 * first open a list to pick from. Both ways meet in `select`, whose result reaches the parent
 * through `onSelectUsuario`.
 */
import { useState } from 'react';
import type { Dia } from '@/core/format';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { permitirReconhecimentoFacial } from '@/features/identity';
import { Form } from '@/forms/Form';
import type { AuthRoutes } from '../routes';
import { SelecionarEmailModal } from './SelecionarEmailModal';
import { type LoginEncontrado, listaEmails } from './services';

interface Busca {
  cpf: string;
  nascimento: Dia;
}

export interface UsuarioEncontrado {
  usuario: LoginEncontrado;
  form: Busca;
  /** The owner may show their face in place of reading an e-mail. */
  permitirRecFacial: boolean;
}

interface FormBuscaUsuarioProps {
  /**
   * Work of the parent that follows the search, such as sending the link; it keeps the button busy
   * just as the face question does.
   */
  loading: boolean;
  onSelectUsuario: (encontrado: UsuarioEncontrado) => unknown;
}

const NO_ACCOUNT = 'SEG-8';

/** Whoever can't ask now recovers the password by e-mail. */
async function facialAllowed(id: number) {
  // Only an explicit `true` offers the face. A failed request or a missing flag becomes a
  // successful `false`, so the recovery goes on by e-mail instead of stopping here.
  const answer = await permitirReconhecimentoFacial(id);
  return success(answer.ok && answer.data.permitirReconhecimentoFacial === true);
}

/** Finds the login of somebody who knows their CPF and birthday. */
export function FormBuscaUsuario({ loading, onSelectUsuario }: FormBuscaUsuarioProps) {
  const navigation = useNavigation<AuthRoutes>();
  // The form is stored beside its logins so that a later choice goes out with the birthday that
  // found them.
  const [found, setFound] = useState<{ logins: LoginEncontrado[]; form: Busca }>();

  // The request needs only the login's id; the form is passed along because `done` receives the
  // arguments of the press and hands them to the parent.
  const [select, isSelecting] = usePress(
    (usuario: LoginEncontrado, _: Busca) => facialAllowed(usuario.id),
    {
      done: (permitirRecFacial, usuario, form) =>
        onSelectUsuario({ usuario, form, permitirRecFacial }),
    },
  );
  const [search] = usePress((form: Busca) => listaEmails(form.cpf, form.nascimento), {
    done(logins, form) {
      // Looking at two entries is enough: a second one opens the list, a lone first one is
      // selected without asking, and an empty list ends in the message.
      const [only, another] = logins;
      if (another) return setFound({ logins, form });
      if (only) return select(only, form);
      say('error', 'Nenhum usuário encontrado');
    },
    failed({ code }, { cpf }) {
      // The person goes on to registration with the CPF already typed. Other codes lead nowhere
      // from here.
      if (code === NO_ACCOUNT) navigation.navigate('Cadastro', { screen: 'CPF', params: { cpf } });
    },
  });

  return (
    <>
      <Form
        campos={[
          { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
          {
            type: 'date',
            field: { name: 'nascimento', required: true },
            props: { label: 'Data de nascimento' },
          },
        ]}
        onSubmit={search}
        submitButton={{ label: 'Continuar', loading: loading || isSelecting }}
      />
      <SelecionarEmailModal
        emails={found?.logins}
        onClose={() => setFound(undefined)}
        onSelectEmail={(login) => found && select(login, found.form)}
        visible={found !== undefined}
      />
    </>
  );
}
