import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { GiveUp } from '@/forms/draft';
import { Form } from '@/forms/Form';
import { lastExpiry } from '@/forms/lastExpiry';
import { useCorrecao } from './draft';
import { RecoveryContent } from './RecoveryContent';
import type { AlterarEmailRoutes } from './routes';
import { validarDadosRecuperarEmail } from './services';

/** Asks what the cooperative wants to know before it changes an e-mail. */
export function ConfirmarDados() {
  const navigation = useNavigation<AlterarEmailRoutes>();
  const { id, nascimento, dadosSeguranca } = useParams<AlterarEmailRoutes, 'ConfirmarDados'>();
  const draft = useCorrecao();
  const [maxDate] = useState(lastExpiry);

  const [check] = usePress(validarDadosRecuperarEmail, {
    done(_, dados) {
      draft.put(dados);
      navigation.navigate('AlterarEmail');
    },
  });

  return (
    <RecoveryContent
      explanation="Valide os dados para continuar"
      heading="Cadastrar novo e-mail"
      title="Recuperação de e-mail"
    >
      <Form
        campos={[
          {
            type: 'card',
            field: { name: 'numeroCartao', required: 'whenShown' },
            conditionToRender: () => dadosSeguranca.validarNumeroCartao === true,
            props: { label: 'Número do cartão' },
          },
          {
            type: 'date',
            field: { name: 'validadeCartao', required: 'whenShown' },
            conditionToRender: () => dadosSeguranca.validarDataValidade === true,
            props: { label: 'Data de validade', maxDate },
          },
          {
            type: 'text',
            field: { name: 'primeiroNomeMae', required: 'whenShown' },
            conditionToRender: () => dadosSeguranca.validarPrimeiroNomeMae === true,
            props: { label: 'Primeiro nome da mãe' },
          },
        ]}
        draft={draft}
        onSubmit={(dados) => check({ id, dataNascimento: nascimento, ...dados })}
        submitButton={{ label: 'Continuar' }}
      />
      <GiveUp draft={draft} />
    </RecoveryContent>
  );
}
