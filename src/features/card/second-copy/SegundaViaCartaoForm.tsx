import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { GiveUp, partOf } from '@/forms/draft';
import { Form } from '@/forms/Form';
import { LoadContent } from '@/ui/kit/LoadContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { EnderecoEntrega } from './EnderecoEntrega';
import type { SegundaViaRoutes } from './routes';
import { type ConfigSegundaVia, getConfig } from './services';
import { type Escolhas, isCollected, isSentHome, useSegundaVia } from './solicitacao';
import { useAlteracaoEndereco } from './useAlteracaoEndereco';

export const SegundaViaCartaoForm = () => (
  // The address may have been changed on the way that leads there from here.
  <LoadContent
    fixedBar
    load={useLoad(getConfig, [], { isShared: true })}
    title="Segunda via do cartão"
  >
    {(config) => <Choices config={config} />}
  </LoadContent>
);

const UNIT_NAME_LENGTH = 25;

const unitsOf = ({ unidadesAtendimento }: ConfigSegundaVia) =>
  unidadesAtendimento?.map((each) => ({ ...each, nome: each.nome?.slice(0, UNIT_NAME_LENGTH) }));

/** The records behind the choices. A unit that was chosen earlier doesn't count for a delivery home. */
function recordsOf(config: ConfigSegundaVia, escolhas: Escolhas) {
  const formaEntrega = config.formasEntrega?.find(({ id }) => id === escolhas.idFormaEntrega);
  const unidade = unitsOf(config)?.find(({ id }) => id === escolhas.idUnidadeAtendimento);
  return {
    motivo: config.motivos?.find(({ id }) => id === escolhas.idMotivo),
    formaEntrega,
    ...(isSentHome(formaEntrega) ? { endereco: config.endereco ?? undefined } : { unidade }),
  };
}

const optionsOf = (
  list: Maybe<{ id: number; descricao?: Maybe<string>; nome?: Maybe<string> }[]>,
) => list?.map(({ id, descricao, nome }) => ({ value: id, label: descricao ?? nome ?? '' }));

function Choices({ config }: { config: ConfigSegundaVia }) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const params = useParams<SegundaViaRoutes, 'SegundaViaCartaoForm'>();
  const address = useAlteracaoEndereco();
  const [cartao, setCartao] = useState<Cartao>();
  const draft = useSegundaVia();

  function onSubmit(values: Escolhas) {
    const { motivo, formaEntrega, ...destino } = recordsOf(config, values);
    if (!cartao || !motivo || !formaEntrega) return;
    if (isSentHome(formaEntrega) && !config.endereco) return void address.tellMissing();

    const { singularEnviaDataRetiradaCartao } = config;
    draft.put((before) => ({
      solicitacao: { cartao, motivo, formaEntrega, ...destino, singularEnviaDataRetiradaCartao },
      // The documents of one person never go along with another's request.
      documentos: before.solicitacao?.cartao.numero === cartao.numero ? before.documentos : [],
    }));
    const hasDocuments = motivo.solicitaAnexo && motivo.anexos;
    navigation.navigate(hasDocuments ? 'SegundaViaCartaoAnexos' : 'SegundaViaCartaoAceitarTermo');
  }

  function hasDestination(values: Escolhas) {
    const { formaEntrega } = recordsOf(config, values);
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
            field: { name: 'idMotivo', required: true },
            props: { label: 'Motivo', options: optionsOf(config.motivos) },
          },
          {
            type: 'select',
            field: { name: 'idFormaEntrega', required: true },
            props: { label: 'Forma entrega', options: optionsOf(config.formasEntrega) },
          },
          {
            type: 'select',
            field: { name: 'idUnidadeAtendimento', required: 'whenShown' },
            props: { label: 'Retirar na unidade', options: optionsOf(unitsOf(config)) },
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
      <GiveUp draft={draft} what="a sua solicitação" />
    </>
  );
}

// The card and its field would both keep the next one away.
const styles = StyleSheet.create({ card: { marginBottom: -space.m } });
