// What the measurements use: too heavy to be loaded with the feature.
export { type AtributoDispositivo, chooseImage, NamesFromAttribute } from './catalogue';
export { glicoseEmMgDl } from './parsers';
export { getResumoMedicoes, type ResumoMedicoes } from './services';
