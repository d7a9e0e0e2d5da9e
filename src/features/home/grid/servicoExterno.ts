import type { ServicoExterno } from '@/core/member';
import { type Navigator, navigateToPage } from '@/core/navigation/pages';
import { logEvent, logEvName } from '@/core/reports';
import { useAppSelector } from '@/core/store';
import { urlServicoExterno } from '@/core/util/externalService';
import { openOutside } from '@/platform/openOutside';

/** The pages and apps that the member's cooperative added to the menu. */
export function useServicosExternos() {
  const servicosExternos = useAppSelector(({ beneficiario }) => beneficiario.servicosExternos);
  /** Of a push, the id is a text. */
  const findServicoExternoById = (id: number | string | undefined) =>
    servicosExternos?.find((servico) => String(servico.id) === String(id));
  return { servicosExternos, findServicoExternoById };
}

/** Opens an external service, inside the app or outside as the cooperative chose. */
export function pressServicoExterno(servico: ServicoExterno, navigation: Navigator) {
  const { id, titulo, url, abrirApp } = servico;
  if (abrirApp === true) {
    navigateToPage(navigation, { page: 'ServicoExterno' }, { id, servico });
  } else if (url) {
    logEvent(logEvName.SISTEMA_EXTERNO, { titulo });
    openOutside(urlServicoExterno(url));
  }
}
