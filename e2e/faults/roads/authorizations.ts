import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';
import type { Traveller } from '../traveller';

const PHOTO = path.join(ROOT, 'backend/pictures/guia.png');

async function openList({ press, sees }: Traveller) {
  await press(/^03\s*Autorizado$/);
  await press('Limpar');
  await sees(/5002/);
}

export const authorizations = [
  road(
    "authorizations from the home's count",
    async ({ press, reopen, scrollTo, sees }) => {
      await reopen();
      await scrollTo('Acompanhamento de autorizações');
      await press(/^03\s*Autorizado$/);
      await sees(/900001/);
    },
    { as: 'marina', dependsOn: [/\/resumo/] },
  ),

  road(
    'authorizations of a dependant, and their search',
    async ({ press, sees, type }) => {
      await press(/Marina Souza Prado/i);
      await press(/Rui Prado/i);
      await sees(/5006/);
      await press('Pesquisar Autorizações');
      await type('Código da autorização', '900005');
      await press('BUSCAR');
      await sees('Você pesquisou por:');
      await sees('Autorização: 900005');
    },
    { as: 'marina', before: openList, dependsOn: [/\/resumo/] },
  ),

  road(
    "authorizations from a notification of another card's",
    async ({ phone, sees }) => {
      const data = { page: 'AutorizacoesTabsPage', autorizacao: '900005' };
      await phone((phone, data) => void phone.emit('push.onOpened', data), data);
      await sees('Rui Prado');
    },
    // An empty answer says that no card has it: the member's own list stays.
    { as: 'marina', detours: [/Pesquisar Autorizações/] },
  ),

  road(
    'authorizations: a pending item is answered',
    async ({ page, press, sees }) => {
      page.on('filechooser', (camera) => camera.setFiles(PHOTO));
      await press(/5002/);
      await press(/Laudo médico/);
      await press('ADICIONAR FOTO');
      await press('Escolher foto da galeria');
      await sees(/^Remover/);
      await press('ENVIAR');
      await press('Confirmar');
      await sees('As fotos foram enviadas com sucesso!');
    },
    {
      as: 'marina',
      prepare: (backend) =>
        backend.change(501, { record: { singular: { instrucoesEnvioFoto: '' } } }),
      before: openList,
    },
  ),
];
