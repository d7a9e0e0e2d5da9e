import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';
import type { Traveller } from '../traveller';
import { FOUND_AGAIN } from './requests-registration';

/** The look at the request before its last photo: it only counts when an answer is lost. */
const FIRST_LOOK = /^GET .*alteracao-cadastral$/;

const PHOTO = path.join(ROOT, 'backend/pictures/guia.png');

/** To somebody's request that the cooperative returned. */
const openReturned =
  (name: RegExp, next: string) =>
  async ({ page, press }: Traveller) => {
    page.on('filechooser', (camera) => camera.setFiles(PHOTO));
    await press('Ver Mais');
    await press('Cadastro');
    await press(name);
    await press(next);
  };

export const requestsDocuments = [
  road(
    'requests: a returned registration change, corrected with a document',
    async ({ press, sees }) => {
      await press('Enviar');
      // In the question whether to send.
      await press('Enviar');
      await sees(/^O protocolo da sua solicitação/);
    },
    {
      as: 'cadastro',
      unnoticed: [FIRST_LOOK],
      detours: FOUND_AGAIN,
      async before(member) {
        await openReturned(/Téo Moura/, 'Corrigir alteração')(member);
        await member.type('Nome da mãe', 'LIVIA MOURA');
        await member.press(/^RG ou CNH/);
        await member.press('CNH');
        await member.press('Escolher foto da galeria');
        await member.sees(/foto anexada$/);
      },
    },
  ),

  road(
    'requests: new documents for a rejected registration change',
    async ({ press, sees }) => {
      await press('Continuar');
      await press('Enviar');
      await sees('Solicitação reenviada');
    },
    {
      as: 'marina',
      async before(member) {
        await openReturned(/Rui Prado/, 'Reenviar anexo')(member);
        await member.press('ADICIONAR FOTO');
        await member.press('Escolher foto da galeria');
        await member.sees('Foto anexada');
      },
    },
  ),
];
