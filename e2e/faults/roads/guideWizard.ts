import { reachCity } from '../../guideSteps';
import { road } from '../road';
import type { Traveller } from '../traveller';

async function openWizard({ press }: Traveller) {
  await press(/solicitações de liberação de guias/);
  await press('Solicitar nova liberação');
}

async function findDoctor({ press, sees, type }: Traveller) {
  await press('Terapias');
  await press('Iniciar');
  await type('Número no conselho', '12345');
  await press('Próximo');
  await sees('Paulo Lima');
}

async function reachDoctor(member: Traveller) {
  await openWizard(member);
  await reachCity(member);
  await findDoctor(member);
}

async function moveToCuritiba({ press, sees, type }: Traveller) {
  await press(/ \/ ES$/);
  await type('Pesquise a cidade', 'Curitiba');
  await press('Curitiba - PR');
  await sees('Alterar cidade');
}

export const guideWizard = [
  road(
    'guide wizard: city and doctor',
    async (member) => {
      await reachCity(member);
      await findDoctor(member);
    },
    // An empty answer means that no unit serves the city, or that nobody has that number.
    { as: 'marina', before: openWizard, detours: [/não é atendido em/, /Nome do solicitante/] },
  ),

  road(
    'guide wizard: place, and a city of another unit',
    async (member) => {
      await member.press('Confirmar');
      await member.sees(/HOSPITAL AURORA/);
      await moveToCuritiba(member);
    },
    {
      as: 'marina',
      before: reachDoctor,
      unnoticed: [/especialidades/],
      detours: [/não é atendido em/],
    },
  ),

  road(
    'guide wizard: a procedure by its code',
    async ({ press, sees, type }) => {
      await press('Cadastrar');
      await type('Código', '40302040');
      await press('Confirmar');
      await sees('Procedimentos listados no pedido médico (1)');
    },
    {
      as: 'marina',
      async before(member) {
        await reachDoctor(member);
        await member.press('Confirmar');
        await moveToCuritiba(member);
        await member.press('Recomeçar');
        await findDoctor(member);
        await member.press('Confirmar');
      },
    },
  ),
];
