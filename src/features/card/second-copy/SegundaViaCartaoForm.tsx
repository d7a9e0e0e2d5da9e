/*
 * Takes the choices for a second copy: card, reason, form of delivery and destination. The ids
 * chosen live in the draft's escolhas, while the card is local state that joins the draft on
 * submit. recordsOf turns the ids back into records of the config, which decide what fields are
 * shown and which screen comes next. That screen receives the config, so it begins with the same
 * offer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { GiveUp, partOf } from '@/forms/draft';
import { among, Form } from '@/forms/Form';
import { LoadContent } from '@/ui/kit/LoadContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { EnderecoEntrega } from './EnderecoEntrega';
import type { SegundaViaRoutes } from './routes';
import type { ConfigSegundaVia } from './services';
import {
  type Escolhas,
  isCollected,
  isSentHome,
  recordsOf,
  unitsOf,
  useConfig,
  useSegundaVia,
} from './solicitacao';
import { useAlteracaoEndereco } from './useAlteracaoEndereco';

export const SegundaViaCartaoForm = () => (
  <LoadContent fixedBar load={useConfig()} title="Segunda via do cartão">
    {(config) => <Choices config={config} />}
  </LoadContent>
);

type Options = Maybe<{ id: number; descricao?: Maybe<string>; nome?: Maybe<string> }[]>;

/**
 * Units have a nome where reasons have a descricao: { id: 3, nome: 'Central' } becomes { value: 3,
 * label: 'Central' }. Without a list the result is undefined.
 */
const optionsOf = (list: Options) =>
  list?.map(({ id, descricao, nome }) => ({ value: id, label: descricao ?? nome ?? '' }));

function Choices({ config }: { config: ConfigSegundaVia }) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const params = useParams<SegundaViaRoutes, 'SegundaViaCartaoForm'>();
  const address = useAlteracaoEndereco();
  // Undefined until the selector reports a card, and the beneficiario field is required for just
  // as long.
  const [cartao, setCartao] = useState<Cartao>();
  const draft = useSegundaVia();

  function onSubmit(values: Escolhas) {
    const { motivo, formaEntrega, endereco } = recordsOf(config, values);
    // Home delivery without a registered address stops here, before the card is put in the draft
    // and before any navigation.
    if (isSentHome(formaEntrega) && !endereco) return void address.tellMissing();

    // Contents read earlier may belong to another card or reason, so they are dropped at each
    // submit. The picked files are kept apart under documentos and can be read again.
    draft.put({ cartao, fotos: undefined });
    // The flag and the list must both be there: a reason with anexos but without solicitaAnexo
    // goes straight to the terms.
    const hasDocuments = motivo?.solicitaAnexo && motivo.anexos;
    const next = hasDocuments ? 'SegundaViaCartaoAnexos' : 'SegundaViaCartaoAceitarTermo';
    navigation.navigate(next, { config });
  }

  function hasDestination(values: Escolhas) {
    const { formaEntrega } = recordsOf(config, values);
    // Home delivery has its destination at once, collection only after a unit is picked. The
    // comparison with null lets a unit with the id 0 count as picked.
    return isSentHome(formaEntrega) || (!!formaEntrega && values.idUnidadeAtendimento != null);
  }

  return (
    <>
      <Form
        campos={[
          {
            type: 'component',
            // The selector keeps the card itself, and starts empty for who has none of their own.
            field: { name: 'beneficiario', required: !cartao },
            props: (
              <UserCardSelect
                initialValue={params.cartao}
                onChange={setCartao}
                style={styles.card}
              />
            ),
          },
          {
            type: 'select',
            field: { name: 'idMotivo', validation: among(optionsOf(config.motivos)) },
            props: { label: 'Motivo', options: optionsOf(config.motivos) },
          },
          {
            type: 'select',
            field: { name: 'idFormaEntrega', validation: among(optionsOf(config.formasEntrega)) },
            props: { label: 'Forma entrega', options: optionsOf(config.formasEntrega) },
          },
          {
            type: 'select',
            field: {
              name: 'idUnidadeAtendimento',
              required: 'whenShown',
              validation: among(optionsOf(config.unidadesAtendimento)),
            },
            props: { label: 'Retirar na unidade', options: optionsOf(unitsOf(config)) },
            // While this is false the unit is not asked for, and whenShown keeps the hidden field
            // from blocking the submit.
            conditionToRender: (values) => isCollected(recordsOf(config, values).formaEntrega),
          },
          {
            type: 'component',
            field: 'enderecoEntrega',
            props: (
              <EnderecoEntrega
                {...recordsOf(config, draft.data.escolhas)}
                onEdit={address.change}
              />
            ),
            conditionToRender: hasDestination,
          },
        ]}
        draft={partOf(draft, 'escolhas')}
        onSubmit={onSubmit}
        submitButton={{ label: 'CONTINUAR' }}
      />
      <GiveUp draft={draft} />
    </>
  );
}

// The card and its field would both keep the next one away.
const styles = StyleSheet.create({ card: { marginBottom: -space.m } });
