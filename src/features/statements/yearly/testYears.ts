import { phone, press, screen, type, waitFor } from '@/testing';

/** The last year that has ended is 2024 then. */
export const liveIn2025 = () => phone.clock.set(new Date(2025, 2, 12));

export async function chooseYear(shown: number, year: number) {
  await press(String(shown));
  await press(String(year));
  await waitFor(() => screen.getByRole('adjustable', { value: { text: String(year) } }));
  await press('Selecionar');
  await waitFor(() => expect(screen.queryByText('Selecionar')).toBeNull());
}

export async function sendTo(email: string) {
  await press('ENVIAR POR EMAIL');
  await type('Email', email);
  await press('ENVIAR');
  await waitFor(() => expect(screen.queryByText('ENVIAR')).toBeNull());
}
