import type { Maybe } from '@/core/maybe';
import { colors } from '@/ui/theme';
import { Situacao as Codigo } from './autorizacao';
import { Situacao } from './solicitacao';

export interface CoresSituacao {
  bgColor: string;
  labelColor: string;
  icon: 'check-outline' | 'info-outline' | 'info-octagonal-outline';
  /** Both for the whole page that tells the outcome of a new request. */
  bgStatusColor?: string;
  labelStatusColor?: string;
}

/** Of an authorization by its code, of a request by its name. */
export function situacaoCores(situacao: Maybe<number | string>): CoresSituacao | undefined {
  const labelColor = colors.white;
  const icon = 'info-octagonal-outline';
  const bgStatusColor = colors.lightGray3;
  switch (String(situacao)) {
    case Codigo.AUTORIZADA:
    case Codigo.PARCIALMENTE_AUTORIZADA:
    case Situacao.CONCLUIDA:
    case Situacao.SOLICITACAO_RECEBIDA:
      return { bgColor: colors.lightLimeGreen2, labelColor, icon: 'check-outline' };
    case Codigo.EM_ANALISE:
    case Situacao.PENDENTE:
    case Situacao.EM_ANDAMENTO:
      return { bgColor: colors.darkYellow2, labelColor, icon };
    case Codigo.NEGADA:
      return {
        bgColor: colors.lightRed,
        labelColor,
        icon,
        bgStatusColor,
        labelStatusColor: colors.darkRed,
      };
    case Codigo.PENDENTE:
    case Codigo.PENDENTE_OUTRO:
    case Situacao.PENDENTE_ENVIO_FOTO:
    case Situacao.PENDENTE_ENVIO_INFORMACAO:
      return { bgColor: colors.purple, labelColor, icon: 'info-outline' };
    case Codigo.CANCELADA:
    case Situacao.CANCELADA:
      return {
        bgColor: colors.lightGray3,
        labelColor: colors.gray,
        icon,
        bgStatusColor,
        labelStatusColor: colors.pink,
      };
    default:
      return undefined;
  }
}

const LIGHT: string[] = [colors.lightLimeGreen2, colors.lightGray3, colors.darkYellow2];

/** A situation's ground, and a text colour that can be read on it. */
export function legible(cores: Maybe<CoresSituacao>) {
  const bgColor = cores?.bgColor ?? colors.lightGray3;
  return { bgColor, textColor: LIGHT.includes(bgColor) ? colors.darkGray : cores?.labelColor };
}
