import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';

const PHOTO = path.join(ROOT, 'backend/pictures/guia.png');

export const requestsProtocols = [
  road(
    'requests: a protocol goes on to the ombudsman with a photo',
    async ({ page, press, sees, type }) => {
      page.on('filechooser', (camera) => camera.setFiles(PHOTO));
      await press('Ver Mais');
      await press('Protocolos');
      await press(/31020240107/);
      await press('Encaminhar protocolo para ouvidoria');
      await press('CONTINUAR');
      await press('WhatsApp');
      await type('Complemento do assunto', 'Ninguém me ligou.');
      await press('ADICIONAR FOTO');
      await press('Escolher foto da galeria');
      await sees(/^Remover/);
      await press('ENVIAR');
      await sees('Sua solicitação foi registrada com sucesso!');
    },
    // Whoever comes back sees by its picture that the photo has arrived: no words say so.
    { as: 'marina', spared: ['killed'] },
  ),

  road(
    'requests: a search for protocols by reason',
    async ({ choose, press, sees }) => {
      await press('PESQUISAR PROTOCOLOS');
      await choose('Motivo');
      await press('Pesquisar');
      await sees('Motivo: Atendimento');
      await sees(/31020240107/);
    },
    {
      as: 'marina',
      before: async ({ press, sees }) => {
        await press('Ver Mais');
        await press('Protocolos');
        await sees(/31020240107/);
      },
    },
  ),

  road(
    'requests: protocols of a dependant, then at once of another person',
    async ({ press, sees }) => {
      await press(/Marina Souza Prado/i);
      await press(/Rui Prado/i);
      await press(/Rui Prado/i);
      await press(/Marina Souza Prado/i);
      await sees(/31020240107/);
    },
    {
      as: 'marina',
      before: async ({ press, sees }) => {
        await press('Ver Mais');
        await press('Protocolos');
        await sees(/31020240107/);
      },
    },
  ),

  road(
    'requests: manifestations of a dependant',
    async ({ press, sees }) => {
      await press('Ver Mais');
      await press('Manifestações');
      await sees(/4412/);
      await press(/Marina Souza Prado/i);
      await press(/Rui Prado/i);
      await press(/4402/);
      await sees('Elogio');
    },
    { as: 'marina' },
  ),
];
