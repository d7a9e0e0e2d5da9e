import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { compactDay } from '@/core/format';
import { useInView } from '@/core/hooks';
import { type ApiError, saysWhy } from '@/core/http';
import { alerts } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import type { EspecialidadeAgenda } from './records';
import { getAtendimentoDuplicado } from './services';

const DUPLICATE = 'AGD-35';

/** The no, if there is one. A check that fails keeps nobody from a doctor. */
async function denialOf(txMatricula: string, cdEspecialidade: number) {
  const dtSolicitacao = compactDay(clock.date());
  const outcome = await getAtendimentoDuplicado({ cdEspecialidade, dtSolicitacao, txMatricula });
  if (outcome.ok) return undefined;
  const { code, status = 0 } = outcome.error;
  const isNo = code === DUPLICATE || (status >= 200 && status < 300);
  return isNo ? outcome.error : undefined;
}

/**
 * Checks each specialty that is chosen for a card, and tells of a no. Gives what to ask before a
 * search: it waits for the check, and says no also when something else was chosen meanwhile.
 */
export function useEspecialidadeLivre(
  numero: string,
  especialidade: EspecialidadeAgenda | undefined,
  onDenied: () => void,
) {
  const isInView = useInView();
  const verdict = useRef<Promise<boolean>>(undefined);
  const code = especialidade?.cdEspecialidade;

  const deny = useEffectEvent(async (denial: ApiError, isWanted: () => boolean) => {
    const name = especialidade?.txEspecialidade ?? '';
    const told = `Não é possível realizar agendamentos com a especialidade ${name}`;
    const message = saysWhy(denial) ? `${told}\n\n${denial.message}` : told;
    if (isInView()) await alerts.show({ title: 'Especialidade negada.', message });
    if (isWanted()) onDenied();
  });

  // With the drawing itself: a moment later, the former choice's no would bear the new one's name.
  useLayoutEffect(() => {
    verdict.current = undefined;
    if (code === undefined) return;
    const check: Promise<boolean> = denialOf(numero, code).then((denial) => {
      const isWanted = () => verdict.current === check;
      if (denial && isWanted()) void deny(denial, isWanted);
      return !denial && isWanted();
    });
    verdict.current = check;
  }, [numero, code]);

  return async () => (await verdict.current) ?? true;
}
