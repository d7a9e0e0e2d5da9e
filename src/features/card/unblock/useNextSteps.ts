import { CommonActions } from '@react-navigation/native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import type { DadosCadastro } from '@/features/requests/registration';
import { isUnblocked, type RespostaDesbloqueio } from './services';

/** A registration change that the member has to correct. */
const A_CORRIGIR = 5;

/** The screen on which a registration change holds up the unblocking. */
function registrationChange(item: DadosCadastro) {
  if (item.situacao !== A_CORRIGIR)
    return { screen: 'DetalheCadastro', params: { item, desbloqueioCartao: true } };
  const params = {
    solicitacaoAnalise: item.solicitacaoAnalise ?? {},
    nome: item.nome ?? '',
    desbloqueioCartao: true,
  };
  return { screen: 'CorrigirCadastro', params };
}

function whyStillBlocked({ desbloqueio, dadosCadastro }: RespostaDesbloqueio) {
  if (dadosCadastro)
    return 'O cartão continua bloqueado: seu cadastro precisa ser revisto. Fale com a sua Corvia.';
  const reason = desbloqueio?.mensagemProtocolo || desbloqueio?.situacaoDesc;
  return reason || 'Não foi possível desbloquear o cartão.';
}

/** Opens what an answer asks of the member. Where it leads nowhere, they are told why. */
export function useNextSteps() {
  const navigation = useNavigation();
  const canChange = useCanOpen('AlteracaoCadastral');
  // The list's own stack has a screen of that name too, and would keep the way to itself.
  const open = (name: string, params: object) =>
    navigation.getParent()?.dispatch(CommonActions.navigate(name, params));

  return (resposta: RespostaDesbloqueio) => {
    const { dadosDesbloqueio: item, dadosCadastro } = resposta;
    const change = canChange && dadosCadastro;
    if (item)
      open('DesbloqueioCartao', { screen: 'FormularioDesbloqueioCartao', params: { item } });
    if (change) open('AlteracaoCadastral', registrationChange(change));
    if (!isUnblocked(resposta) && !item && !change) say('error', whyStillBlocked(resposta));
  };
}
