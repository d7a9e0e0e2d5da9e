import { apiClient, asApp, type LookUp, quietly, seenIn, service, success } from '@/core/http';
import type { Position } from '@/core/location';
import type { Received } from '@/core/maybe';
import { type Beneficiario, getBeneficiario } from '@/core/session';
import type { Positivacao } from '@/core/slices';
import { imageToBase64 } from '@/core/util/files';
import { identityPhoto } from '@/core/util/identityPhoto';
import { positivacao } from './topics';

/** A place of care at which a member can check in. */
export type EnderecoPositivacao = Received<{
  login: string;
  nome: string;
  crm?: string;
  prestador?: string;
  idEndereco?: number;
  geolocalizacao?: unknown;
  logradouro?: string;
  numero?: string;
  bairro?: string;
}>;

/** The member's check-in, with the place when it was made at one. */
export type Checkin = Positivacao & Received<Partial<EnderecoPositivacao>>;

/** Failures that the screens answer for in their own words. */
export const FAILURES = {
  rostoNaoReconhecido: 'POS-2',
  tentativasEsgotadas: 'POS-3',
  comTexto: 'POS-13',
};

// The screen that took a photo shows its failure itself: those calls are quiet. But for the enrolment,
// a photo that is sent twice says the same.

const CHECKIN = 'positivacao/app/v1/positivacao/beneficiario';

/** Whether the cooperative waits for the member's document. */
export const isDue = ({ usuario }: Beneficiario) =>
  ['PENDENTE', 'VENCIDO'].includes(usuario?.situacaoCadastroDocumento ?? '');

/** The enrolment that followed a photo. An expired one stays on file, so the record is asked first. */
const enrolled: LookUp<Checkin> = async () => {
  const record = await getBeneficiario(undefined, true);
  if (!record.ok) return record;
  if (isDue(record.data)) return success(undefined);
  const state = await quietly(() => getInformacoesPositivacao());
  return state.ok && !state.data.cadastroRealizado ? success(undefined) : state;
};

/** Enrols the member's face: the back end compares it with the document sent before. */
export const positivacaoCadastro = service(
  CHECKIN,
  async (url, foto: string, position?: Position) =>
    apiClient.post<Checkin>(url, {
      data: await identityPhoto(foto, position),
      // The tries are counted, and few: none is used up unseen.
      ifLost: enrolled,
      same: 'face',
      quiet: true,
    }),
  { changes: positivacao },
);

/** Sends both sides of a document. */
export const cadastroDocumento = service(
  'positivacao/app/v1/positivacao/beneficiario/cadastro',
  async (url, frente: string, verso: string, position?: Position) => {
    const data = {
      ...(await identityPhoto(frente, position)),
      imagemVerso: await imageToBase64(verso),
    };
    return apiClient.post(url, { data, expects: 200, ifLost: 'again', quiet: true });
  },
);

const placeOfCheckin = ({
  login,
  nome,
  crm,
  prestador,
  idEndereco,
  geolocalizacao,
}: EnderecoPositivacao) => ({ login, nome, crm, prestador, idEndereco, geolocalizacao });

/** Checks the member in for care, at a place when one was chosen. */
export const positivacaoAtendimento = service(
  'positivacao/app/v1/positivacao/beneficiario/atendimento',
  async (url, foto: string, position?: Position, endereco?: EnderecoPositivacao) => {
    const data = {
      ...(await identityPhoto(foto, position)),
      geolocalizacaoPrestador: endereco && placeOfCheckin(endereco),
    };
    return apiClient.post<Checkin>(url, { data, ifLost: 'again', quiet: true });
  },
  { changes: positivacao },
);

/** Stands beneath a check-in that follows another: what it leaves out was true of the former place. */
export const NOWHERE: Record<keyof EnderecoPositivacao, undefined> = {
  login: undefined,
  nome: undefined,
  crm: undefined,
  prestador: undefined,
  idEndereco: undefined,
  geolocalizacao: undefined,
  logradouro: undefined,
  numero: undefined,
  bairro: undefined,
};

/** What a face check has brought. The place of the one before is no longer where the member is. */
export const checkinOf = (answer: Checkin): Checkin => ({
  ...NOWHERE,
  ...answer,
  positivado: true,
});

/** Resolves to the key of the new-password screen, for somebody who is not signed in. */
export const positivacaoEsqueciSenha = service(
  'positivacao/private/v1/positivacao/beneficiario/recuperar/senha',
  async (url, foto: string, position: Position | undefined, id: number) =>
    apiClient.post<{ token?: string }>(url, {
      data: { ...(await identityPhoto(foto, position)), id },
      expects: ({ token }) => token,
      ifLost: 'again',
      clientConfig: asApp,
      quiet: true,
    }),
);

/** Whether this user may recover the password by face. */
export const permitirReconhecimentoFacial = service(
  'positivacao/private/v1/singulares/positivacao',
  (url, id: number) =>
    apiClient.ask<{ permitirReconhecimentoFacial?: boolean }>(url, {
      data: { id },
      clientConfig: asApp,
      quiet: true,
    }),
);

export const getInformacoesPositivacao = service(CHECKIN, (url) =>
  apiClient.get<Checkin>(url, { quiet: true }),
);

/** Joins the pilot of the facial check, or leaves it: the back end flips what it holds. */
export const adesaoPilotoPositivacao = service(
  'beneficiario/app/v1/positivacao/trocar-adesao-piloto',
  (url, joins: boolean) =>
    apiClient.put<{ beneficiarioPilotoPositivacao?: boolean }>(url, {
      ifLost: seenIn(
        () => getBeneficiario(),
        ({ usuario }) =>
          Boolean(usuario?.beneficiarioPilotoPositivacao) === joins && {
            beneficiarioPilotoPositivacao: joins,
          },
      ),
      same: joins,
      hideSupport: true,
    }),
);

export const getEnderecosPositivacao = service(
  'positivacao/app/v1/positivacao/beneficiario/{cartao}/enderecos',
  (url, cartao: string) =>
    apiClient.get<{ enderecos?: EnderecoPositivacao[]; positivacao?: Checkin }>(
      { url, vars: { cartao } },
      { quiet: true },
    ),
);

/** Verifies the face before an operation. */
export const verificacaoFacial = service(
  'singular/app/v1/positivacao/beneficiario/verificacao-facial',
  async (url, foto: string, position: Position | undefined, origem: 'ATUALIZACAO_CADASTRAL') =>
    apiClient.post(url, {
      data: { ...(await identityPhoto(foto, position)), origem },
      expects: 200,
      ifLost: 'again',
      quiet: true,
    }),
);
