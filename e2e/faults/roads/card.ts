import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';
import { grant, MARINA, memberOf } from './people';

const PHOTO = path.join(ROOT, 'backend/pictures/check-up.png');

export const card = [
  road(
    'card and token tab',
    async ({ press, pressFirst, sees }) => {
      await pressFirst('Ver cartão');
      await sees('Nome do Beneficiário');
      await press('Meu cartão');
      await press('QRCode/Token');
      await sees('Token gerado com sucesso!');
    },
    { as: 'marina' },
  ),

  road(
    'card token by face',
    async ({ press, pressFirst, sees, showFace }) => {
      await pressFirst('Gerar token');
      await press('Continuar');
      await sees(/é necessária uma confirmação via reconhecimento facial/);
      await press('Continuar');
      await showFace();
      await press('Fechar');
      await sees('Token gerado com sucesso!');
    },
    {
      as: 'marina',
      prepare(backend) {
        grant(backend, MARINA, 'ben_cartao_virtual_token_positivacao_facial');
        backend.change(MARINA, { record: { singular: { verificacaoReconhecimentoFacial: true } } });
        memberOf(backend, MARINA).faceEnrolled = true;
      },
    },
  ),

  road(
    'card from a notification',
    async ({ sees, tapNotification }) => {
      await tapNotification({ idNotificacao: '1', page: 'CartaoVirtualListaPage' });
      await sees(/Meu cartão|Cartão Virtual/);
    },
    { as: 'marina' },
  ),

  road(
    'second copy of the card',
    async ({ page, press, sees, tapNotification }) => {
      page.on('filechooser', (camera) => camera.setFiles(PHOTO));
      await tapNotification({ page: 'SegundaViaCartaoPage' });
      await sees('Indeferido');
      await press('SOLICITAR');
      for (const field of [/^Motivo/, /^Forma entrega/]) {
        await press(field);
        await press('Selecionar');
      }
      await press('CONTINUAR');
      await press(/^BOLETIM DE OCORRÊNCIA/);
      await press('Boletim de ocorrência');
      await press('Tirar foto');
      await sees(/foto anexada$/);
      await press('Continuar');
      await press('Aceito os termos apresentados acima.');
      await press('SOLICITAR');
      await sees('Cartão solicitado com sucesso!');
      await press('OK');
      await sees('Em análise');
    },
    { as: 'marina' },
  ),
];
