import { formatDate } from '@/core/format';
import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export const TermoStatus = {
  PENDENTE: 'PENDENTE',
  CONSENTIDO: 'CONSENTIDO',
  NAO_CONSENTIDO: 'NAO CONSENTIDO',
} as const;

export type TermoTipo =
  | 'CONSENTIMENTO_PERM_ACESSO_TITULAR'
  | 'CONSENTIMENTO_POSITIVACAO_BENEFICIARIO'
  | 'TELE_ATENDIMENTO'
  | 'CONSENTIMENTO_MENORES_12_ANOS'
  | 'CONSENTIMENTO_ENVIO_DADOS_PESSOAIS_FARMACIAS'
  | 'CONSENTIMENTO_PERM_ACESSO_INDIVIDUAL'
  | 'CONSENTIMENTO_PERM_ACESSO_ADM_EMPRESA'
  | 'OUTROS'
  | 'CONSENTIMENTO_ENVIO_DADOS_BANCARIOS';

/** What a member agrees to, or not, about the use of their data. */
export type TermoConsentimento = Received<{
  idTermoConsentimento: number;
  tipo: TermoTipo;
  status: string;
  titulo?: string;
  /** HTML. */
  termo?: string;
  /** When it was answered. */
  tsCriacao?: string | number;
  beneficiarioResponsavel?: string;
  /** An earlier answer may be changed. */
  desconsentir?: boolean;
}>;

export const getListTermos = service(
  'beneficiario/app/v1/beneficiarios/{numeroCartao}/termo-consentimento-lgpd',
  (url, numeroCartao: string, hideSupport?: boolean) =>
    apiClient.list<TermoConsentimento>({ url, vars: { numeroCartao } }, { hideSupport }),
);

type Resposta = Pick<TermoConsentimento, 'status' | 'tsCriacao' | 'beneficiarioResponsavel'>;

/** Resolves to the answer as it is recorded now. */
export const responderTermo = service(
  'beneficiario/app/v1/beneficiarios/termo-consentimento-lgpd',
  (url, idTermo: number, numeroCartao: string, aceite: boolean) =>
    apiClient.post<Resposta>(url, {
      data: { idTermo, numeroCartao, aceite },
      ifText: { status: aceite ? TermoStatus.CONSENTIDO : TermoStatus.NAO_CONSENTIDO },
      ifLost: 'again',
      // Terms are answered in a dialog, under which the support page would open.
      hideSupport: true,
    }),
);

export const findTermoPorTipo = (list: TermoConsentimento[], tipo: TermoTipo) =>
  list.find((termo) => termo.tipo === tipo);

const ANSWERS: Record<string, string | undefined> = {
  [TermoStatus.CONSENTIDO]: 'Aceitado',
  [TermoStatus.NAO_CONSENTIDO]: 'Rejeitado',
};

/** "Aceitado por Ana Souza em 05 de mar. de 2024"; empty while nobody has answered. */
export function subTitulo({ status, beneficiarioResponsavel, tsCriacao }: TermoConsentimento) {
  const answer = ANSWERS[status];
  if (!answer) return '';
  // The time of day that a text may add is in no time zone that the app knows of.
  const date = typeof tsCriacao === 'string' ? tsCriacao.slice(0, 10) : tsCriacao;
  const day = formatDate(date, 'DD [de] MMM[.] [de] YYYY');
  return [answer, beneficiarioResponsavel && `por ${beneficiarioResponsavel}`, day && `em ${day}`]
    .filter(Boolean)
    .join(' ');
}
