import { phoneDigits } from '@/core/format';
import type { Cartao } from '@/core/member';
import { theOnly } from '@/core/util/lists';
import type { Campos } from './draft';
import {
  type NovaSolicitacao,
  OUTROS,
  type ParametrosSolicitacao,
  type Solicitacao,
} from './records';

/** The record that the entries make, with the words for what was chosen by its code. */
export function toSolicitacao(
  cartao: Cartao,
  { motivos, instituicoes }: ParametrosSolicitacao,
  campos: Campos,
): NovaSolicitacao {
  const listed = campos.motivo !== OUTROS && motivos?.find(({ id }) => id === campos.motivo);
  const motivo = listed || { descricao: campos.motivoDescricao, categoria: '' };
  const instituicao = instituicoes?.find(({ codigo }) => codigo === campos.instituicao);
  return {
    beneficiario: cartao.numero,
    beneficiarioNome: cartao.nomeSocial || cartao.nome,
    valor: Number(campos.valor),
    motivo: campos.motivo,
    motivoDescricao: motivo.descricao ?? '',
    motivoCategoria: motivo.categoria ?? '',
    email: campos.email,
    celular: phoneDigits(campos.celular),
    dadosBancarios: {
      instituicao: campos.instituicao,
      instituicaoDesc: instituicao?.descricao || campos.instituicao,
      tipoConta: campos.tipoConta,
      agencia: campos.agencia,
      conta: campos.conta,
      nomeTitular: campos.nomeTitular,
      cpf: campos.cpf,
    },
  };
}

/** A request in its card's list, which may name it by its protocol alone. */
export function findSolicitacao(
  list: Solicitacao[],
  { id, protocolo }: Pick<Solicitacao, 'id' | 'protocolo'>,
) {
  const named = list.find((each) => each.id != null && String(each.id) === String(id));
  return named ?? theOnly(list, (each) => Boolean(protocolo) && each.protocolo === protocolo);
}
