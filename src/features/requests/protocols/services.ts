import {
  apiClient,
  fileAddress,
  keepAsker,
  NOT_SHOWN,
  type Outcome,
  seenIn,
  service,
  success,
} from '@/core/http';
import type { Received } from '@/core/maybe';
import { theOnly } from '@/core/util/lists';
import { type ArquivoEnvio, newFile } from '@/forms/attachments/postAnexo';
import { files } from '@/platform/files';
import { paramsOf } from '../contacts';
import type { FiltrosBusca, Protocolo } from './records';
import type { FiltroProtocolo } from './routes';

export const getProtocolos = service(
  'beneficiario/app/v2/manifestacoes',
  (url, beneficiario: string, filtro: FiltroProtocolo = {}) =>
    apiClient.list<Protocolo>(url, {
      params: {
        beneficiario,
        ...paramsOf(filtro),
        protocolo: filtro.protocolo || undefined,
        tipoProtocolo: filtro.tipo?.id,
        motivo: filtro.motivo?.id,
        categoria: filtro.categoria?.id,
      },
    }),
);

async function findProtocolo({ cartao, protocolo }: Encaminhado) {
  const list = await getProtocolos(cartao, { protocolo });
  return list.ok ? success(theOnly(list.data, (each) => each.protocolo === protocolo)) : list;
}

/** The protocol as it is now. */
export async function getProtocolo(cartao: string, opened: Protocolo): Promise<Outcome<Protocolo>> {
  const { protocolo } = opened;
  if (!protocolo) return success(opened);
  const found = await findProtocolo({ cartao, protocolo });
  return found.ok ? success(found.data ?? opened) : found;
}

export const getFiltrosBusca = service('/beneficiario/app/v2/manifestacoes/filtros', (url) =>
  apiClient.get<FiltrosBusca>(url),
);

/** The address of a photo of a protocol, by its key. */
export const getFoto = (file: string) =>
  fileAddress('/beneficiario', `app/v2/manifestacoes/foto?file=${encodeURIComponent(file)}`);

/** A protocol on its way to the ombudsman, and the card in whose list it stands. */
export interface Encaminhado {
  protocolo: string;
  cartao: string;
}

async function asItIs(encaminhado: Encaminhado): Promise<Outcome<Protocolo>> {
  const found = await findProtocolo(encaminhado);
  if (!found.ok) return found;
  return found.data ? success(found.data) : NOT_SHOWN;
}

export const registrarFotoOuvidoria = service(
  '/beneficiario/app/v2/manifestacoes/{id}/anexar-foto',
  async (url, file: ArquivoEnvio, _isLast: boolean, encaminhado: Encaminhado) => {
    const ask = keepAsker();
    const data = new FormData();
    data.append('foto', await files.forUpload(file));
    return ask(() =>
      apiClient.post<object | undefined>(
        { url, vars: { id: encaminhado.protocolo } },
        {
          data,
          same: file.uri,
          expects: 'nothing',
          ifLost: newFile(async () => {
            const now = await asItIs(encaminhado);
            return now.ok ? success(now.data.fotos?.map(({ url: key }) => key ?? '')) : now;
          }, {}),
        },
      ),
    );
  },
);

export interface Encaminhamento {
  tipoRetorno: string;
  complemento: string;
}

export type RespostaOuvidoria = Received<{ retorno?: string; mensagemProtocolo?: string }>;

export const registrarOuvidoria = service(
  'beneficiario/app/v2/manifestacoes/{protocolo}',
  (url, encaminhado: Encaminhado, { tipoRetorno, complemento }: Encaminhamento) =>
    apiClient.post<RespostaOuvidoria>(
      { url, vars: { protocolo: encaminhado.protocolo } },
      {
        data: { tipoRetorno, complemento },
        ifLost: seenIn(
          () => asItIs(encaminhado),
          ({ protocolo, flagEnviadoOuvidoria }) =>
            flagEnviadoOuvidoria && { mensagemProtocolo: `Protocolo: ${protocolo}` },
        ),
      },
    ),
);
