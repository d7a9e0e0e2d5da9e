/*
 * Holds the fixed texts for each kind of device and finds texts and pictures from the driver that
 * runs one. The record is keyed by what is measured, and each entry lists the drivers that belong
 * to it; namesOf searches those lists the other way round. chooseImage doesn't use the record: it
 * switches on the driver and, for two of them, on the model as well. Both have a fallback for a
 * driver that they don't name.
 */
import type { AtributoMedicao } from '@/features/timeline';
import type { DeviceSdk } from '@/platform/deviceModules';
import { images } from '@/ui/images';

/** What a device measures. A watch counts steps, heart rate and sleep. */
export type AtributoDispositivo =
  Extract<AtributoMedicao, 'glicemia' | 'pressao_arterial' | 'peso'> | 'passos_freq_sono';

/**
 * A driver should stand in one entry alone, since namesOf takes the first entry that lists it. The
 * watch has three drivers, the other kinds have one each.
 */
interface NamesOfDevice {
  sdk: readonly DeviceSdk[];
  attribute: AtributoDispositivo;
  /** On the card of a device. */
  commonName: string;
  /**
   * The screens that show readings take their header from here, not from the title below.
   */
  medicao: { title: string };
  /** Above a measurement that it took. */
  title: string;
  notFoundTitle: string;
  notFoundSubtitle: string;
  searching: string;
  found: string;
  connecting: string;
  connected: string;
  /**
   * Also stands above the readings for as long as no device of this kind is connected.
   */
  disconnected: string;
  disconnect: string;
  connectSubtitle: string;
  connectConfirm: string;
}

/**
 * Spread first in the three kinds that take single measurements, so an entry can still replace
 * either text. The watch spells out both, because its data is synchronised instead.
 */
const MEASURES = {
  connectSubtitle: 'Agora você pode adicionar suas medições de maneira mais prática.',
  connectConfirm: 'iniciar medição',
};

/** The devices that the app knows, by what they measure, and all that is said about them. */
export const NamesFromAttribute: Record<AtributoDispositivo, NamesOfDevice> = {
  glicemia: {
    ...MEASURES,
    sdk: ['HC488'],
    attribute: 'glicemia',
    commonName: 'Glicosímetro',
    medicao: { title: 'Glicosímetro' },
    title: 'VIA GLICOSÍMETRO',
    notFoundTitle: 'Nenhum glicosímetro encontrado',
    notFoundSubtitle: 'Confira se o bluetooth do seu celular e glicosímetro estão ativos.',
    searching: 'Buscando glicosímetro',
    found: 'Conectar glicosímetro',
    connecting: 'Conectando no glicosímetro',
    connected: 'Glicosímetro conectado!',
    disconnected: 'Glicosímetro desconectado!',
    disconnect: 'Desconectar glicosímetro',
  },
  pressao_arterial: {
    ...MEASURES,
    sdk: ['HC205'],
    attribute: 'pressao_arterial',
    commonName: 'Pressão arterial',
    medicao: { title: 'Medidor de pressão' },
    title: 'VIA MEDIDOR P.A.',
    notFoundTitle: 'Nenhum monitor encontrado',
    notFoundSubtitle: 'Confira se o bluetooth do seu celular e monitor estão ativos.',
    searching: 'Buscando monitor de pressão arterial',
    found: 'Conectar medidor',
    connecting: 'Conectando no medidor de pressão',
    connected: 'Medidor de pressão conectado!',
    disconnected: 'Medidor de pressão desconectado!',
    disconnect: 'Desconectar medidor pressão',
  },
  peso: {
    ...MEASURES,
    sdk: ['HC900'],
    attribute: 'peso',
    commonName: 'Balança',
    medicao: { title: 'Balança' },
    title: 'VIA BALANÇA',
    notFoundTitle: 'Nenhuma balança encontrada',
    notFoundSubtitle: 'Confira se o bluetooth do seu celular e balança estão ativos.',
    searching: 'Buscando balança',
    found: 'Conectar balança',
    connecting: 'Conectando na balança',
    connected: 'Balança conectada!',
    disconnected: 'Balança desconectada!',
    disconnect: 'Desconectar balança',
  },
  passos_freq_sono: {
    sdk: ['MOYOUNG', 'L1', 'M1'],
    attribute: 'passos_freq_sono',
    commonName: 'Relógio',
    medicao: { title: 'Relógio' },
    title: 'VIA RELÓGIO',
    notFoundTitle: 'Nenhum relógio encontrado',
    notFoundSubtitle: 'Confira se o bluetooth do seu celular e relógio estão ativos.',
    searching: 'Buscando relógio',
    found: 'Conectar relógio',
    connecting: 'Conectando no relógio',
    connected: 'Relógio conectado!',
    disconnected: 'Relógio desconectado!',
    disconnect: 'Desconectar relógio',
    connectSubtitle: 'Agora seus dados serão sincronizados no aplicativo.',
    connectConfirm: 'entendi',
  },
};

const KINDS = Object.values(NamesFromAttribute);

/**
 * Goes from a driver back to its entry: 'HC900' gives peso and 'M1' gives passos_freq_sono. A
 * driver that no entry lists gets the texts of a watch.
 */
export const namesOf = (sdk: DeviceSdk) =>
  KINDS.find((kind) => kind.sdk.includes(sdk)) ?? NamesFromAttribute.passos_freq_sono;

/** The picture of a device. Two modules drive a watch of another maker, known by its name. */
export function chooseImage(sdk?: DeviceSdk, model = '') {
  // Only the exact name counts, and only L1 and M1 look at it: a 'SwToquio' under MOYOUNG still
  // gets the default picture.
  const isToquio = model === 'SwToquio';
  switch (sdk) {
    case 'HC205':
      return images.bloodPessure;
    case 'HC488':
      return images.glucometer;
    case 'HC900':
      return images.balance;
    case 'L1':
      return isToquio ? images.toquio : images.l1;
    case 'M1':
      return isToquio ? images.toquio : images.m1;
    // MOYOUNG ends here, and so does a call without a driver.
    default:
      return images.boston;
  }
}
