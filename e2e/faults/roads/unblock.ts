import { road } from '../road';
import type { Traveller } from '../traveller';
import { grant, memberOf } from './people';

const SONIA = 563;

async function askToUnblock({ press, pressFirst }: Traveller) {
  await pressFirst('Desbloquear cartão');
  await press('CARTÃO BLOQUEADO');
  await press('DESBLOQUEAR');
}

async function endUnblocked({ press, sees }: Traveller) {
  await sees('Cartão desbloqueado');
  await press('Ok');
  await sees('O seu cartão foi desbloqueado!');
}

export const unblock = [
  road(
    'card unblock at once',
    async (member) => {
      await askToUnblock(member);
      await endUnblocked(member);
    },
    { as: 'cartaobloqueado' },
  ),

  road(
    'card unblock by form',
    async (member) => {
      await askToUnblock(member);
      await member.type('CEP', '29055100');
      await member.type('Nº', '25');
      await member.press('Solicitar alteração');
      await endUnblocked(member);
    },
    { as: 'cartaocadastro' },
  ),

  road(
    'card unblock by face',
    async (member) => {
      await member.press('Continuar');
      await member.showFace();
      await member.press('Fechar');
      await endUnblocked(member);
    },
    {
      as: 'cartaorosto',
      prepare(backend) {
        grant(backend, SONIA, 'ben_positivacao_facial');
        memberOf(backend, SONIA).faceEnrolled = true;
      },
      before: askToUnblock,
      dependsOn: [/positivacao\/beneficiario$/],
      // The face check has one text for whatever it doesn't know.
      detours: [/^O sistema está instável$/],
    },
  ),
];
