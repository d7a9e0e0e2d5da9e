import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';
import type { Traveller } from '../traveller';

const PHOTO = path.join(ROOT, 'backend/pictures/guia.png');

/** In place of an answer that was lost, what the list shows of the request. */
export const FOUND_AGAIN = [/^Protocolo: /];

async function openList({ page, press, sees }: Traveller) {
  page.on('filechooser', (camera) => camera.setFiles(PHOTO));
  await press('Ver Mais');
  await press('Cadastro');
  await sees(/Moura|Prado/);
}

export const requestsRegistration = [
  road(
    'requests: a registration change that staff examine, with its document',
    async ({ press, sees, type }) => {
      await press(/Lívia Moura/);
      await type('Nome da mãe', 'ANA MOURA');
      await press('Solicitar alteração');
      await press(/^RG ou CNH/i);
      await press('RG');
      await press('Escolher foto da galeria');
      await sees(/foto anexada$/);
      await press('Continuar');
      await press('Enviar');
      await sees(/^O protocolo da sua solicitação/);
    },
    // The request is there by then, and still takes its documents.
    { as: 'cadastro', before: openList, detours: FOUND_AGAIN, done: [/^Enviar documentos$/i] },
  ),

  road(
    'requests: a registration change that the register takes at once',
    async (member) => {
      await openList(member);
      await member.press(/Marina Souza Prado/);
      await member.type('Email', 'prado@example.com');
      await member.press('Solicitar alteração');
      await member.sees(/^O protocolo da sua solicitação/);
    },
    // Every family has data: an empty list has no words for it.
    { as: 'marina', detours: FOUND_AGAIN, spared: ['204'] },
  ),

  road(
    'requests: a registration change is taken back',
    async ({ press, sees }) => {
      await press(/Rui Prado/);
      await press('Cancelar solicitação');
      await press('Sim');
      await sees('A solicitação de atualização cadastral foi cancelada');
    },
    { as: 'marina', before: openList },
  ),

  road(
    'requests: registration data that still hold unblock a card',
    async ({ press, sees }) => {
      await press('CARTÃO BLOQUEADO');
      await press('DESBLOQUEAR');
      await press('Sim, confirmar dados');
      await press('Ok');
      await sees('No momento não existem cartões para desbloqueio.');
    },
    { as: 'cartaoalteracao', before: ({ pressFirst }) => pressFirst('Desbloquear cartão') },
  ),
];
