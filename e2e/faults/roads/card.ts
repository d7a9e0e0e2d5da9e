import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import type { Kind } from '../kinds';
import { road } from '../road';
import type { Traveller } from '../traveller';
import { endsToday, grant, MARINA, memberOf, SAME_DAY } from './people';

const ANA = { numero: '09010000000001014', cpf: '10120230364' };
const JOAO = { numero: '01000000000555013', cpf: '52998224725' };

const openList = ({ tapNotification }: Traveller) =>
  tapNotification({ page: 'CartaoVirtualListaPage' });

async function addCard({ choose, press, type }: Traveller, { numero, cpf }: typeof ANA) {
  await press('Adicionar cartão virtual');
  await type('Número do cartão', numero);
  await choose('Data de validade');
  await type('CPF', cpf);
  await type('Celular', '41999998888');
  await press(/O titular do cartão está ciente/);
  await press('Continuar');
}

const PHOTO = path.join(ROOT, 'backend/pictures/check-up.png');

/** Each opening has a token of its own, and by the next day the last one has gone. */
const NEW_TOKEN: Kind[] = ['morning'];

const IS_ASKED = [/Já existe uma solicitação de segunda via pendente/];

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
    { as: 'marina', spared: NEW_TOKEN },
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
      dependsOn: [/positivacao\/beneficiario$/],
      // What a face check gives ends within the hour.
      spared: [...NEW_TOKEN, 'night'],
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
      await sees('Remover cartões');
    },
    { as: 'marina' },
  ),

  road(
    'second copy of the card',
    async ({ choose, page, press, sees, tapNotification }) => {
      page.on('filechooser', (camera) => camera.setFiles(PHOTO));
      await tapNotification({ page: 'SegundaViaCartaoPage' });
      await sees('Indeferido');
      await press('SOLICITAR');
      for (const field of [/^Motivo/, /^Forma entrega/]) {
        await choose(field);
      }
      await press('CONTINUAR');
      await press(/^BOLETIM DE OCORRÊNCIA/);
      await press('Boletim de ocorrência');
      await press('Escolher foto da galeria');
      await sees(/foto anexada$/);
      await press('Continuar');
      await press('Aceito os termos apresentados acima.');
      await press('SOLICITAR');
      await sees('Cartão solicitado com sucesso!');
      await press('OK');
      await sees('Em análise');
    },
    { as: 'marina', detours: IS_ASKED, done: IS_ASKED },
  ),

  road(
    'card as a PDF',
    async ({ press, pressFirst, opensFile }) => {
      await pressFirst('Ver cartão');
      await press('Exportar cartão');
      await press('Baixar PDF');
      await opensFile();
    },
    { as: 'marina' },
  ),

  road(
    'card list: removal',
    async ({ press, sees }) => {
      await press('Remover cartões');
      await press('Remover cartão de Helena Souza');
      await press('Excluir');
      await sees('Cartão removido');
    },
    { as: 'marina', before: openList },
  ),

  road(
    'card list: adding',
    async (member) => {
      await addCard(member, ANA);
      await member.sees('Cartão adicionado com sucesso');
    },
    {
      as: 'marina',
      before: openList,
      prepare: endsToday(ANA.numero),
      spared: SAME_DAY,
      done: [/já está no seu acesso/],
    },
  ),

  road(
    'card list: asking for a card of the contract',
    async (member) => {
      await addCard(member, JOAO);
      await member.press('Solicitar: João Prado');
      await member.sees('Solicitação de compartilhamento enviado');
    },
    {
      as: 'marina',
      before: openList,
      prepare: endsToday(JOAO.numero),
      spared: SAME_DAY,
      // It only marks what has been asked for already.
      unnoticed: [/mesmo\/contrato\/consulta/],
      // With nobody to offer, the card's refusal says what to do.
      detours: [/^Peça ao titular/],
    },
  ),

  road(
    'card by access code',
    async ({ open, press, sees, type }) => {
      await open();
      await press('Entrar');
      await press('Ver cartão virtual com código de acesso');
      await type('CPF', '11144477735');
      await type('Código de acesso', 'AB12CD');
      await press('Ver cartão virtual');
      await sees(/Visualização expira em/);
      await press('Meu cartão');
      await press('QRCode/Token');
      await sees('Token gerado com sucesso!');
    },
    // The card is shown for minutes.
    { spared: ['night'] },
  ),
];
