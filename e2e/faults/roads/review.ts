import { road } from '../road';
import type { Traveller } from '../traveller';

async function rate({ press }: Traveller, stars: string) {
  await press('O que você procura?');
  await press('Avalie o app');
  await press(stars);
  await press('Confirmar');
}

export const review = [
  road(
    'review with a complaint',
    async (member) => {
      await rate(member, '2 estrelas');
      await member.type(/^Encontrou dificuldades/, 'Não achei o boleto');
      await member.press('Enviar avaliação');
      await member.sees('Obrigado por compartilhar sua experiência conosco!');
    },
    { as: 'marina' },
  ),

  road(
    'review that leads to the store',
    async (member) => {
      await rate(member, '5 estrelas');
      await member.press('Avaliar na Play Store');
      await member.sees('Suporte do app');
    },
    // The way to the store is open whatever becomes of the stars; a toast tells of their failure.
    { as: 'marina', unnoticed: [/feedback/, /emblema/] },
  ),
];
