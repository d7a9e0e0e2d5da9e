import { road } from '../road';
import type { Traveller } from '../traveller';

async function sendRequest({ press, sees, type }: Traveller, story: string) {
  await type('Telefone', '27999990001');
  await type(/^Conte o que aconteceu/, story);
  await press('Enviar');
  await sees('Entraremos em contato para solucionar o seu pedido');
}

export const support = [
  road('support before sign-in', async (member) => {
    const { open, press, type } = member;
    await open();
    await press('Entrar');
    await press('Suporte do aplicativo');
    await type('Nome', 'Ana Souza');
    await type('Carteirinha', '09010000000001014');
    await type('E-mail', 'ana@exemplo.com.br');
    await sendRequest(member, 'Não consigo entrar');
  }),

  road(
    'support in the app',
    async (member) => {
      await member.press(/^Ver\s+Mais/);
      await member.press(/Precisa de\s+ajuda\?/);
      await member.press('Suporte do app');
      await sendRequest(member, 'O cartão não abre');
    },
    { as: 'marina' },
  ),
];
