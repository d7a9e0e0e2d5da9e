import { road } from '../road';
import type { Traveller } from '../traveller';

const openFromMenu =
  (entry: string) =>
  async ({ press }: Traveller) => {
    await press('Ver Mais');
    await press(entry);
  };

export const channelsClubs = [
  road(
    'channels: an account in the benefits club, and its first use',
    async ({ press, sees, type }) => {
      await press('Criar Conta');
      await type('Seu e-mail', 'marina@example.com');
      await type('Sua senha', 'segredo');
      await type('Confirmar senha', 'segredo');
      await press('REGISTRAR');
      await sees('Cadastro realizado com sucesso.');
      await press('LOGIN');
      await type('Usuário', 'marina@example.com');
      await type('Senha', 'segredo');
      await press('ENTRAR');
      await sees('Criar Conta');
    },
    {
      as: 'marina',
      before: openFromMenu('Clube Corvia'),
      done: [/^Acessar$/i],
      // Who has an account signs in with it: the page offers that until the next day.
      spared: ['faster', 'night'],
    },
  ),

  road(
    'channels: a highlighted benefit of the cooperative',
    async ({ press, seesFrame }) => {
      await press('Cinema pela metade do preço');
      await seesFrame();
    },
    { as: 'marina', before: openFromMenu('Clube Vale') },
  ),

  road(
    'channels: what a plan covers',
    async ({ press, sees }) => {
      await press(/^PLANO VIDA/);
      await sees('Informação do produto coberto');
    },
    { as: 'marina', before: openFromMenu('Produtos') },
  ),
];
