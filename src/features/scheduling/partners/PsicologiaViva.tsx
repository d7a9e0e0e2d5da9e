import { useLoad } from '@/core/hooks';
import { PartnerPage } from './PartnerPage';
import { getUrlPsicologiaViva } from './services';

const FAILURE = {
  title: 'Ocorreu um erro',
  text: 'Não foi possível se conectar a plataforma Psicologia Viva, aguarde alguns instantes e tente novamente',
  showButtonSuporte: false,
};

export function PsicologiaViva() {
  const { data, error, isLoading, reload } = useLoad(true, () => getUrlPsicologiaViva());

  return (
    <PartnerPage
      address={isLoading ? undefined : data?.url}
      error={error}
      failure={FAILURE}
      reload={reload}
      title="Psicologia Viva"
    />
  );
}
