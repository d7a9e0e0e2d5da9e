import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateUsToDate, formatDate } from '@/core/format';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Fact } from '@/ui/kit/Fact';
import { Link } from '@/ui/kit/Link';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CapsuleSituacao } from '../CapsuleSituacao';
import { TITLE } from '../documents/look';
import { SolicitacaoPara } from '../documents/SolicitacaoPara';
import { orTell } from '../orTell';
import { type DadosCadastro, SituacaoAlteracaoCadastral as Situacao } from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import { cancelarSolicitacao, cancelarSolicitacaoAnalise } from '../services';
import { useIsExamined, useOpenData } from '../situacao';
import { useCadastro } from '../useCadastro';
import { useReturnToList } from '../useReturnToList';

const NOT_CANCELLED =
  'Não foi possível cancelar a solicitação de alteração cadastral, tente novamente.';
const CHANGED = 'Esta solicitação mudou. Confira-a novamente.';

/** A day, however it is written, has no time. */
function written(date: DadosCadastro['dataSolicitacao'], pattern: string) {
  const text = String(date ?? '');
  if (text.length === 'YYYYMMDD'.length) return formatDate(dateUsToDate(text), 'DD/MM/YYYY');
  const isMoment = typeof date === 'number' || text.includes(':');
  return formatDate(date, isMoment ? pattern : 'DD/MM/YYYY');
}

/** How a request is cancelled. One without a number can't be. */
function cancellationOf(item: DadosCadastro, isExamined: boolean) {
  const { numero, atendimento, solicitacaoAnalise } = item;
  const id = isExamined && solicitacaoAnalise?.idSolicitacao;
  if (id) return () => cancelarSolicitacaoAnalise(id);
  return atendimento ? () => cancelarSolicitacao(numero ?? '', atendimento) : undefined;
}

/** Somebody's latest request for a change, and what can still be done about it. */
export function DetalheSolicitacao() {
  const load = useCadastro(useParams<AlteracaoCadastralRoutes, 'DetalheSolicitacao'>().item);

  return (
    <LoadContent contentContainerStyle={styles.content} load={load} title={TITLE}>
      {(item) => <Solicitacao item={item} />}
    </LoadContent>
  );
}

function Solicitacao({ item }: { item: DadosCadastro }) {
  const isExamined = useIsExamined();
  const openData = useOpenData();

  const { atendimento, obs, situacao, solicitacaoAnalise: analise } = item;
  const isCancelled = situacao === Situacao.ALTERACAO_CANCELADA;
  const isRejected = situacao === Situacao.ALTERACAO_REPROVADA;
  const isOver = isCancelled || situacao === Situacao.ALTERACAO_APROVADA;

  return (
    <>
      <SolicitacaoPara nome={item.nome} nomeSocial={item.nomeSocial} />
      <CapsuleSituacao situacao={situacao} situacaoDesc={item.situacaoDesc} />
      <Fact
        label="Data da solicitação"
        value={written(analise?.dataSolicitacao || item.dataSolicitacao, 'DD/MM/YYYY')}
      />
      <Fact
        label="Atualizado em"
        value={written(analise?.dataAtualizacao || item.dataAtualizacao, 'DD/MM/YYYY [às] HH:mm')}
      />
      <Fact label="Protocolo" value={analise?.protocolo || atendimento} />
      {isRejected && <Fact label="Motivo da reprovação" value={analise?.motivoRejeicao || obs} />}
      {isCancelled && <Fact label="Motivo do cancelamento" value={obs} />}
      <View style={styles.actions}>
        {situacao === Situacao.AGUARDANDO_APROVACAO && <Documents item={item} />}
        {isRejected && <Correction isExamined={isExamined} item={item} />}
        {isCancelled && obs ? (
          <Button label="Nova solicitação" onPress={() => openData(item)} type="green" />
        ) : null}
        {!isOver && (
          <Cancellation
            cancel={cancellationOf(item, isExamined)}
            id={analise?.idSolicitacao ?? atendimento}
          />
        )}
      </View>
    </>
  );
}

/** A request stands as soon as it is made, but nobody examines it without its documents. */
function Documents({ item: { nome, nomeSocial, solicitacaoAnalise } }: { item: DadosCadastro }) {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  if (!solicitacaoAnalise?.idSolicitacao || !solicitacaoAnalise.anexos?.length) return null;
  return (
    <>
      <Text look="instruction">
        Ainda não enviou os documentos? Sua solicitação só será analisada com eles.
      </Text>
      <Button
        label="Enviar documentos"
        onPress={() =>
          navigation.navigate('AnexarDocumentos', {
            solicitacaoAnalise,
            nome: nomeSocial || nome,
            desbloqueioCartao: undefined,
          })
        }
        type="green"
      />
    </>
  );
}

/** Leads to what the cooperative asked to have put right. */
function Correction({ item, isExamined }: { item: DadosCadastro; isExamined: boolean }) {
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const { atendimento, obs, solicitacaoAnalise } = item;
  const nome = item.nomeSocial || item.nome;

  if (isExamined && solicitacaoAnalise)
    return (
      <Button
        label="Corrigir alteração"
        onPress={() =>
          navigation.navigate('CorrigirCadastro', {
            solicitacaoAnalise,
            nome,
            desbloqueioCartao: undefined,
          })
        }
        type="green"
      />
    );
  if (!atendimento || !(isExamined || item.reenviarAnexo)) return null;
  return (
    <Button
      label={isExamined ? 'Corrigir alteração' : 'Reenviar anexo'}
      onPress={() => navigation.navigate('ReenviarAnexoIntegracao', { atendimento, nome, obs })}
      type="green"
    />
  );
}

interface CancellationProps {
  /** Of the request. Another phone may put a new one in its place beneath the question. */
  id: Maybe<number | string>;
  cancel: ReturnType<typeof cancellationOf>;
}

function Cancellation({ id, cancel }: CancellationProps) {
  const returnToList = useReturnToList();
  const [asks, setAsks] = useState(false);
  const [read, setRead] = useState(id);
  const [send, isSending] = usePress(
    async (call: NonNullable<typeof cancel>) =>
      id === read ? orTell(call(), NOT_CANCELLED) : failure(CHANGED),
    {
      taken: () => say('success', 'A solicitação de atualização cadastral foi cancelada'),
      done: returnToList,
    },
  );
  if (!cancel) return null;

  function ask() {
    setRead(id);
    setAsks(true);
  }

  return (
    <View style={styles.cancel}>
      {isSending ? (
        <Loading color={colors.red} />
      ) : (
        <Link config={{ color: colors.red }} label="Cancelar solicitação" onPress={ask} />
      )}
      <Confirm
        cancelLabel="Não"
        confirmLabel="Sim"
        confirmOnHide
        confirmType="destructive"
        isVisible={asks}
        message="Deseja cancelar a solicitação de alteração cadastral?"
        onCancel={() => setAsks(false)}
        onConfirm={() => send(cancel)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.s },
  actions: { gap: space.m, marginTop: space.m },
  cancel: { alignItems: 'center', minHeight: 24 },
});
