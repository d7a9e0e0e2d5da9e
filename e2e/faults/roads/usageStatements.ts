import { road } from '../road';
import type { Traveller } from '../traveller';

const opening =
  (entry: string) =>
  async ({ press }: Traveller) => {
    await press('Ver Mais');
    await press(entry);
  };

const openUsage = opening('Extrato Utilização');

export const usageStatements = [
  road(
    'usage statement of a dependant, as PDF',
    async (member) => {
      await openUsage(member);
      await member.sees('Total');
      await member.press(/Marina Souza Prado/i);
      await member.press(/Rui Prado/i);
      await member.press('Baixar PDF');
      await member.opensFile();
    },
    { as: 'marina' },
  ),

  road(
    'usage statement by semester, and the data sheet',
    async (member) => {
      await openUsage(member);
      await member.sees('Total');
      await member.press('Dados do beneficiário');
      await member.sees('18/04/1971');
    },
    { as: 'semestral' },
  ),

  road(
    'co-payment statement, as PDF',
    async (member) => {
      await opening('Extrato de Coparticipação')(member);
      await member.press('Baixar PDF');
      await member.opensFile();
    },
    { as: 'marina' },
  ),
];
