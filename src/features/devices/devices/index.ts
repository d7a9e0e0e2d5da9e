// What the measurements use: too heavy to be loaded with the feature.
export { type AtributoDispositivo, chooseImage, NamesFromAttribute, namesOf } from './catalogue';
export { CONNECTED, DispositivoModal } from './DispositivoModal';
export { disconnectDevice, useConexao } from './finding/useConexao';
export { useGerenciadorBluetooth } from './finding/useGerenciadorBluetooth';
export {
  useConnectedDevice,
  useGerenciadorDispositivos,
} from './finding/useGerenciadorDispositivos';
export { GroupedArrowRightAnimated } from './list/DispositivoState';
export { glicoseEmMgDl } from './parsers';
export { getResumoMedicoes, type ResumoMedicoes } from './services';
