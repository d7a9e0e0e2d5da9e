export type { Endereco } from '@/core/util/contact';
export { EnderecoView } from './EnderecoView';
export { PhoneView } from './PhoneView';
export { coordinatesOf, distanceTo, useHere } from './position';
export { share } from './share';
export { formatTelefone } from './texts';
