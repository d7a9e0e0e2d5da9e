import { formatDate, validDate } from '@/core/format';
import { fromBrasilia } from '@/core/util/brasilia';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { textIn, textOf } from '../conversation/records';
import type { ChatMonitoramentoSocketMessage } from './records';
import { type ChatItem, protocolOf, seconds } from './timeline';

/** Now, where a frame doesn't say. */
function timeOf({ tsCriacao: at }: ChatMonitoramentoSocketMessage) {
  if (!at) return clock.date();
  const shown = Date.UTC(at.year, at.monthValue - 1, at.dayOfMonth, at.hour, at.minute);
  return validDate(fromBrasilia(shown)) ?? clock.date();
}

export function fromSocket(frame: ChatMonitoramentoSocketMessage): ChatItem {
  const anexo = frame.anexos?.[0];
  const fileContents = textIn(anexo?.fileContents);
  const mime_type = textIn(anexo?.mimetype) ?? '';
  return {
    id: generateUniqueKey(),
    status: 'MESSAGE',
    received: true,
    message: textIn(frame.mensagem) ?? '',
    timestamp: seconds(timeOf(frame)),
    ...(fileContents && { file: `data:${mime_type};base64,${fileContents}`, mime_type }),
  };
}

export function closingInfo(frame: ChatMonitoramentoSocketMessage): ChatItem {
  const time = timeOf(frame);
  const protocolo = frame.protocolo == null ? '' : `\n${protocolOf(frame.protocolo)}`;
  const message = `Chat encerrado às ${formatDate(time, 'HH:mm')}${protocolo}`;
  return { id: generateUniqueKey(), type: 'info', message, timestamp: seconds(time) };
}

interface Talk {
  assunto?: string | null;
  chatCodigo?: string;
  /** Who writes. */
  nome: string;
}

/** A message of the member's own as it goes over the line. */
export function frameOf(item: ChatItem, { assunto, chatCodigo, nome }: Talk) {
  const { idMensagemCliente, file, fileName, mime_type } = item;
  const anexo = file && {
    fileContents: file.slice(file.indexOf(',') + 1),
    filename: fileName ?? '',
    mimetype: mime_type ?? '',
  };
  return {
    idMensagemCliente,
    anexos: anexo ? [anexo] : [],
    assunto: assunto ?? '',
    chatCodigo: chatCodigo ?? '',
    mensagem: textOf(item),
    nome,
    tipo: 'mensagem',
  };
}
