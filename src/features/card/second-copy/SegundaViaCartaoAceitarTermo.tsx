/*
 * Shows the terms of a second copy and sends the request once they are accepted.
 * SolicitacaoContent hands down the request it has built from the draft and the config, and a
 * reason that still lacks a photo gives way to a page that leads to the photos. The accepted value
 * is the JSON of the terms themselves, so a yes counts for just the address and fee it was given
 * to. Submitting goes through useSending, and both success and an already pending request end on
 * the first screen of the stack.
 */
import { StyleSheet, View } from 'react-native';
import { formatarValor } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { useSending } from '@/forms/attachments/useSending';
import { useEndOfDraft } from '@/forms/draft';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { ErrorState } from '@/ui/kit/ErrorState';
import { InfoItem } from '@/ui/kit/InfoItem';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { EnderecoEntrega } from './EnderecoEntrega';
import type { SegundaViaRoutes } from './routes';
import { type Shown, SolicitacaoContent } from './SolicitacaoContent';
import { isAlreadyPending, postEnviarSolicitacao } from './services';
import {
  isCollected,
  lacksFoto,
  nextStep,
  type Solicitacao,
  toPedido,
  useSegundaVia,
} from './solicitacao';

const ALREADY_PENDING =
  'CVT-15: Já existe uma solicitação de segunda via pendente para este cartão.';

/**
 * Stands at the radio when the yes that was given belongs to other terms than those now on screen.
 */
const CHANGED = 'Os termos mudaram. Confira e aceite novamente.';

const ask = (solicitacao: Solicitacao) => postEnviarSolicitacao(toPedido(solicitacao));

export const SegundaViaCartaoAceitarTermo = () => (
  <SolicitacaoContent title="SEGUNDA VIA DO CARTÃO">
    {(shown) =>
      lacksFoto(shown.solicitacao.motivo) ? <FaltaFoto {...shown} /> : <Termo {...shown} />
    }
  </SolicitacaoContent>
);

/**
 * Hands its config on, so the photo page starts from the one by which the photo was found missing,
 * and not from the older one it may have been opened with.
 */
function FaltaFoto({ config }: Shown) {
  const navigation = useNavigation<SegundaViaRoutes>();
  return (
    <ErrorState
      buttonLabel="Anexar foto"
      onPressRefresh={() => navigation.popTo('SegundaViaCartaoAnexos', { config })}
      showButtonSuporte={false}
      text="Anexe a foto para continuar a sua solicitação"
      title="Falta a foto de um documento"
    />
  );
}

function Termo({ solicitacao, load }: Shown) {
  const navigation = useNavigation<SegundaViaRoutes>();
  const draft = useSegundaVia();
  const endDraft = useEndOfDraft(draft);

  const { send, isSending, uploader } = useSending({
    draft,
    create: ask,
    async taken({ mensagemProtocolo }) {
      // It may cost a fee: who has another page open is told too.
      await alerts.show({
        title: 'Cartão solicitado com sucesso!',
        message: [nextStep(solicitacao), mensagemProtocolo].filter(Boolean).join('\n\n'),
      });
    },
    done: () => navigation.popToTop(),
    // Deals with CVT-15 alone and returns true for it; any other code gets false. The draft is
    // ended before the pop, since what it asks for cannot go out while the card has an open
    // request.
    failed({ code }) {
      if (!isAlreadyPending(code)) return false;
      say('error', ALREADY_PENDING);
      endDraft();
      navigation.popToTop();
      return true;
    },
  });

  // The address comes first and the unit stands in when there is none. A fee that goes from 25.5
  // to 40 gives another string, and so does a changed street number.
  const { cartao, motivo, formaEntrega, endereco, unidade } = solicitacao;
  // Nobody has accepted another fee or address than the one that was read.
  const terms = JSON.stringify([endereco ?? unidade, motivo.isentaCobranca, motivo.valor]);

  return (
    <>
      <UserCardSelect initialValue={cartao} readOnly />
      <InfoItem label="Motivo:" value={motivo.descricao} />
      <InfoItem label="Forma de entrega:" value={formaEntrega.descricao} />
      {isCollected(formaEntrega) && <InfoItem label="Onde retirar:" value={unidade?.nome} />}
      <View style={styles.terms}>
        <EnderecoEntrega {...{ formaEntrega, endereco, unidade }} />
        {!motivo.isentaCobranca && motivo.valor ? (
          <Text look="strong">
            Será cobrada uma taxa de R$&nbsp;{formatarValor(motivo.valor)} para emissão do novo
            cartão.
          </Text>
        ) : null}
        <Form
          campos={[
            {
              type: 'radio',
              field: {
                name: 'aceite',
                required: true,
                // An empty answer passes here and is left to required. A yes given at a fee of
                // 25.5 no longer equals terms once the config says 40, so the form holds the
                // request back.
                validation: (accepted?: string) =>
                  accepted && accepted !== terms ? CHANGED : undefined,
              },
              props: {
                itemType: 'borderButton',
                options: [{ label: 'Aceito os termos apresentados acima.', value: terms }],
              },
            },
          ]}
          load={load}
          onSubmit={() => send(solicitacao)}
          submitButton={{ label: 'SOLICITAR', loading: isSending }}
        />
      </View>
      {uploader}
    </>
  );
}

const styles = StyleSheet.create({ terms: { gap: space.m, marginTop: space.m } });
