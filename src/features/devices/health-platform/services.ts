import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** A kind of measurement, as the addresses of uploads name it. */
export type TipoMedicao =
  'passos' | 'sono' | 'frequencia-cardiaca' | 'peso' | 'altura' | 'pressao-arterial' | 'glicemia';

/** From when a source must be read again. Which of the two there are depends on the question. */
export type DatasSincronizacao = Received<{
  passos?: string;
  sono?: string;
  frequenciaCardiaca?: string;
  peso?: string;
  altura?: string;
  pressaoArterial?: string;
  glicemia?: string;
  /** Of all measurements together. */
  dataUltimoRegistro?: string;
}>;

export type FonteMedicoes = 'HEALTH_CONNECT' | 'APPLE_HEALTH' | 'MULTILASER';

type UltimaSincronizacaoIntegracoes = { [Fonte in FonteMedicoes]?: DatasSincronizacao };

export const getLastSynced = service(
  'zelora/app/v3/timeline/ultima-sincronizacao-integracoes',
  (url, porAtributo: boolean) =>
    apiClient.get<UltimaSincronizacaoIntegracoes>(url, {
      params: { porAtributo },
      quiet: true,
      ifEmpty: {},
    }),
);

export interface HealthSyncPayload {
  type: TipoMedicao;
  /** The readings, as their source gives them. */
  data: object[];
}

const upload = (path: string) =>
  service(`${path}/{tipo}`, (url, { type, data }: HealthSyncPayload) =>
    apiClient.post(
      { url, vars: { tipo: type } },
      // Nothing tells whether they arrived, and lost ones would be missing for good. Being quiet,
      // they hold up no switch of contract: the next run goes on with what is missing.
      { data, expects: 'nothing', ifLost: 'again', quiet: true },
    ),
  );

export const syncAppleHealth = upload('zelora/app/v3/apple-health');
export const syncHealthConnect = upload('zelora/app/v3/health-connect');
export const syncMultilaser = upload('zelora/app/v3/multilaser');

/** Tells the back end that a source has been read up to now. */
const mark = (name: string) =>
  service(`zelora/app/v3/configuracoes-cliente/data-atualizacao-${name}/agora`, (url) =>
    apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
  );

export const updateAppleHealthLastSyncTime = mark('apple-health');
export const updateHealthConnectLastSyncTime = mark('health-connect');
export const updateDispositivoLastSyncTime = mark('multilaser-smartwatch');
