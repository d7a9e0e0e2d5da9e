// What the measurements use: too heavy to be loaded with the feature.
export { type AtributoDispositivo, chooseImage, NamesFromAttribute } from './catalogue';
export { DispositivoModal } from './DispositivoModal';
export { useConexao } from './finding/useConexao';
export { useGerenciadorBluetooth } from './finding/useGerenciadorBluetooth';
export {
  useConnectedDevice,
  useGerenciadorDispositivos,
} from './finding/useGerenciadorDispositivos';
export { glicoseEmMgDl } from './parsers';
export { getResumoMedicoes, type ResumoMedicoes } from './services';
