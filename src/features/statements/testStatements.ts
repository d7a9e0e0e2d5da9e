// What the tests of the statements and simulations have in common.
import { backend, phone, press, screen, waitFor } from '@/testing';

export const MARINA = '01000000000123458';
export const RUI = '01000000000678905';

export const askedAt = (piece: string) => backend.log.filter(({ path }) => path.includes(piece));

/** The texts that fit, from top to bottom. */
export const textsLike = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }) => [props.children].flat().join(''));

/** Opens the choice of the period by its label, turns the wheels and confirms. */
export async function choosePeriod(label: string, ...options: string[]) {
  await press(label);
  for (const option of options) await press(option);
  await press('Selecionar');
  await waitFor(() => expect(screen.queryByText('Selecionar')).toBeNull());
}

export async function chooseCard(shown: string, wanted: string) {
  await press(shown);
  await press(wanted);
  await waitFor(() => expect(screen.queryByText('DEPENDENTES')).toBeNull());
}

/** Presses the button, and gives the name and the text of the one file that is kept. */
export async function downloadPdf() {
  const opened = phone.calls('files.open').length;
  await press('Baixar PDF');
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(opened + 1));
  const kept = phone.files().filter(({ folder }) => folder === 'documents');
  expect(kept).toHaveLength(1);
  return { name: kept[0]?.name, text: Buffer.from(kept[0]?.bytes ?? []).toString('latin1') };
}

export function withdraw(authority: string) {
  const authorities = backend.world.member(501)?.authorities.filter((each) => each !== authority);
  backend.change(501, { authorities });
}

/** Rui goes by Ruth. */
export function giveSocialName() {
  const card = backend.world.member(501)?.record.cartoes.find(({ numero }) => numero === RUI);
  if (card) card.nomeSocial = 'RUTH PRADO';
}
