import { apiClient, service } from '@/core/http';
import { getState } from '@/core/store';
import { device } from '@/platform/device';

/** What a member writes in the support form. */
export interface SupportRequest {
  nome?: string;
  cartao?: string;
  celular?: string;
  emailResposta?: string;
  mensagem?: string;
}

/** The request with what the support team needs to know about the member, the phone and the app. */
export function supportTicket(request: SupportRequest, erro = '') {
  const { usuario, singular } = getState().beneficiario;
  return {
    app: 'BENEFICIARIO',
    plataforma: device.os,
    modeloAparelho: device.modelName,
    fabricante: device.maker,
    versaoApp: device.appVersion,
    singular: singular?.codigo ?? '',
    telefone: usuario?.celular,
    ...request,
    nome: request.nome || usuario?.nome || '',
    cartao: request.cartao || usuario?.cartao || '',
    erro,
  };
}

export const sendSupportTicket = service(
  'singular/app/v1/suporte',
  (url, ticket: ReturnType<typeof supportTicket>) =>
    apiClient.post<{ data?: { mensagemProtocolo?: string } }>(url, {
      data: ticket,
      ifText: {},
      ifLost: 'unknown',
      ifUnknown:
        'Não sabemos se o seu pedido chegou. Se ninguém entrar em contato, envie-o novamente.',
      hideSupport: true,
    }),
);
