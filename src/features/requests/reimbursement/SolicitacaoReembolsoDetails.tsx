/*
 * Shows one request, starting from the one handed over by the route and replacing it with its
 * newer state once that is loaded. The state comes from the whole list of the card, in which
 * findSolicitacao looks for the opened request. If the request has a letter of refusal, the footer
 * offers it, and a press downloads it and opens it as a document.
 */
import { StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import { useLoad, usePress } from '@/core/hooks';
import { endingOf, success } from '@/core/http';
import { nameOf } from '@/core/member';
import { useParams } from '@/core/navigation';
import { useCartoes } from '@/core/slices';
import { openDocument } from '@/core/util/open';
import { FotosAnexo } from '@/forms/attachments/FotosAnexo';
import { Button } from '@/ui/kit/Button';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Solicitacao } from './records';
import type { ReembolsoRoutes } from './routes';
import { SituacaoTag } from './SituacaoTag';
import { getCarta, getFoto, listarReembolso } from './services';
import { findSolicitacao } from './solicitacao';
import { reembolsos } from './topics';

/** The request as it stands now. */
async function getSolicitacao(opened: Solicitacao) {
  // The type lets beneficiario be missing. listarReembolso then gives an empty list without a
  // call, and the request stays as it was opened.
  const list = await listarReembolso(opened.beneficiario);
  if (!list.ok) return list;
  // A request that isn't found in the list is shown as it was opened, not as an error.
  return success(findSolicitacao(list.data, opened) ?? opened);
}

export function SolicitacaoReembolsoDetails() {
  const { solicitacao: opened } = useParams<ReembolsoRoutes, 'SolicitacaoReembolsoDetails'>();
  // The topic is the one that the sending screen names under changes, which ties this load to
  // newly sent requests.
  const load = useLoad(getSolicitacao, [opened], { of: reembolsos, given: opened });
  // The fallback means that the code below has a request at hand even before, or without, a loaded
  // one.
  const solicitacao = load.data ?? opened;
  const { protocolo, valor, textoStatus, anexos, cartaIndeferimento: carta } = solicitacao;
  // beneficiario is a card number, so the name has to be looked up among the member's cards;
  // cartao is undefined if none has that number.
  const cartao = useCartoes()?.find(({ numero }) => numero === solicitacao.beneficiario);
  const banco = solicitacao.dadosBancarios;
  // The letter arrives as bytes and is named on arrival: protocol 312900042 with a PDF gives
  // carta-indeferimento-312900042.pdf, and without a protocol the word reembolso takes the
  // number's place.
  const [download, isBusy] = usePress(getCarta, {
    // Named here: what a file is called elsewhere may be anything.
    done: (letter) =>
      openDocument(`carta-indeferimento-${protocolo || 'reembolso'}.${endingOf(letter)}`, letter),
  });

  return (
    <LoadContent
      fixedBar
      footer={
        carta ? (
          <Button
            borderRadius={false}
            label="BAIXAR CARTA"
            loading={isBusy}
            onPress={() => download(carta)}
            safeArea
            type="green"
          />
        ) : null
      }
      load={load}
      title="solicitação reembolso"
    >
      {() => (
        <>
          <InfoDestaque label="Solicitação para:" value={nameOf(cartao)} />
          <View style={styles.status}>
            <SituacaoTag {...solicitacao} />
            {textoStatus ? <Text look="detail">{textoStatus}</Text> : null}
          </View>
          <InfoItem label="Protocolo:" value={protocolo} />
          <InfoItem label="Valor:" value={valor ? formatReais(valor) : ''} />
          <InfoItem label="Motivo:" value={solicitacao.motivoDescricao} />
          <InfoItem label="Instituicao:" value={banco?.instituicaoDesc} />
          <InfoItem
            label="Tipo conta:"
            value={banco?.tipoConta === 'CONTA_CORRENTE' ? 'Conta corrente' : 'Conta poupança'}
          />
          <InfoItem label="Agência:" value={banco?.agencia} />
          <InfoItem label="Conta:" value={banco?.conta} />
          <InfoItem label="Nome do titular da conta:" value={banco?.nomeTitular} />
          <InfoItem label="CPF Ou CNPJ:" value={banco?.cpf} />
          <View style={styles.files}>
            <FotosAnexo initial={anexos?.map(getFoto)} readOnly type="photo" />
          </View>
        </>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  status: { gap: space.xs, marginVertical: space.m },
  files: { marginTop: space.m },
});
