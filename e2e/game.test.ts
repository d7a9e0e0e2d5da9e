import { journey } from './journey';

journey(
  'a player sees what they have won and where they stand, and gets a new face among the others',
  async ({ page, phone, press, sees }) => {
    await sees('Olá Marina');
    await phone((phone) => void phone.open('Gamificacao'));
    await press('Fechar tutorial');
    await press('Entendido');
    await sees('Dedicada, conquistado');
    await press('Histórico');
    await sees('Conquistou o emblema "Dedicada"');

    await press('Escolher personagem');
    await press('Personagem 5');
    await press('Confirmar');
    await press('Ranking');
    await sees('3 DIAS RESTANTES');
    await sees('Mari');
    await page.locator('img[src$="rosto%2F5"]').filter({ visible: true }).waitFor();
  },
  { as: 'marina' },
);

const TOUR = [
  /^Esses são seus pontos/,
  /^E esse é o seu recorde/,
  /^Essa é sua liga/,
  /^Existem 3 ligas/,
  /^Esses são os emblemas/,
  /^Você pode acompanhar/,
  /^Na tela de histórico/,
];

journey(
  'a newcomer is shown around, which brings an emblem, and a measurement the first points',
  async ({ phone, press, sees, seesNo }) => {
    await sees('Olá João');
    await phone((phone) => void phone.open('Gamificacao'));
    for (const explained of TOUR) {
      await sees(explained);
      await press('Próximo');
    }
    await press('Finalizar');
    await seesNo('Fechar tutorial');
    await sees('Explorador, conquistado');

    await phone((phone) => {
      const params = { atribute: 'glicemia', isNew: true };
      phone.open('Medicoes', { screen: 'Medicao', params });
    });
    await press('Em jejum');
    await press('salvar');
    await sees(/conquistar 5 pontos/);
    await phone((phone) => void phone.open('Gamificacao'));
    await sees('5');
  },
  { as: 'joao' },
);
