import { road } from '../road';
import { grant, MARINA, memberOf } from './people';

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
];
