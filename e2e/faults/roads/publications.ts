import { road } from '../road';
import type { Traveller } from '../traveller';

async function rate({ press, sees }: Traveller) {
  await press('4 estrelas');
  await press('Enviar');
  await sees('Obrigado pela sua avaliação!');
}

async function openFromMenu({ press }: Traveller, entry: RegExp) {
  await press('Ver Mais');
  await press(entry);
}

export const publications = [
  road(
    'news read, shared and rated',
    async (member) => {
      await openFromMenu(member, /^Notícias/);
      await member.press(/Vacina da gripe: veja/);
      await member.press('Compartilhar');
      await rate(member);
    },
    { as: 'marina', unnoticed: [/compartilhamento/] },
  ),

  road(
    'news all marked as read',
    async (member) => {
      await openFromMenu(member, /^Notícias/);
      await member.press('Marcar todas como lida');
      await member.sees('Notícias marcadas como lidas');
    },
    { as: 'marina' },
  ),

  road(
    'campaign read and rated',
    async (member) => {
      await openFromMenu(member, /^Fique por dentro/);
      await member.press(/^Check-up em dia/);
      await rate(member);
    },
    { as: 'marina' },
  ),
];
