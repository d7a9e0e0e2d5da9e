import { apiClient, service } from '@/core/http';
import { getState } from '@/core/store';

export interface CartaoBloqueado {
  numero?: string;
  nome?: string;
  motivoBloqueio?: string;
  protocolo?: string;
  validade?: string;
}

export const getListaCartaoBloqueado = service(
  '/beneficiario/app/v1/cartoes/bloqueados/{cartao}',
  (url, hideToast?: boolean) =>
    apiClient.get<CartaoBloqueado[]>(
      { url, vars: { cartao: getState().beneficiario.usuario?.cartao } },
      { hideSupport: true, hideToast },
    ),
);
