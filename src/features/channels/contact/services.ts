import { apiClient, keepAsker, saysOk, service } from '@/core/http';
import { getPosition, type Position } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';

type Opcao = Received<{ id: number; descricao?: string }>;

/** Why a member writes; with `categorias` also what about. */
export type MotivoContato = Opcao & { categorias?: Maybe<Opcao[]> };

/** Without a reason nobody can write. */
export const getListMotivo = service('/singular/app/v1/contato/motivoContatoBeneficiario', (url) =>
  apiClient.list<MotivoContato>(url, { expects: ({ length }) => length > 0 }),
);

export interface Contato {
  cartao: string;
  idMotivoContato: number;
  idAssuntoContato?: number;
  assunto: string;
  telefone: string;
  email: string;
  /** Of the city. */
  ibge: number;
  mensagem: string;
  nomeResponsavel?: string;
  grauParentesco?: string;
}

export type RespostaContato = Received<{ ok?: boolean; mensagemProtocolo?: string }>;

export const enviarContato = service('/beneficiario/app/v1/contatos', (url, contato: Contato) =>
  apiClient.post<RespostaContato>(url, {
    data: contato,
    expects: saysOk,
    ifLost: 'unknown',
    ifUnknown: 'Não sabemos se a sua mensagem chegou. Você pode enviá-la novamente.',
  }),
);

export type TelefoneContato = Received<{
  titulo?: string;
  subtitulo?: string;
  telefone1?: string;
  telefone2?: string;
  /** The cooperative that answers there. */
  codSingular?: string;
}>;

const phones = (template: string) =>
  service(template, (url, owner: string, position?: Position) =>
    apiClient.list<TelefoneContato>({ url, vars: { owner } }, { params: { ...position } }),
  );

export const getTelefonesContatos = phones(
  '/singular/app/v2/singulares/telefoneContato/codigoSingular/{owner}/publico/Beneficiario',
);

export const getTelefonesContatosVisitante = phones(
  '/singular/visitante/v1/singulares/telefoneContato/{owner}/publico/Beneficiario',
);

/** The phones for where the member is: by their card for visitors, by the cooperative for others. */
export async function getTelefonesAqui(isVisitor: boolean, owner: string) {
  const ask = keepAsker();
  const load = isVisitor ? getTelefonesContatosVisitante : getTelefonesContatos;
  const position = await getPosition({ ask: false });
  return ask(() => load(owner, position));
}
