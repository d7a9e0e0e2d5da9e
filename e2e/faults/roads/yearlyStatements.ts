import { road } from '../road';
import type { Traveller } from '../traveller';

const TAX = 'Demonstrativo Financeiro IR';
const DISCHARGE = 'Declaração de Quitação';

const options = { as: 'marina', before: ({ press }: Traveller) => press('Ver Mais') };

async function sendByEmail({ press, sees, type }: Traveller) {
  await press('ENVIAR POR EMAIL');
  await type('Email', 'contador@example.com');
  await press('ENVIAR');
  await sees('Email enviado com sucesso.');
}

export const yearlyStatements = [
  road(
    'yearly: the income-tax statement, as a file and by e-mail',
    async (member) => {
      await member.press(TAX);
      await member.sees('Mensalidades');
      await member.press('Baixar');
      await member.opensFile();
      await sendByEmail(member);
    },
    options,
  ),

  road(
    'yearly: the discharge declaration by e-mail',
    async (member) => {
      await member.press(DISCHARGE);
      await member.sees('Janeiro');
      await sendByEmail(member);
    },
    options,
  ),
];
