export type { Endereco } from '@/core/util/contact';
export { ContactRow } from './ContactRow';
export { EnderecoView } from './EnderecoView';
export { PhoneView } from './PhoneView';
export { PlaceLine, PlaceRow } from './PlaceRow';
export { coordinatesOf, distanceTo, useHere } from './position';
export { dial } from './reach';
export { share } from './share';
export { formatTelefone } from './texts';
