/*
 * Shows the Psicologia Viva site at an address asked for on opening, with its own failure text.
 * The address is withheld while loading, so a retry opens the newly issued one and not the last.
 */
import { useLoad } from '@/core/hooks';
import { SitePage } from '@/ui/kit/SitePage';
import { getUrlPsicologiaViva } from './services';

const FAILURE = {
  title: 'Ocorreu um erro',
  text: 'Não foi possível se conectar a plataforma Psicologia Viva, aguarde alguns instantes e tente novamente',
  showButtonSuporte: false,
};

export function PsicologiaViva() {
  const { data, error, isLoading, reload } = useLoad(getUrlPsicologiaViva, [], { isBegun: true });

  return (
    <SitePage
      address={isLoading ? undefined : data?.url}
      error={error}
      failure={FAILURE}
      holdsCall
      reload={reload}
      title="Psicologia Viva"
    />
  );
}
