import { road } from '../road';

export const devices = [
  road(
    'devices: a scale is connected and measures',
    async ({ press, sees }) => {
      await press('iniciar medição');
      await sees('Peso');
    },
    {
      as: 'marina',
      async before({ phone, press, sees }) {
        await phone((phone) => {
          phone.devices.appear({ sdk: 'HC900', name: 'BioHealth', address: '02' });
          phone.open('Dispositivos');
        });
        await press('Conectar BioHealth');
        await sees('Balança conectada!');
      },
    },
  ),
];
