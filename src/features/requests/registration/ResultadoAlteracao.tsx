import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Message } from '@/ui/kit/Message';
import { CARTAO_DESBLOQUEADO, type RespostaAlteracaoCadastral } from './records';
import { useReturnToList } from './useReturnToList';

interface ResultadoAlteracaoProps {
  /** It shows while there is one. */
  resposta: Maybe<RespostaAlteracaoCadastral>;
  /** The change was part of unblocking a card. */
  desbloqueioCartao?: Maybe<boolean>;
  onClose: () => void;
}

/** Says what became of a change, and leads on: to the records or back to the blocked cards. */
export function ResultadoAlteracao({
  resposta,
  desbloqueioCartao,
  onClose,
}: ResultadoAlteracaoProps) {
  const navigation = useNavigation();
  const returnToList = useReturnToList();

  function returnToCards({
    acessarCadastro,
    obs,
    situacao,
    situacaoDesc,
  }: RespostaAlteracaoCadastral) {
    if (acessarCadastro) {
      returnToList();
      say('warning', obs || 'Sua solicitação cadastral está em análise.');
    } else navigation.navigate('DesbloqueioCartao');

    // Only some answers have a code for it. A request would have one of its own.
    const isUnblocked = situacao === CARTAO_DESBLOQUEADO || (situacao == null && !acessarCadastro);
    const news = situacaoDesc || (isUnblocked && 'O seu cartão foi desbloqueado!');
    if (news) say('success', news);
  }

  return (
    <Message
      isVisible={resposta != null}
      message={resposta?.mensagemProtocolo}
      next={() => (desbloqueioCartao && resposta ? returnToCards(resposta) : returnToList())}
      onClose={onClose}
      title={resposta?.situacaoDesc || 'Solicitação enviada'}
    />
  );
}
