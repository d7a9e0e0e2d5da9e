import type { Maybe } from '@/core/maybe';
import type { Singular } from '@/core/member';
import { Situacao } from './autorizacao';

interface DescricaoSituacao {
  /** A cooperative may give the code as a number. */
  situacao: number | string;
  situacaoDesc: string;
  /** Markup. */
  textoAjuda: string;
}

const PENDENCIA = {
  situacaoDesc: 'Com pendência',
  textoAjuda: 'Sua solicitação está em análise e necessita de documentos para conclusão.',
};

const USUAL: DescricaoSituacao[] = [
  {
    situacao: Situacao.AUTORIZADA,
    situacaoDesc: 'Autorizado',
    textoAjuda: 'Sua solicitação está autorizada, anote o número da autorização e validade.',
  },
  {
    situacao: Situacao.EM_ANALISE,
    situacaoDesc: 'Em análise',
    textoAjuda:
      'Sua solicitação está em análise da <b>Corvia</b>. Mantenha a opção de notificações do aplicativo ativa para receber informações da <b>Corvia</b>.',
  },
  {
    situacao: Situacao.NEGADA,
    situacaoDesc: 'Negado',
    textoAjuda: 'Sua solicitação está negada. Em caso de dúvidas, entre em contato com a Corvia.',
  },
  { situacao: Situacao.PENDENTE, ...PENDENCIA },
  { situacao: Situacao.PENDENTE_OUTRO, ...PENDENCIA },
  {
    situacao: Situacao.CANCELADA,
    situacaoDesc: 'Cancelado',
    textoAjuda: 'Sua solicitação está cancelada.',
  },
  {
    situacao: Situacao.PARCIALMENTE_AUTORIZADA,
    situacaoDesc: 'Parc. autorizado',
    textoAjuda:
      'Existem exames autorizados e negados. Em caso de dúvidas, entre em contato com a <b>Corvia</b>.',
  },
];

/** Name and explanation of each situation, in the cooperative's own words where it has any. */
export const getListSituacao = (singular?: Maybe<Singular>, semPendenteOutro = false) =>
  USUAL.filter(({ situacao }) => !semPendenteOutro || situacao !== Situacao.PENDENTE_OUTRO).map(
    (usual): DescricaoSituacao => {
      const own = singular?.situacaoAutorizacao?.find(
        ({ situacao }) => String(situacao) === usual.situacao,
      );
      return {
        situacao: own?.situacao ?? usual.situacao,
        situacaoDesc: own?.situacaoDesc || usual.situacaoDesc,
        textoAjuda: own?.textoAjuda || usual.textoAjuda,
      };
    },
  );
