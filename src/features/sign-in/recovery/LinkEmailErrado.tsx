/*
 * Offers somebody whose recovery link went to a wrong address the way to correct it.
 * `permiteAlteracaoEmail` decides beforehand whether the link may be shown: one flag set to true
 * is enough, while missing data or flags that are all false hide it.
 */
import { useNavigation } from '@/core/navigation';
import { afterDialog } from '@/ui/kit/dialogs';
import { TextLink } from '../components/TextLink';
import type { AuthRoutes } from '../routes';
import type { AlterarEmailRoutes } from './routes';
import type { LinkEnviado } from './services';

/** Whether the cooperative can tell by some question who asks for another e-mail. */
export const permiteAlteracaoEmail = ({ dadosSeguranca }: LinkEnviado) =>
  Boolean(
    dadosSeguranca?.validarDataNascimento ||
      dadosSeguranca?.validarDataValidade ||
      dadosSeguranca?.validarNumeroCartao ||
      dadosSeguranca?.validarPrimeiroNomeMae,
  );

interface LinkEmailErradoProps {
  params: AlterarEmailRoutes['ConfirmarDados'];
  /** Closes the dialog that it stands in. */
  onPress: () => void;
}

export function LinkEmailErrado({ params, onPress }: LinkEmailErradoProps) {
  const navigation = useNavigation<Pick<AuthRoutes, 'AlterarEmail'>>();
  return (
    <TextLink
      label="Meu e-mail está errado"
      onPress={() => {
        // The order matters: the dialog is told to close first, and the navigation waits for
        // `afterDialog` so that the new screen doesn't open while it is still going away.
        onPress();
        afterDialog(() =>
          navigation.navigate('AlterarEmail', { screen: 'ConfirmarDados', params }),
        );
      }}
    />
  );
}
