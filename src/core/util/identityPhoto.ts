import type { Position } from '@/core/location';
import { getDeviceInfo } from './device';
import { imageToBase64 } from './files';

/** What every identity check sends: the photo, and where and with which phone it was taken. */
export interface PositivacaoBeneficiario {
  geolocalizacao?: Position;
  dispositivo: string;
  /** Base64 of a JPEG. */
  imagem?: string;
}

export const identityPhoto = async (
  foto: string,
  geolocalizacao?: Position,
): Promise<PositivacaoBeneficiario> => ({
  geolocalizacao,
  dispositivo: getDeviceInfo(),
  imagem: await imageToBase64(foto),
});
