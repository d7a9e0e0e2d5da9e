/*
 * Loads a returned request and lets the member correct the fields and add the documents that the
 * staff ask for. One button drives a chain: the form submits and leaves its values in `corrected`,
 * the group of photos submits next, `ask` puts the question, and `envio` saves the correction
 * before it uploads the photos. The correction and the photos can fail separately, so a ref
 * remembers that the correction was saved from this screen. At the end the member goes to the
 * list, or to the unblocking of the card if that is where the request came from.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { isStale } from '@/core/hooks';
import { keepAsker, success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import type { FormHandle } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { CamposAnexos, type CamposAnexosHandle } from '../../attachments/CamposAnexos';
import { FormAlteracaoCadastral } from '../FormAlteracaoCadastral';
import { orTell, refusal } from '../orTell';
import type { SolicitacaoAnalise } from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import { CORRECTION_FAILED, salvarDadosCorrecao } from '../services';
import { getDevolvida, useDevolvida } from '../useCadastro';
import { useReturnToList } from '../useReturnToList';
import { renewValues, type ValoresCadastro } from '../values';
import { confirmaEnvio } from './confirmaEnvio';
import { DOCUMENTS_NEEDED, styles, TITLE } from './look';
import { SolicitacaoPara } from './SolicitacaoPara';
import { useUploadAlteracaoCadastral } from './useUploadAlteracaoCadastral';

/** A request that the cooperative's staff returned: what they ask to have put right. */
export function CorrigirCadastro() {
  const { solicitacaoAnalise, desbloqueioCartao } = useParams<
    AlteracaoCadastralRoutes,
    'CorrigirCadastro'
  >();
  // The same `load` goes down to `Correcao`, which asks it later whether the data have become
  // stale.
  const load = useDevolvida(solicitacaoAnalise, desbloqueioCartao);
  return (
    <LoadContent load={load} title={TITLE}>
      {(solicitacao) =>
        solicitacao.idSolicitacao ? (
          <Correcao key={solicitacao.idSolicitacao} load={load} solicitacao={solicitacao} />
        ) : (
          // A blocked card may lead here although nobody examines its owner's requests.
          <EmptyState
            text="Esta solicitação não pode ser corrigida pelo aplicativo. Fale com a sua Corvia."
            title="Cadastro em revisão"
          />
        )
      }
    </LoadContent>
  );
}

/**
 * A ready failure, returned by `correct` in place of a result; the member reads its text as a
 * toast.
 */
const CORRECTED_ELSEWHERE = refusal('Esta solicitação já foi corrigida. Confira-a na lista.');

/**
 * A request may come back for its documents alone; the empty object then stands for no fields to
 * correct, in the form as well as in the comparison of `correct`.
 */
const fieldsOf = ({ camposCorrecao }: SolicitacaoAnalise) => camposCorrecao ?? {};

interface CorrecaoProps {
  solicitacao: NonNullable<ReturnType<typeof useDevolvida>['data']>;
  load: ReturnType<typeof useDevolvida>;
}

/**
 * The `key` set by the parent mounts this anew for another request, so the refs below do not carry
 * values or a finished correction from one request to the next.
 */
function Correcao({ solicitacao, load }: CorrecaoProps) {
  const { nome, desbloqueioCartao } = useParams<AlteracaoCadastralRoutes, 'CorrigirCadastro'>();
  const navigation = useNavigation();
  const returnToList = useReturnToList();
  const form = useRef<Pick<FormHandle, 'submit'>>(null);
  const group = useRef<CamposAnexosHandle>(null);
  // Bridges two steps: the form delivers its values here, and `ask` picks them up after the group
  // has accepted the photos, since the group passes no values on.
  const corrected = useRef<ValoresCadastro>(undefined);
  /** From here: its photos may still be missing. */
  const isCorrectedHere = useRef(false);
  const anexos = solicitacao.anexos ?? [];

  /** The member may have been asked long ago whether to send it. */
  async function correct(values: ValoresCadastro, id: number) {
    // Taken at the start, before the register may be read, and used for the save after that wait.
    const ask = keepAsker();
    // A fresh load is taken as it is, without another request. A stale one is read again, because
    // the request may have changed while the screen stood open.
    const today = isStale(load) ? await getDevolvida(solicitacao) : success(solicitacao);
    if (!today.ok) return today;
    // Without the ref, a second try after a broken upload could take the member's own correction
    // for that of another phone and keep the missing photos from going.
    if (today.data.isCorrected && !isCorrectedHere.current) return CORRECTED_ELSEWHERE;
    // Compares the fields the form was made of with those of today. If `rg` was '1' and is now '2'
    // while the member changed just `nomeMae`, the result holds the new `nomeMae` and `rg` '2'.
    // With a fresh load both sides are equal and there is nothing to carry over.
    const renewed = renewValues(values, fieldsOf(solicitacao), fieldsOf(today.data));
    if (!renewed.ok) return renewed;
    const saved = await ask(() => salvarDadosCorrecao(renewed.data, id));
    // Set after a success alone, so a refused correction is still checked against other phones at
    // the next try. As a ref it is readable at once, without a new render.
    if (saved.ok) isCorrectedHere.current = true;
    return saved;
  }

  const envio = useUploadAlteracaoCadastral({
    idSolicitacao: solicitacao.idSolicitacao,
    // Runs ahead of the photos. If it is refused, no photo leaves the phone; once it has
    // succeeded, a later try sends the photos without a second correction.
    first: (values: ValoresCadastro, id) => orTell(correct(values, id), CORRECTION_FAILED),
  });

  async function ask() {
    const values = corrected.current;
    // The values are read before the question, so the ones the form handed over are the ones sent.
    // Without any, neither the question nor the sending takes place.
    if (values && (await confirmaEnvio('Confirma o envio desta correção?'))) envio.send(values);
  }

  // Shown twice, in the header of the form and again above the documents.
  const whose = <SolicitacaoPara nome={nome} />;

  return (
    <>
      <FormAlteracaoCadastral
        header={
          <View style={[styles.content, styles.header]}>
            {whose}
            <Text look="instruction">
              Para que possamos atualizar o seu cadastro, informe os dados corretos listado abaixo:
            </Text>
          </View>
        }
        item={fieldsOf(solicitacao)}
        load={load}
        onSubmit={(values) => {
          // Must come before the group submits, because `ask` reads this ref when the group calls
          // it.
          corrected.current = values;
          group.current?.submit();
        }}
        ref={form}
      >
        <View style={styles.content}>
          {whose}
          {anexos.length > 0 && <Text look="instruction">{DOCUMENTS_NEEDED}</Text>}
          <CamposAnexos
            anexos={anexos}
            arrived={envio.arrived}
            onChangeDocumentos={envio.setDocumentos}
            onSubmit={ask}
            ref={group}
          />
          {envio.notice}
          <Button
            label="Enviar"
            loading={envio.isSending}
            onPress={() => form.current?.submit()}
            type="green"
          />
          <LeaveForm
            holdsMore={envio.hasFotos}
            isBrokenOff={envio.unfinished !== undefined}
            isSafe={envio.isSafe}
          />
        </View>
      </FormAlteracaoCadastral>
      {envio.uploader}
      <Message
        isVisible={envio.resposta != null}
        message={envio.resposta?.mensagemProtocolo}
        next={desbloqueioCartao ? () => navigation.navigate('DesbloqueioCartao') : returnToList}
        onClose={envio.closeResposta}
        title={envio.resposta?.situacaoDesc || 'Correção enviada'}
      />
    </>
  );
}
