/*
 * Displays a request with its state, day and protocol, and the account it names. Everything comes
 * from the one record passed in, and parts of it may be missing. The cancel link just calls
 * onCancel: asking and sending are the parent's work.
 */
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Banner, CancelLink } from './parts';
import { bankOf, dayOfRequest, documentKindOf } from './record';
import { type RegistroDebito, SituacaoSolicitacao } from './services';

interface Props {
  record: RegistroDebito;
  onCancel: () => void;
}

/** A request that is not in force. One in a state unknown to the app is shown, but can't be withdrawn. */
export function StatusDebito({ record, onCancel }: Props) {
  const { solicitacao, dados } = record;
  const isWaiting = solicitacao?.situacao === SituacaoSolicitacao.EM_ANALISE;
  // With any other state, or no request, this and isWaiting are both false: the tag turns gray and
  // the cancel link is left out.
  const isRefused = solicitacao?.situacao === SituacaoSolicitacao.REPROVADA;
  // Joins code and name, skipping what is missing: 001 with a known bank gives "001 - Banco A",
  // while 999, no longer offered, gives "999".
  const bank = [dados?.instituicao, bankOf(record)?.descricao].filter(Boolean).join(' - ');

  return (
    <>
      {solicitacao?.situacaoDesc ? (
        <CapsuleTag
          label={solicitacao.situacaoDesc.toUpperCase()}
          type={isWaiting ? 'orange' : isRefused ? 'red' : 'gray'}
        />
      ) : null}
      <InfoItem label="Solicitado em:" value={dayOfRequest(record)} />
      <InfoItem label="Protocolo:" showBorderBottom={false} value={solicitacao?.protocolo} />
      {isRefused && solicitacao.motivoReprovado ? (
        <HelperMessage text={`Motivo: ${solicitacao.motivoReprovado}`} />
      ) : null}
      <Banner />
      <InfoItem label="Instituição:" value={bank} />
      <InfoItem label="Dia do débito:" value={dados?.dia} />
      <InfoItem label="Agência:" value={dados?.agencia} />
      <InfoItem label="Conta corrente:" value={dados?.conta} />
      <InfoItem label="Nome do titular:" value={dados?.nomeTitular} />
      <InfoItem label={documentKindOf(record)} showBorderBottom={false} value={dados?.documento} />
      {(isWaiting || isRefused) && <CancelLink label="Cancelar Solicitação" onPress={onCancel} />}
    </>
  );
}
