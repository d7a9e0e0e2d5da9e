import type { DeviceSdk } from '../src/platform/deviceModules';
import { journey } from './journey';
import type { Journey } from './member';

interface Device {
  sdk: DeviceSdk;
  name: string;
  event: string;
  reading: object;
  shown: string;
}

const heart = (heartRate: number) => ({
  event: 'REALTIME_HEART',
  reading: { heartRate },
  shown: `${heartRate} bpm`,
});

const DEVICES: Device[] = [
  {
    sdk: 'HC900',
    name: 'BioHealth',
    event: 'REALTIME_WEIGHT_BALANCE',
    reading: { weight_kg: 81.5 },
    shown: '81.50 kg',
  },
  {
    sdk: 'HC205',
    name: 'Medidor',
    event: 'BLOOD_PRESSURE_DATA',
    reading: { systolic: 127, diastolic: 81, timestamp: 0 },
    shown: '127 mmhg',
  },
  {
    sdk: 'HC488',
    name: 'Yuwell Glucose',
    event: 'ON_MEASURE_GLUCOSE',
    reading: { glucose: 5.5 },
    shown: '99',
  },
  { sdk: 'MOYOUNG', name: 'Boston', ...heart(91) },
  { sdk: 'L1', name: 'SwToquio', ...heart(92) },
  { sdk: 'M1', name: 'Marte', ...heart(93) },
];

/** All but watches offer a measurement then. */
async function connect({ press, sees }: Journey, { sdk, name }: Device) {
  await press(`Conectar ${name}`);
  if (sdk === 'HC205') await press('Usuário 1');
  if (sdk.startsWith('HC')) await press(/^(Não agora|Fechar)$/i);
  await sees(`Desconectar ${name}`);
}

journey(
  'each kind of health device is found, connected, read, lost and found again',
  async (member) => {
    const { press, sees, phone } = member;
    await sees('Olá Marina');
    await phone((phone, devices) => {
      for (const { sdk, name } of devices) phone.devices.appear({ sdk, name, address: name });
    }, DEVICES);
    await press('Perfil');
    await press('Dispositivos');

    for (const device of DEVICES) {
      await connect(member, device);
      await press('Ver dados');
      if (device.sdk === 'HC900') await press('Fechar');
      await phone((phone, { event, reading }) => phone.devices.send(event, reading), device);
      await sees(device.shown);
      await press('Voltar');
      await phone((phone) => phone.devices.drop());
      await sees('Você ainda não possui nenhum dispositivo conectado.');
      await connect(member, device);
    }
  },
  { as: 'marina' },
);
