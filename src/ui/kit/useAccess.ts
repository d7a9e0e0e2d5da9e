import { useEffect, useState } from 'react';
import { appEvents } from '@/platform/appEvents';
import { type Answer, type PermissionKind, permissions } from '@/platform/permissions';

/** One after another: phones put one question at a time. */
async function inTurn(
  kinds: readonly PermissionKind[],
  ask: (kind: PermissionKind) => Promise<Answer>,
) {
  const answers: Answer[] = [];
  for (const kind of kinds) answers.push(await ask(kind).catch(() => 'unavailable' as const));
  return answers;
}

const isRefused = (answer: Answer) => answer === 'denied' || answer === 'blocked';

/** Asks the member for these, and gives which of them were refused; nothing before the answers. */
export function useRefused<Kind extends PermissionKind>(kinds: readonly Kind[]) {
  const [answers, setAnswers] = useState<Answer[]>();
  const refused = answers && kinds.filter((_, place) => isRefused(answers[place] as Answer));
  const isAnyRefused = Boolean(refused?.length);

  useEffect(() => {
    void inTurn(kinds, permissions.request).then(setAnswers);
  }, [kinds]);

  // Whoever was sent to the settings comes back with other answers.
  useEffect(() => {
    if (!isAnyRefused) return;
    return appEvents.onState((state) => {
      if (state === 'active') void inTurn(kinds, permissions.check).then(setAnswers);
    });
  }, [kinds, isAnyRefused]);

  return refused;
}
