/*
 * Collects the particulars of a visitor and of the card, and leaves them in the registration draft
 * for the step that creates the account. The form works on the draft's dados, which earlier steps
 * may have filled from a card or a chosen cooperative. Submitting creates no account yet: it
 * composes conta and opens EmailSenha.
 */
import { useState } from 'react';
import { MASKS } from '@/core/config';
import { useNavigation } from '@/core/navigation';
import { partOf } from '@/forms/draft';
import { Form, fieldValidation, type Rule } from '@/forms/Form';
import { lastExpiry } from '@/forms/lastExpiry';
import { Content } from '@/ui/kit/Content';
import { useCadastro } from './draft';
import type { CadastroRoutes } from './routes';
import { useSingulares } from './useSingulares';

const isCard = fieldValidation({ type: 'card' });

/**
 * The general card check comes first and its message wins. Then the number must begin with the
 * code of the chosen cooperative: 09020000000010018 is turned down when 0901 is selected. Without
 * a number or a cooperative there is nothing to compare, and undefined means no error.
 */
const cardRule: Rule = (cartao, values) =>
  isCard(cartao, values) ??
  (!cartao || !values.singular || cartao.startsWith(values.singular.codigo)
    ? undefined
    : 'Cartão não confere com a Corvia selecionada');

/** Whom no cooperative of the app knows tells everything about themselves and their card. */
export function CadastroVisitante() {
  const navigation = useNavigation<CadastroRoutes>();
  const cadastro = useCadastro();
  const known = cadastro.data.dados;
  const { singulares, campo: campoSingular } = useSingulares();
  // Handed over as a function, so the limit is worked out on the first render and stays put while
  // the screen is open.
  const [maxDate] = useState(lastExpiry);
  // A card that was read brings only the code of its cooperative, while the select needs the whole
  // entry. Without a match the key is left out of the initial state altogether.
  const ofTheCard = singulares.find(({ codigo }) => codigo === known?.codigoSingular);

  return (
    <Content title="Criar nova conta">
      <Form
        campos={[
          { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
          {
            type: 'text',
            field: { name: 'nome', required: true },
            props: { label: 'Nome', autoCapitalize: 'words', autoComplete: 'name' },
          },
          {
            type: 'date',
            field: { name: 'nascimento', required: true },
            props: { label: 'Data de nascimento' },
          },
          {
            type: 'select',
            field: { name: 'sexo', required: true },
            props: {
              label: 'Sexo',
              placeHolder: 'Selecione',
              options: [
                { label: 'Masculino', value: 'M' },
                { label: 'Feminino', value: 'F' },
              ],
            },
          },
          campoSingular,
          {
            type: 'card',
            field: { name: 'cartao', required: true, validation: cardRule },
            props: { label: 'Número da carteirinha' },
          },
          {
            type: 'date',
            field: { name: 'validade', required: true },
            props: { label: 'Validade', maxDate },
          },
          {
            type: 'text',
            field: { name: 'rede', required: true },
            props: { label: 'Rede', mask: MASKS.REDE, autoCapitalize: 'characters' },
          },
          { type: 'text', field: { name: 'plano', required: true }, props: { label: 'Plano' } },
        ]}
        draft={partOf(cadastro, 'dados')}
        initialState={{
          cartao: known?.singular?.codigo,
          ...(ofTheCard && { singular: ofTheCard }),
        }}
        onSubmit={(dados) => {
          // The form's values are spread last and win over the draft; what the form has no field
          // for, such as localizacao, comes from known. Nothing of a former conta is carried over.
          cadastro.put({ conta: { ...known, ...dados, visitante: true } });
          navigation.navigate('EmailSenha');
        }}
        submitButton={{ label: 'Continuar' }}
      />
    </Content>
  );
}
