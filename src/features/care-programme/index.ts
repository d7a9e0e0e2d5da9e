export { getImagemUrl } from './images';
