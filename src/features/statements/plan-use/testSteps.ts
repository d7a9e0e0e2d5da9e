/*
 * Gathers the paths, steps and expected answers that tests of the notices share. Steps press what
 * the member would press or change the test back end, and `sent` and `badgeIs` look at what came
 * of it.
 */
import { NavigationService } from '@/core/navigation';
import { getState } from '@/core/store';
import { act, backend, isAt, press, waitFor } from '@/testing';

export const MARINA = { id: 501, card: '01000000000123458' };

export const HISTORY = '/beneficiario/app/v1/notificacao';
export const CONFIRM = `${HISTORY}/confirmar`;
export const RATING = `${HISTORY}/avaliacao/11/evento/1`;
export const QUESTIONS = `${RATING}/beneficiario/${MARINA.card}`;

/**
 * Compares the end of the path and keeps one body per call, so a request sent twice shows up
 * twice.
 */
export const sent = (path: string) =>
  backend.log.filter((call) => call.path.endsWith(path)).map(({ body }) => body);

export const badgeIs = (count: number) =>
  waitFor(() => expect(getState().badge.ben_notificacoes_plano).toBe(count));

export function mayNotRate() {
  const { authorities = [] } = backend.world.member(MARINA.id) ?? {};
  backend.change(MARINA.id, {
    authorities: authorities.filter((code) => code !== 'ben_notificacoes_plano_avaliar'),
  });
}

/**
 * Waits for the support page first, or going back would leave another screen.
 */
export async function backFromSupport() {
  await isAt('Suporte');
  await act(async () => NavigationService()?.goBack());
}

export async function disown() {
  await press('Não reconheço esse atendimento');
  await press('Eu não reconheço');
}

export async function startRating() {
  await press('Avaliar atendimento');
  await press('Sim, eu reconheço');
}

export async function answerQuestions() {
  await press('9 estrelas');
  await press('Não');
}

/**
 * Nine stars are sent as 9, the choice as its alternative's id.
 */
export const ANSWERS = [
  { idPergunta: 5, resposta: 9 },
  { idPergunta: 6, resposta: 62 },
];
