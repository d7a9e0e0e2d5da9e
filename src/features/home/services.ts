import { BASE_URL } from '@/core/config';
import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type SeloConsumidorConfig = Received<{
  /** A PNG picture in Base64. */
  seloConsumidor?: string;
  url?: string;
}>;

/** A cooperative without a seal has nothing to say. */
export const getSeloConsumidorConfig = service(
  'singular/app/v1/selo-consumidor/{singular}',
  (url, singular: string) =>
    apiClient.get<SeloConsumidorConfig | undefined>(
      { url, vars: { singular } },
      { expects: 'nothing', quiet: true },
    ),
);

/** The address of a banner's picture. */
export const getFotoFromBanner = (file: string) =>
  `${BASE_URL}/singular/app/v1/banner/foto?file=${encodeURIComponent(file)}`;
