import {
  addPhoto,
  complement,
  confirmAndSend,
  holdGuide,
  photographGuide,
  reachConfirmationByPhoto,
  reachGuideReading,
} from '../../guideSteps';
import { road } from '../road';

/** The look at what was there before a sending: it only counts when an answer is lost. */
const FIRST_LOOK = /solicitacoes\/(pesquisar|mensagem\/historico)/;

export const guideSending = [
  road(
    'guide sending: read and authorized at once',
    async (member) => {
      const { press, sees } = member;
      await press('Próximo');
      await sees('Dados do procedimento');
      await press('Próximo');
      await sees('Pedido médico');
      await press('Próximo');
      await confirmAndSend(member);
      await sees('autorizado');
    },
    {
      as: 'marina',
      unnoticed: [FIRST_LOOK],
      async before(member) {
        holdGuide(member);
        await reachGuideReading(member);
        await photographGuide(member);
      },
    },
  ),

  road(
    'guide sending: by photo',
    async (member) => {
      await confirmAndSend(member);
      await member.sees('Recebemos sua solicitação que será tratada em breve!');
    },
    {
      as: 'marina',
      unnoticed: [FIRST_LOOK],
      async before(member) {
        holdGuide(member);
        await reachConfirmationByPhoto(member);
      },
    },
  ),

  road(
    'guide sending: the photos that were asked for',
    async ({ press, sees }) => {
      await press('Enviar');
      await press('Confirmar');
      await sees('Sua complementação foi enviada com sucesso!');
    },
    {
      as: 'marina',
      async before(member) {
        holdGuide(member);
        await complement(member, '5074');
        await addPhoto(member);
      },
      // Their status says it all, other than for the photos of a new request.
      spared: ['empty'],
    },
  ),

  road(
    'guide sending: an answer with a photo',
    async ({ press, sees }) => {
      await press('Enviar resposta');
      await press('Sim, enviar');
      await sees('Mensagem enviada');
    },
    {
      as: 'marina',
      unnoticed: [FIRST_LOOK],
      async before(member) {
        holdGuide(member);
        await complement(member, '5071');
        await member.press('Responder');
        await member.type('Sua mensagem de resposta ao solicitante', 'Segue o laudo.');
        await addPhoto(member);
      },
    },
  ),
];
