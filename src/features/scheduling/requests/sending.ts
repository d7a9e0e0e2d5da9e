import { compactDay } from '@/core/format';
import { type ApiError, isRefusal, type Outcome, saysWhy, success } from '@/core/http';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import type { DadosAgenda, MedicoAgenda, RetornoAgenda, SolicitacaoAgenda } from './records';
import type { Busca } from './routes';
import {
  cadastrarAgendamento,
  cadastrarAtendimento,
  confirmarAgendamento,
  gravaBeneficiario,
} from './services';

/** What the member adds to a request. */
export interface Contato {
  telefone: string;
  comentario?: string;
}

const ATTEMPTS = 5;
/** Who has waited this long is told, and presses again. */
const PATIENCE = 10_000;

/** The scheduling system keeps a record of its own for each patient. Saving it twice does no harm. */
export async function savePatient({ cartao }: Busca, { telefone }: Contato) {
  const body = {
    id: 0,
    txNomeBeneficiario: cartao.nome,
    txNumCarteira: cartao.numero,
    dtNascimento: cartao.nascimento,
    txSexoBeneficiario: cartao.sexo || 'M',
    txTelefone: telefone,
  };
  const began = clock.now();
  for (let attempt = 1; ; attempt++) {
    const saved: Outcome = await gravaBeneficiario(cartao.numero, body);
    if (saved.ok || saved.dropped || isRefusal(saved.error)) return saved;
    if (attempt === ATTEMPTS || clock.now() - began > PATIENCE) return saved;
  }
}

/** A request that the scheduling system knows, by what it was opened with. */
export interface Opened {
  sent: string;
  ids: { cdPaciente: number; cdAtendimento: number };
}

/** What a request says. `sent` also says which doctors it asks, and so tells it from another one. */
export function requestOf(
  { cartao: { numero }, cidade, especialidade }: Busca,
  { telefone, comentario = '' }: Contato,
  medicos: MedicoAgenda[],
) {
  const data = {
    cdBeneficiario: numero,
    cdCidade: cidade.cdCidade,
    cdEstado: cidade.cdEstado,
    cdEspecialidade: especialidade?.cdEspecialidade,
    txComentario: comentario,
    dataConsulta: compactDay(clock.date()),
    // The answers are pushed to whoever asked, also for a dependant.
    txDeviceToken: getState().beneficiario.usuario?.cartao,
    txOpcaoComunicacao: 'A',
    txPlataformaMobile: device.os === 'ios' ? 'I' : 'A',
    txTelefone: telefone,
  };
  return { data, sent: JSON.stringify([data, medicos]) };
}

/** Opens a request, unless the same one is open from an earlier try. */
export async function openRequest(
  { data, sent }: ReturnType<typeof requestOf>,
  earlier: Opened | undefined,
): Promise<Outcome<Opened>> {
  if (earlier?.sent === sent) return success(earlier);
  const answer = await cadastrarAtendimento(data.cdBeneficiario, data);
  if (!answer.ok) return answer;
  const { cdPaciente, cdAtendimento } = answer.data;
  return success({ sent, ids: { cdPaciente, cdAtendimento } });
}

export const askDoctors = (numero: string, { ids }: Opened, medicosMobileVOs: MedicoAgenda[]) =>
  cadastrarAgendamento(numero, { cdBeneficiario: numero, ...ids, medicosMobileVOs });

export const acceptProposal = (
  numero: string,
  consulta: SolicitacaoAgenda,
  cdEspecialidade: DadosAgenda['cdEspecialidade'],
  retorno: RetornoAgenda,
) =>
  confirmarAgendamento(numero, {
    // A notification doesn't name it.
    cdBeneficiario: consulta.txNumCarteira || numero,
    cdPaciente: consulta.cdInternoPaciente,
    cdAtendimento: consulta.cdInternoAtendimento,
    medicosMobileVOs: [
      {
        txNomeCooperado: retorno.txNomeCooperado,
        txRazaoSocial: retorno.txRazaoSocial,
        cdSingular: retorno.cdSingular,
        cdLocalAtendimento: retorno.cdLocalAtendimento,
        cdAtendimentoLogin: retorno.cdAtendimentoLogin,
        cdLogin: retorno.cdLogin,
        cdCooperado: retorno.cdCooperado,
        cdEspecialidade,
        txEnderecoLogin: retorno.txEnderecoLogin,
        txNumEnderecoLogin: retorno.txNumEnderecoLogin,
        txBairroLogin: retorno.txBairroLogin,
        txComplementoEnderecoLogin: retorno.txComplementoEnderecoLogin,
        txSiglaEstado: retorno.txSiglaEstado,
        txCidade: retorno.txCidade,
        txNomeLogin: '',
        txTelefoneLogin: '',
        txTelefone2: '',
        txTelefone3: '',
        nrLatitude: retorno.nrLatitude,
        nrLongitude: retorno.nrLongitude,
      },
    ],
    dtAgendamentoProposto: retorno.dtAgendamentoProposto,
  });

/** The alert for a failure, with the reason where there is one. */
export const alertOf = (error: ApiError, otherwise: string) => ({
  title: 'Aviso',
  message: saysWhy(error)
    ? error.message
    : (error.body as { txRetorno?: string } | undefined)?.txRetorno || otherwise,
});
