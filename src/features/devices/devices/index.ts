// What the measurements use: too heavy to be loaded with the feature.
export { BluetoothMark } from './BluetoothMark';
export { onPesagem } from './balanca';
export { type AtributoDispositivo, chooseImage, NamesFromAttribute, namesOf } from './catalogue';
export { DispositivoModal } from './DispositivoModal';
export { disconnectDevice, useConexao } from './finding/useConexao';
export { useGerenciadorBluetooth } from './finding/useGerenciadorBluetooth';
export {
  useConnectedDevice,
  useGerenciadorDispositivos,
} from './finding/useGerenciadorDispositivos';
export { GroupedArrowRightAnimated } from './GroupedArrowRightAnimated';
export { glicoseEmMgDl, pressaoEmMmHg } from './parsers';
