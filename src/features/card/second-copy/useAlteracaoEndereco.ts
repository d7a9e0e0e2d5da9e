/*
 * Asks the member for a yes before leaving for the registration page, and hands the caller two
 * ways into that one question: one to change an address, one for when none is kept. Permission to
 * open the page decides whether the question is offered at all.
 */
import { useCanOpen, useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { alerts } from '@/platform/alerts';

const QUESTION = 'Deseja ir para a pagina de alteração cadastral?';
const MISSING = {
  title: 'Cadastrar Endereço',
  message: 'Não há um endereço para entrega cadastrado.',
};

/** The ways to the page where the address is kept. Where there is none, nothing is offered. */
export function useAlteracaoEndereco() {
  const navigation = useNavigation();
  const canOpen = useCanOpen('AlteracaoCadastral');

  async function goAlteracaoCadastral(title: string, message: string) {
    const answer = await alerts.show({
      title,
      message,
      buttons: [{ text: 'Sim' }, { text: 'Não', style: 'cancel' }],
    });
    // The answer is compared with the position of "Sim" in the buttons above, so reordering them
    // would turn "Não" into consent.
    if (answer === 0) navigateToPage(navigation, { page: 'AlteracaoCadastral' });
  }

  // Undefined without the permission, so callers must check it before calling; `tellMissing` can
  // be called either way.
  return {
    change: canOpen ? () => goAlteracaoCadastral('Confirma Alterar', QUESTION) : undefined,
    tellMissing: () =>
      canOpen
        ? goAlteracaoCadastral(MISSING.title, `${MISSING.message} ${QUESTION}`)
        : alerts.show(MISSING),
  };
}
