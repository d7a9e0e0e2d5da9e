import { apiClient, failure, keepAsker, type Outcome, service, success, tell } from '@/core/http';
import { getGeocodePosition, type Place } from '@/core/location';
import type { Coordinates } from '@/platform/position';
import type { Unidade } from './records';

interface Posicao {
  lat?: number | string;
  lng?: number | string;
  /** Metres. */
  precisao?: number;
}

/** An unknown place is written as zero, or not at all; half a place is none. */
const paramsOf = ({ lat, lng, precisao }: Posicao) => ({
  ...(Number(lat) && Number(lng) && { lat, lng }),
  ...(precisao && { precisao }),
});

const unitsAt = (template: string) =>
  service(template, (url, owner: string, posicao: Posicao = {}) =>
    apiClient.list<Unidade>({ url, vars: { owner } }, { params: paramsOf(posicao) }),
  );

export const getListUnidadeAtendimento = unitsAt(
  '/singular/app/v2/singulares/unidadeAtendimento/codigoSingular/{owner}/publico/Beneficiario/',
);

export const getListUnidadeAtendimentoVisitante = unitsAt(
  '/singular/visitante/v1/singulares/unidadeAtendimento/{owner}/publico/Beneficiario/',
);

export const getListUnidadeLaboratorio = unitsAt(
  '/singular/app/v1/laboratorios/codigoSingular/{owner}/publico/Beneficiario/',
);

export const getListUnidadeLaboratorioVisitante = unitsAt(
  '/singular/visitante/v1/laboratorios/{owner}/publico/Beneficiario/',
);

export interface UnidadesPerto {
  /** Where the member is; absent when the phone couldn't tell. */
  lugar?: Place;
  unidades: Unidade[];
}

/** The service units around the phone. */
export async function getUnidadesPerto(
  isVisitor: boolean,
  owner: string,
): Promise<Outcome<UnidadesPerto>> {
  const ask = keepAsker();
  const lugar = await getGeocodePosition();
  if (!lugar?.position.lat || !lugar.position.lng) {
    ask(() => tell(failure('Não foi possível sincronizar o seu GPS.')));
    return success({ unidades: [] });
  }
  const { lat, lng } = lugar.position;
  const load = isVisitor ? getListUnidadeAtendimentoVisitante : getListUnidadeAtendimento;
  const unidades = await ask(() => load(owner, { lat, lng }));
  return unidades.ok ? success({ lugar, unidades: unidades.data }) : unidades;
}

/** The laboratories around the cooperative; none where its place is unknown. */
export async function getLaboratorios(
  isVisitor: boolean,
  owner: string,
  at: Coordinates | undefined,
): Promise<Outcome<Unidade[]>> {
  if (!at) return success([]);
  const load = isVisitor ? getListUnidadeLaboratorioVisitante : getListUnidadeLaboratorio;
  return load(owner, { lat: at.latitude, lng: at.longitude });
}
