import { capitalizeFirstLetterOfWords, formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Questionario } from './services';

const day = (date: Maybe<string>) => formatDate(date, 'DD/MM/YYYY');

export const tituloDe = ({
  mensagemAplicativo,
  nome,
}: Pick<Questionario, 'mensagemAplicativo' | 'nome'>) => mensagemAplicativo || nome || '';

/** "Enviado por Corvia Vale em 05/03/2026", as far as it is known. */
export function envioDe({ nomeSingular, dtVigenciaInicio }: Questionario) {
  const sender = nomeSingular && `por ${capitalizeFirstLetterOfWords(nomeSingular)}`;
  const date = day(dtVigenciaInicio);
  return sender || date ? ['Enviado', sender, date && `em ${date}`].filter(Boolean).join(' ') : '';
}

/** When it may be answered. */
export function prazoDe({ dtVigenciaInicio, dtVigenciaFim, situacao }: Questionario) {
  const [start, end] = [day(dtVigenciaInicio), day(dtVigenciaFim)];
  if (situacao === 'FINALIZADOS') return end && `Finalizado em ${end}`;
  const period = [start && `em ${start}`, end && `até ${end}`].filter(Boolean).join(' ');
  return period && `Aberto para respostas ${period}`;
}

/** What the member has done with it, and may still do. */
export function estadoDe({ respondido, aceitaAlteracaoResposta, situacao }: Questionario) {
  const isClosed = situacao === 'FINALIZADOS';
  if (!respondido) return { label: 'não respondido', type: isClosed ? 'lightRedWhite' : 'red' };
  if (isClosed) return { label: 'respondido', type: 'darkLime' };
  return aceitaAlteracaoResposta
    ? { label: 'alterar resposta', type: 'lightLimeGreen2' }
    : undefined;
}
