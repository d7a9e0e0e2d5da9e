import { road } from '../road';

export const channelsContact = [
  road(
    'channels: a message to the cooperative',
    async ({ choose, press, sees, type }) => {
      await press('Ver Mais');
      await press('Entre em contato');
      await choose('Motivo');
      await choose('Assunto');
      await press('Cidade');
      await press('Alegre - ES');
      await type('Mensagem', 'Meu boleto não chegou.');
      await press('ENVIAR');
      await sees('Contato enviado com sucesso. Aguarde contato da Corvia.');
    },
    // Without a reason nobody can write: none at all is a failure.
    { as: 'marina', spared: ['204'] },
  ),

  road(
    'channels: the phones of the cooperative, for a visitor',
    async ({ press, sees }) => {
      await press('Ver Mais');
      await press('Telefones de Contato');
      await sees('Central de Atendimento');
    },
    { as: 'visitante' },
  ),

  road(
    'channels: a service unit of another cooperative',
    async ({ press, sees }) => {
      await press('Ver Mais');
      await press('Unidades de Atendimento');
      await press('mais próximas');
      await press('Corvia Serrana - Unidade Cariacica');
      await sees('Pronto atendimento');
    },
    { as: 'marina' },
  ),

  road(
    'channels: the laboratories',
    async ({ press, sees }) => {
      await press('Ver Mais');
      await press('Corvia Laboratórios');
      await sees('Laboratório Central');
    },
    { as: 'marina' },
  ),
];
