import { road } from '../road';
import type { Traveller } from '../traveller';

async function openBills({ press }: Traveller) {
  await press('Ver Mais');
  await press('Boletos');
}

export const bills = [
  road(
    'bill sent by e-mail',
    async (member) => {
      await openBills(member);
      await member.press('Enviar por email');
      await member.type('Email', 'rui@example.com');
      await member.press('ENVIAR');
      await member.sees('Email enviado com sucesso.');
    },
    { as: 'marina', dependsOn: [/boletos\/beneficiario/] },
  ),

  road(
    'bill paid earlier, and its detailed invoice',
    async ({ press, sees }) => {
      await press('Histórico de pagamentos');
      await press(/Pago em parte/);
      await press('Fatura detalhada');
      await press(/^João Prado/);
      await sees('Sem permissão de acesso à utilização');
    },
    { as: 'marina', before: openBills },
  ),
];
