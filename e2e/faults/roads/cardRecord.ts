import { type Road, road } from '../road';

const before: Road['before'] = ({ phone }) => phone((phone) => void phone.open('ResAcesso'));

export const cardRecord = [
  road(
    "card record: a card's consent is given and taken back",
    async ({ press, tick, sees }) => {
      await press('Autorizar acesso');
      await tick('Eu li e aceito os termos acima');
      await press('Aceitar');
      await sees('Consentimento realizado com sucesso!');
      await press('Ok');
      await press('Mais opções');
      await press('Acesso autorizado');
      await sees('Desconsentimento realizado com sucesso!');
    },
    { as: 'joao', before, done: [/presses "Autorizar acesso"/] },
  ),
  road(
    'card record: a result of a dependant is opened',
    async ({ press, pressFirst, opensFile }) => {
      await press(/^Marina/);
      await press('Rui Prado');
      await pressFirst(/^Raio X/);
      await opensFile();
    },
    { as: 'marina', before },
  ),
];
