import { road } from '../road';
import type { Traveller } from '../traveller';

async function openFromMenu({ press }: Traveller, entry: RegExp) {
  await press('Ver Mais');
  await press(entry);
}

async function choose({ press, type }: Traveller, text: string, procedure: RegExp) {
  await type(/^Mínimo 5 letras/, text);
  await press(procedure);
}

const NONE_FOUND = /^Não foi possível encontrar nenhum resultado/;

export const simulations = [
  road(
    'grace period of a procedure',
    async (member) => {
      await member.press('BUSCAR');
      await choose(member, 'parto', /Parto normal/);
      await member.sees('Data fim da carência:');
    },
    {
      as: 'joao',
      before: (member) => openFromMenu(member, /^Consultar Carência/),
      // The answer says on which day it was asked for.
      spared: ['morning'],
      detours: [/^Não é possível visualizar este item/, NONE_FOUND],
    },
  ),

  road(
    "simulation of a dependant's released guide",
    async (member) => {
      await openFromMenu(member, /^Simular Coparticipação/);
      await member.sees('R$ 36,00');
      await member.press(/Marina Souza Prado/i);
      await member.press(/Rui Prado/i);
      await member.sees('R$ 48,00');
      await member.press('GUIAS LIBERADAS');
      await member.press(/900005/);
      await member.sees('Valor: R$ 7,40');
    },
    { as: 'marina', detours: [/^Você não possui guias liberadas/] },
  ),

  road(
    'simulation of other procedures',
    async (member) => {
      await member.press('Adicionar procedimento');
      await choose(member, '40302040', /40302040 - Glicose/);
      await member.press('SIMULAR');
      await member.sees('Valor: R$ 2,37');
    },
    {
      as: 'marina',
      async before(member) {
        await openFromMenu(member, /^Simular Coparticipação/);
        await member.press('OUTROS PROCEDIMENTOS');
      },
      detours: [NONE_FOUND],
    },
  ),
];
